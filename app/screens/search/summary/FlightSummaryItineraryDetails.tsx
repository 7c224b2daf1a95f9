import styled from 'styled-components/native';
import { AbstractItineraryDetails } from '../../../components/AbstractItineraryDetails';
import { theme } from '../../../components/theme';
import { type DateValue, formatTime } from '../../../helpers/dates';

const Wrapper = styled.View``;

const Title = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s18};
  color: ${({ theme }) => theme.colors.gray};
`;

const Subtitle = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s11};
  color: ${({ theme }) => theme.colors.gray};
`;

interface StopProps {
  airport: string;
  date?: DateValue;
}

export const FlightSummaryStopDetails = ({ airport, date }: StopProps) => (
  <Wrapper>
    <Title>{airport}</Title>
    <Subtitle>{formatTime(date)}</Subtitle>
  </Wrapper>
);

interface Props {
  first: { origin: string; departure: string };
  last: { destination: string; arrival: string };
}

/** Where and when a leg begins and ends. */
export const FlightSummaryItineraryDetails = ({ first, last }: Props) => (
  <AbstractItineraryDetails
    leftComponent={<FlightSummaryStopDetails airport={first.origin} date={first.departure} />}
    rightComponent={<FlightSummaryStopDetails airport={last.destination} date={last.arrival} />}
    iconColor={theme.colors.blue}
    showLine={false}
  />
);
