import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const SeatTile = styled.View<{ $enabled: boolean }>`
  width: ${({ theme }) => theme.size(52)};
  height: ${({ theme }) => theme.size(52)};
  align-items: center;
  justify-content: center;
  margin-right: 12px;
  border-radius: 3px;
  background-color: ${({ theme, $enabled }) => ($enabled ? theme.colors.headerBlue : theme.colors.alto)};
`;

export const SeatText = styled.Text.attrs({ maxFontSizeMultiplier: 1.3 })`
  ${text('regular', 's15', 'white')}
`;

export const Names = styled.View`
  flex: 1;
  margin-right: 10px;
`;

export const PassengerName = styled.Text`
  ${text('semiBold', 's15', 'doveGray')}
`;

export const PassengerType = styled.Text`
  ${text('italic', 's13', 'doveGray')}
`;

/** Large text takes a second line here rather than the room of the name. */
export const StatusArea = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', hitSlop: 6 })`
  flex-direction: row;
  align-items: center;
  max-width: 45%;
  min-height: 44px;
`;

export const SeatLater = styled.Text`
  ${text('regular', 's13', 'doveGray')}
  width: 110px;
  text-align: right;
`;

export const CompleteText = styled.Text`
  ${text('regular', 's14', 'greenLeaf')}
  flex-shrink: 1;
  margin-right: 6px;
`;

export const LinkText = styled.Text`
  ${text('regular', 's14', 'astral')}
  flex-shrink: 1;
  text-decoration: underline;
`;
