import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Frame = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.alabaster};
`;

export const Sections = styled.ScrollView.attrs({ alwaysBounceVertical: false })``;

export const Section = styled.View<{ $bordered?: boolean }>`
  padding: 8px 0;
  border-bottom-width: ${({ $bordered }) => ($bordered ? 1 : 0)}px;
  border-bottom-color: ${({ theme }) => theme.colors.mercury};
`;

export const ItemFrame = styled.TouchableOpacity.attrs({ activeOpacity: 0.6 })`
  flex-direction: row;
  align-items: center;
  width: 100%;
  height: 50px;
`;

export const ItemLabel = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.semiBold()}
  flex-shrink: 1;
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ $color }) => $color};
  margin-left: 20px;
`;

export const FooterLabel = styled.Text`
  ${text('regular', 's14', 'gray')}
  margin: 10px;
`;
