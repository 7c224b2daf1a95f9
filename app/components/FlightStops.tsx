import styled from 'styled-components/native';
import { IconNames } from '@/config/icons';
import { Icon } from './Icon';
import { theme } from './theme';

interface Props {
  stops: number;
  /** A length, as "15px". */
  marginTop?: string;
  iconColor?: string;
  showLine?: boolean;
}

const FlightStopsWrapper = styled.View<{ $marginTop?: string; $stretch: boolean }>`
  flex-direction: row;
  align-items: center;
  height: 20px;
  margin: ${({ $marginTop }) => $marginTop ?? 0} 15px 0;
  ${({ $stretch }) => $stretch && 'flex: 1;'}
`;

const LineAndStopsWrapper = styled.View`
  flex: 1;
  margin-right: 7px;
`;

const FlightStopsLine = styled.View`
  height: 2px;
  background-color: ${({ theme }) => theme.colors.gray};
`;

const StopsWrapper = styled.View`
  position: absolute;
  width: 100%;
  flex-direction: row;
  justify-content: space-around;
`;

const FlightStop = styled.View`
  width: 20px;
  height: 20px;
  margin-top: -9px;
  border: 3px solid ${({ theme }) => theme.colors.white};
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

/** The way from origin to destination, with a dot for each stop. */
export const FlightStops = ({ stops, marginTop, iconColor = theme.colors.gray, showLine = true }: Props) => (
  <FlightStopsWrapper $marginTop={marginTop} $stretch={showLine}>
    {showLine && (
      <LineAndStopsWrapper>
        <FlightStopsLine />
        <StopsWrapper>
          {Array.from({ length: stops }, (_, index) => index + 1).map((stop) => (
            <FlightStop key={stop} testID="flight-stop" />
          ))}
        </StopsWrapper>
      </LineAndStopsWrapper>
    )}
    <Icon name={IconNames.AirplaneHorizontal} size={20} color={iconColor} />
  </FlightStopsWrapper>
);
