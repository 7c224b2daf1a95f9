import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const SearchBoxWrapper = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.concrete};
`;

export const SearchBoxForm = styled.ScrollView.attrs({ contentContainerStyle: { paddingBottom: 20 } })`
  flex: 1;
`;

/** The row of every field. */
export const SearchBoxRow = styled.View<{ marginTop?: number; noJustify?: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: ${({ noJustify }) => (noJustify ? 'flex-start' : 'space-between')};
  width: 92%;
  margin: ${({ marginTop = 12 }) => marginTop}px 4% 0;
`;

/** A press anywhere on the row turns the switch over. */
export const SwitchRow = styled.Pressable.attrs({ accessible: false, tabIndex: -1 })`
  width: 92%;
  min-height: 48px;
  justify-content: center;
  margin: 4px 4% 0;
`;

export const FlexDatesSwitchLabel = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  flex-shrink: 1;
  margin-left: 8px;
`;

export const ButtonWrapper = styled.View`
  width: 92%;
  margin: 12px 4% 20px;
`;
