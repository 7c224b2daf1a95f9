import styled from 'styled-components/native';
import { AbstractItineraryDetails } from '@/components/AbstractItineraryDetails';
import { text, theme } from '@/components/theme';
import { type DateValue, formatTime } from '@/helpers/dates';

const Wrapper = styled.View``;

const Title = styled.Text`
  ${text('semiBold', 's18', 'gray')}
`;

const Subtitle = styled.Text`
  ${text('regular', 's11', 'gray')}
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
