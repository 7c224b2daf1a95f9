import styled from 'styled-components/native';
import { type DateValue, formatCompleteTextDate } from '@/helpers/dates';
import { text } from './theme';

// A long date goes to the next line as a whole.
const Wrapper = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: 8px;
`;

const Title = styled.Text`
  ${text('semiBold', 's16', 'blue')}
`;

const Departure = styled.Text`
  ${text('regular', 's16', 'doveGray')}
`;

/** IDA Martes 05 de Marzo de 2024 */
export const LegTitle = ({ title, departure }: { title: string; departure?: DateValue }) => (
  <Wrapper testID="leg-title-wrapper">
    <Title testID="title">{title.toUpperCase()}</Title>
    <Departure testID="departure">{formatCompleteTextDate(departure)}</Departure>
  </Wrapper>
);
