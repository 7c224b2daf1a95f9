import styled from 'styled-components/native';
import type { AirportPlace } from '@/helpers/airports';
import { type DateValue, formatTime } from '@/helpers/dates';
import { text } from './theme';

const Wrapper = styled.View`
  flex-shrink: 1;
`;

const Time = styled.Text`
  ${text('semiBold', 's18', 'doveGray')}
`;

const Code = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const Name = styled(Code)`
  font-size: ${({ theme }) => theme.sizes.s11};
`;

/** One end of a leg: when, and at which airport. */
export const ItineraryCardStopDetails = ({ date, airport }: { date: DateValue; airport: AirportPlace }) => (
  <Wrapper>
    <Time>{formatTime(date)}</Time>
    <Code>{airport.iataCode}</Code>
    <Name>{airport.name}</Name>
  </Wrapper>
);
