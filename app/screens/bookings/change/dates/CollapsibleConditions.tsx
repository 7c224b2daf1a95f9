import { type ReactNode, useState } from 'react';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';

const Header = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  min-height: 44px;
`;

const HeaderText = styled.Text`
  ${text('regular', 's16', 'blue')}
  text-decoration: underline;
  text-decoration-color: ${({ theme }) => theme.colors.blue};
`;

/** Small print, a press away. */
export function CollapsibleConditions({ title, children }: { title: string; children?: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Header onPress={() => setOpen(!isOpen)} accessibilityState={{ expanded: isOpen }}>
        <HeaderText testID="title">{title}</HeaderText>
        <Icon name={isOpen ? IconNames.ChevronUp : IconNames.ChevronDown} size={24} testID="icon" />
      </Header>
      {isOpen && children}
    </>
  );
}
