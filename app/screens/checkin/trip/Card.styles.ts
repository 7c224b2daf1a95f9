import styled from 'styled-components/native';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';

export const CardFrame = styled(ShadowBox)`
  width: 100%;
  margin-bottom: 16px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const CardContent = styled.View`
  padding: 14px 15px;
`;

export const Ends = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export const DateLine = styled.Text`
  ${text('bold', 's13', 'grayCenizo')}
  flex-shrink: 1;
  margin-right: 8px;
`;

export const Flight = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Logo = styled.Image.attrs({ resizeMode: 'contain' })`
  width: ${({ theme }) => theme.size(40)};
  height: ${({ theme }) => theme.size(20)};
  margin-right: 4px;
`;

export const FlightNumber = styled.Text`
  ${text('bold', 's14', 'blue')}
`;

export const DayNames = styled(Ends)`
  margin-top: 10px;
`;

export const DayName = styled.Text`
  ${text('regular', 's14', 'grayScorpion')}
`;

export const Place = styled.Text`
  ${text('semiBold', 's18', 'doveGray')}
`;

export const Way = styled.View`
  flex: 1;
  height: 1px;
  margin: 0 8px;
  background-color: ${({ theme }) => theme.colors.alto};
`;

export const AirportNames = styled(Ends)`
  align-items: flex-start;
  margin-top: 2px;
`;

export const AirportName = styled.Text<{ $last?: boolean }>`
  ${text('regular', 's10', 'grayCenizo')}
  flex: 1;
  text-align: ${({ $last }) => ($last ? 'right' : 'left')};
`;

export const SeparatorRow = styled.View`
  width: 100%;
  align-items: center;
  margin-bottom: 8px;
  overflow: hidden;
`;

export const Dashes = styled.Text.attrs({
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  ellipsizeMode: 'clip',
})`
  color: ${({ theme }) => theme.colors.grayScorpion};
`;
