import styled from 'styled-components/native';

export const Strip = styled.View<{ $background: string }>`
  flex-direction: row;
  align-items: center;
  padding: 18px;
  background-color: ${({ $background }) => $background};
`;

export const Content = styled.View<{ $beside: boolean }>`
  flex: 1;
  margin-left: ${({ $beside }) => ($beside ? 5 : 0)}px;
`;

export const Texts = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: flex-end;
  column-gap: 8px;
`;

export const LinkArea = styled.TouchableOpacity.attrs({
  accessibilityRole: 'link',
  hitSlop: { top: 14, bottom: 14, left: 8, right: 8 },
})`
  margin-top: 10px;
`;

export const ButtonArea = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', hitSlop: 8 })<{
  $color: string;
}>`
  margin-top: 10px;
  padding: 5px 10px;
  border: 1px solid ${({ $color }) => $color};
  border-radius: 3px;
`;

export const ActionText = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s14};
  text-align: center;
  color: ${({ $color }) => $color};
`;
