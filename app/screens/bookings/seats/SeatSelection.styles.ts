import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const FlightArea = styled.View`
  padding: 10px 15px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Stop = styled.View`
  max-width: 34%;
`;

export const StopCode = styled.Text`
  ${text('semiBold', 's20', 'headerBlue')}
`;

export const StopText = styled.Text.attrs({ numberOfLines: 2 })`
  ${text('regular', 's11', 'doveGray')}
`;

export const Content = styled.ScrollView.attrs({ contentContainerStyle: { paddingBottom: 15 } })`
  flex: 1;
`;

export const NoMap = styled.View`
  margin: 15px;
  padding: 15px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.visVis};
`;

export const NoMapText = styled.Text`
  ${text('regular', 's14', 'tundora')}
`;

export const Controls = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 15px;
  padding: 10px 15px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.mercury};
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Half = styled.View`
  flex: 1;
`;
