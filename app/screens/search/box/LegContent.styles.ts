import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const LegHeader = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  width: 92%;
  min-height: 44px;
  margin: 8px 4% -8px;
`;

export const LegTitle = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'madison')}
`;

export const LegTail = styled.View`
  width: 92%;
  align-items: flex-end;
  margin: 4px 4% 0;
`;

export const LegAction = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  min-height: 44px;
  justify-content: center;
  padding: 0 4px;
`;

export const LegActionText = styled.Text`
  ${text('semiBold', 's14', 'blue')}
`;

/** On the line between the two places that it exchanges. */
export const SwapArea = styled.View`
  position: absolute;
  top: -30px;
  right: 14px;
  border: 1px solid ${({ theme }) => theme.colors.mercury};
  border-radius: 26px;
  background-color: ${({ theme }) => theme.colors.white};
`;
