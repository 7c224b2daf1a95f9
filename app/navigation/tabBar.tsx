import { useState } from 'react';
import { Dimensions } from 'react-native';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { type TextKey, translate } from '@/i18n/translate';

const { colors } = theme;
const colorOf = (focused: boolean) => (focused ? colors.blue : colors.gray);

const IconBox = styled.View`
  margin-top: 3px;
`;

const Label = styled.Text<{ $color: string; $portrait: boolean }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme, $portrait }) => ($portrait ? theme.sizes.s10 : theme.sizes.s14)};
  margin-bottom: 5px;
  text-align: center;
  color: ${({ $color }) => $color};
`;

interface IconProps {
  focused: boolean;
  name: string;
  horizontal?: boolean;
}

export const TabBarIcon = ({ focused, name, horizontal }: IconProps) =>
  horizontal ? null : (
    <IconBox>
      <Icon name={name} size={20} color={colorOf(focused)} />
    </IconBox>
  );

export function TabBarLabel({ focused, text }: { focused: boolean; text: TextKey }) {
  const [portrait, setPortrait] = useState(true);
  const measure = () => {
    const { width, height } = Dimensions.get('window');
    setPortrait(height > width);
  };
  return (
    <Label $color={colorOf(focused)} $portrait={portrait} onLayout={measure}>
      {translate(text) as string}
    </Label>
  );
}
