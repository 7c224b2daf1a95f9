import styled from 'styled-components/native';
import { text } from '@/components/theme';

/** The way on, below what scrolls. */
export const Footer = styled.View`
  align-items: center;
  padding: 12px 15px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.mercury};
  background-color: ${({ theme }) => theme.colors.alabaster};
`;

export const FooterButton = styled.View`
  width: 100%;
`;

const Area = styled.TouchableOpacity`
  min-height: 44px;
  justify-content: center;
`;

const Words = styled.Text<{ $disabled: boolean }>`
  ${text('regular', 's16', 'headerBlue')}
  ${({ theme, $disabled }) => $disabled && `color: ${theme.colors.gray};`}
  text-decoration: underline;
`;

interface Props {
  text: string;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** The quieter way on, under the button. */
export const FooterLink = ({ text: label, disabled = false, onPress, testID }: Props) => (
  <Area
    accessibilityRole="button"
    accessibilityState={{ disabled }}
    disabled={disabled}
    onPress={onPress}
    testID={testID}
  >
    <Words $disabled={disabled}>{label}</Words>
  </Area>
);
