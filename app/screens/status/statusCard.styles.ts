import styled from 'styled-components/native';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';

/** Lies half a thumb over the picture. */
export const Card = styled(ShadowBox)`
  width: 94%;
  align-self: center;
  margin: -20px 0 30px;
  padding: 12px 15px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Stop = styled.View<{ $end: boolean }>`
  align-items: ${({ $end }) => ($end ? 'flex-end' : 'flex-start')};
`;

export const StopCode = styled.Text`
  ${text('semiBold', 's24', 'gray')}
`;

export const StopCity = styled.Text`
  ${text('regular', 's12', 'gray')}
`;

export const Duration = styled.Text`
  ${text('italic', 's12', 'gray')}
  text-align: center;
`;

export const Itinerary = styled.View`
  min-height: 84px;
  justify-content: center;
`;
