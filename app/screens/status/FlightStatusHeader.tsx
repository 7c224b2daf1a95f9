import styled from 'styled-components/native';
import { AirlinesIcons } from '@/components/AirlinesIcons';
import { Icon } from '@/components/Icon';
import { text, theme } from '@/components/theme';
import { type DateValue, formatDateWithMonthName } from '@/helpers/dates';
import { type FlightStatusType, shownAirlines } from './flightStatusTypes';

interface Props {
  date?: DateValue;
  airlineCodes: readonly string[];
  flightNumber?: string;
  statusData?: FlightStatusType;
  /** Shows the airline's logo. */
  icon?: boolean;
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

const Column = styled.View<{ $share: number; $align: 'flex-start' | 'center' | 'flex-end' }>`
  flex: ${({ $share }) => $share};
  align-items: ${({ $align }) => $align};
`;

const Day = styled.Text`
  ${text('bold', 's14', 'gray')}
  text-transform: uppercase;
`;

const Status = styled.Text<{ $color: string; $strong?: boolean }>`
  ${({ theme, $strong }) => ($strong ? theme.fonts.bold() : theme.fonts.regular())}
  font-size: ${({ theme }) => theme.sizes.s13};
  color: ${({ $color }) => $color};
  margin-left: 4px;
`;

/** The day, whose flight it is, and how it stands. */
export function FlightStatusHeader({ date, airlineCodes, flightNumber, statusData, icon = false }: Props) {
  const codes = shownAirlines(airlineCodes);
  const [only] = codes;
  return (
    <Row>
      <Column $share={3} $align="flex-start">
        {date && <Day>{formatDateWithMonthName(date)}</Day>}
      </Column>
      <Column $share={3} $align="center">
        {icon && (
          <AirlinesIcons
            leg={{ segments: codes.map((airline) => ({ airline })) }}
            plusColor={theme.colors.gray}
          />
        )}
      </Column>
      <Column $share={4} $align="flex-end">
        {codes.length === 1 && flightNumber && statusData && (
          <Row testID="flight-status">
            <Icon name={statusData.icon} size={13} color={statusData.color} />
            <Status $color={statusData.color} $strong>
              {only}
              {flightNumber}
            </Status>
            <Status $color={statusData.color}>{statusData.value}</Status>
          </Row>
        )}
      </Column>
    </Row>
  );
}
