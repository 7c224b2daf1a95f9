import styled from 'styled-components/native';
import { getPlatform } from '@/config/buildConfig';

export const Panel = styled.View`
  z-index: 1;
  shadow-color: ${({ theme }) => theme.colors.gray};
  shadow-offset: 0 1px;
  shadow-opacity: 0.3;
  shadow-radius: 3px;
  elevation: 1;
`;

export const Header = styled.TouchableOpacity<{
  $background: string;
  $border: string;
  $minHeight: string;
  $wide: boolean;
}>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: ${({ $minHeight }) => $minHeight};
  padding: ${({ $wide }) => ($wide ? '20px' : '0 20px')};
  border-bottom-width: 1px;
  border-bottom-color: ${({ $border }) => $border};
  background-color: ${({ $background }) => $background};
`;

export const Title = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.semiBold()}
  flex-shrink: 1;
  padding: 8px 0;
  font-size: ${({ theme }) => theme.sizes.s18};
  color: ${({ $color }) => $color};
  margin-right: 5px;
`;

// Phones animate the height. In a browser a field without height could still be reached with the keyboard.
const closed = getPlatform() === 'web' ? 'display: none;' : 'height: 0;';

export const ContentArea = styled.View<{ $open: boolean }>`
  overflow: hidden;
  ${({ $open }) => !$open && closed}
`;

export const ContentRow = styled.View<{ $background: string; $fullHeight: boolean }>`
  flex-direction: row;
  ${({ $fullHeight }) => $fullHeight && 'height: 100%;'}
  background-color: ${({ $background }) => $background};
`;
