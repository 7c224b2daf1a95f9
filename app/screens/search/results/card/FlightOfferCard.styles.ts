import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Card = styled.View<{ $selected: boolean; $best: boolean }>`
  margin: 6px 12px;
  overflow: hidden;
  border-radius: 6px;
  border: 1px solid ${({ theme: { colors }, $selected }) => ($selected ? colors.blue : colors.silver)};
  background-color: ${({ theme: { colors }, $best }) => ($best ? colors.zumthor : colors.white)};
`;

export const BestOffer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: 5px 12px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

export const BestOfferText = styled.Text`
  ${text('semiBold', 's14', 'white')}
  margin-left: 6px;
`;

export const LegHeader = styled.View`
  flex-direction: row;
  align-items: center;
  padding: 10px 14px 0;
`;

export const LegName = styled.Text`
  ${text('semiBold', 's15', 'blue')}
  margin: 0 8px 0 4px;
`;

export const LegDate = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  flex-shrink: 1;
`;

export const Leg = styled.View`
  padding: 10px 14px 8px;
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.colors.mercury};
`;

export const Journey = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const End = styled.View<{ $arrival: boolean }>`
  min-width: 31%;
  align-items: ${({ $arrival }) => ($arrival ? 'flex-start' : 'flex-end')};
`;

export const Stretch = styled.View`
  flex: 1;
`;

export const Day = styled.Text.attrs({ numberOfLines: 1 })`
  ${text('regular', 's14', 'doveGray')}
`;

export const Code = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
`;

export const Time = styled.Text`
  ${text('semiBold', 's24', 'woodsmoke')}
`;

export const Facts = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  column-gap: 8px;
  margin-top: 4px;
`;

export const Fact = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const FactText = styled.Text`
  ${text('regular', 's14', 'tundora')}
  margin-left: 4px;
`;
