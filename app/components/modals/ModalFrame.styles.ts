import styled from 'styled-components/native';
import { text } from '../theme';

export const Backdrop = styled.View`
  flex: 1;
  align-items: center;
  padding: 139px 0 24px;
  background-color: ${({ theme }) => theme.shadows.mineShaft28};
`;

export const Box = styled.View<{ $width: string; $background: string }>`
  width: ${({ $width }) => $width};
  max-width: 94%;
  max-height: 100%;
  border-radius: 3px;
  box-shadow: 0 1px 5px ${({ theme }) => theme.shadows.black20};
  elevation: 5;
  background-color: ${({ $background }) => $background};
`;

/** Keeps the corners round; the box itself can't, or its shadow would go too. */
export const Clip = styled.View`
  flex-shrink: 1;
  overflow: hidden;
  border-radius: 3px;
`;

export const TitleRow = styled.View<{ $framed: boolean }>`
  flex-direction: row;
  align-items: center;
  min-height: 54px;
  padding: 12px 0;
  ${({ $framed, theme }) => $framed && `border: 1px solid ${theme.colors.alto};`}
`;

export const IconBox = styled.View`
  margin: 0 14px;
`;

export const Title = styled.Text.attrs({ accessibilityRole: 'header' })<{ $alone: boolean }>`
  ${text('semiBold', 's18', 'astral')}
  flex: 1;
  margin-left: ${({ $alone }) => ($alone ? 20 : 0)}px;
`;

export const CloseBox = styled.View`
  margin: 0 16px;
`;

/** A long message scrolls, so that the buttons are never pushed off the screen. */
export const MessageArea = styled.ScrollView.attrs({
  alwaysBounceVertical: false,
  contentContainerStyle: { flexGrow: 1, padding: 20 },
})<{ $framed?: boolean }>`
  flex-grow: 0;
  flex-shrink: 1;
  min-height: 125px;
  ${({ $framed = true, theme }) => $framed && `border: 1px solid ${theme.colors.alto};`}
`;

export const MessageText = styled.Text<{ $centered?: boolean }>`
  ${text('regular', 's16', 'doveGray')}
  text-align: ${({ $centered }) => ($centered ? 'center' : 'left')};
`;

export const Buttons = styled.View`
  flex-direction: row;
`;

export const ButtonArea = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })<{
  $quiet?: boolean;
}>`
  flex: 1;
  min-height: 44px;
  justify-content: center;
  padding: 8px;
  background-color: ${({ theme, $quiet }) => ($quiet ? theme.colors.gray : theme.colors.lochmara)};
`;

export const ButtonText = styled.Text`
  ${text('semiBold', 's16', 'white')}
  text-align: center;
`;
