import styled from 'styled-components/native';
import { theme } from './theme';

interface Props {
  text?: string;
  color?: string;
}

const LargeText = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s60};
  margin-bottom: 5px;
  color: ${({ $color }) => $color};
`;

const PlainText = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s18};
  margin-bottom: 20px;
  color: ${({ $color }) => $color};
`;

export const Title = ({ text, color = theme.colors.blue }: Props) => (
  <LargeText $color={color} testID="title-text" accessibilityRole="header">
    {text}
  </LargeText>
);

export const SubTitle = ({ text, color = theme.colors.blue }: Props) => (
  <PlainText $color={color} testID="subtitle-text">
    {text}
  </PlainText>
);
