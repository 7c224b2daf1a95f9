import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Content = styled.ScrollView.attrs({ contentContainerStyle: { padding: 20 } })`
  flex: 1;
`;

export const SectionTitle = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's18', 'blue')}
  margin-bottom: 8px;
`;

export const CabinSection = styled.View`
  margin-top: 28px;
`;

export const Cabins = styled.View`
  margin-top: 8px;
`;

export const Footer = styled.View`
  width: 92%;
  margin: 12px 4% 20px;
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 68px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.mercury};
`;

export const Texts = styled.View`
  flex: 1;
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  margin-right: 8px;
`;

export const Label = styled.Text`
  ${text('semiBold', 's16', 'madison')}
  margin-right: 8px;
`;

export const Subline = styled.Text`
  ${text('italic', 's14', 'doveGray')}
`;
