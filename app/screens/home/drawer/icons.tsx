import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';

const MenuFrame = styled.View`
  margin-left: ${({ theme }) => theme.scale(18)};
  padding: 10px 0;
`;

export const MenuIcon = () => (
  <MenuFrame testID="menu-icon-wrapper">
    <Icon name={IconNames.Hamburger} size={18} color={theme.colors.blue} />
  </MenuFrame>
);

const BellFrame = styled.View`
  padding: 10px 0;
`;

const Badge = styled.View`
  position: absolute;
  top: 8px;
  left: ${({ theme }) => theme.scale(15)};
  width: ${({ theme }) => theme.scale(12)};
  height: ${({ theme }) => theme.scale(12)};
  margin-left: 6px;
  border: 2px solid ${({ theme }) => theme.colors.alabaster};
  border-radius: 9px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

/** The bell while there is something to read. */
export const NotificationIcon = ({ color }: { color: string }) => (
  <BellFrame testID="notification-icon-wrapper">
    <Icon name={IconNames.Notification} size={20} left={10} color={color} />
    <Badge testID="notification-badge" />
  </BellFrame>
);
