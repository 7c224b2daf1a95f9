import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { theme } from './theme';

interface Props {
  children?: ReactNode;
  onPress?: () => void;
  color?: string;
  /** A length of the theme's `sizes`. */
  size?: string;
  testID?: string;
}

const Area = styled.TouchableOpacity.attrs({ accessibilityRole: 'link', hitSlop: 12 })``;

const LinkText = styled.Text<{ $color: string; $size: string }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ $size }) => $size};
  color: ${({ $color }) => $color};
  text-decoration: underline;
  text-decoration-color: ${({ $color }) => $color};
`;

export const Link = ({
  children,
  onPress,
  color = theme.colors.blue,
  size = theme.sizes.s16,
  testID,
}: Props) => (
  <Area onPress={onPress} testID={testID}>
    <LinkText $color={color} $size={size}>
      {children}
    </LinkText>
  </Area>
);
