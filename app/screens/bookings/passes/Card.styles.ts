import styled from 'styled-components/native';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';

/** As wide as the window, whatever stands around the pager. */
export const Page = styled.View<{ $width: number }>`
  width: ${({ $width }) => $width}px;
  padding: 2px 16px 8px;
`;

export const CardFrame = styled(ShadowBox)<{ $isTall: boolean }>`
  flex-grow: 1;
  width: 100%;
  max-width: 440px;
  min-height: ${({ theme, $isTall }) => theme.size($isTall ? 620 : 580)};
  align-self: center;
  border-radius: 8px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const PriorityBand = styled.View`
  align-items: center;
  justify-content: center;
  min-height: ${({ theme }) => theme.size(40)};
  background-color: ${({ theme }) => theme.colors.skyPriorityRed};
`;

export const Rows = styled.View`
  flex-grow: 1;
  justify-content: space-between;
  padding: 16px;
  row-gap: 12px;
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: flex-start;
  justify-content: space-between;
  column-gap: 12px;
`;

export type Side = 'left' | 'center' | 'right';

export const FieldArea = styled.View<{ $isNarrow: boolean }>`
  flex: ${({ $isNarrow }) => ($isNarrow ? '0 0 auto' : 1)};
`;

export const Label = styled.Text<{ $side: Side }>`
  ${text('regular', 's12', 'doveGray')}
  text-align: ${({ $side }) => $side};
`;

export const Value = styled.Text<{ $side: Side }>`
  ${text('semiBold', 's16', 'pickledBluewood')}
  text-align: ${({ $side }) => $side};
`;

export const Place = styled.View`
  flex: 1;
`;

export const PlaceCode = styled.Text<{ $side: Side }>`
  ${text('bold', 's40', 'blue')}
  text-align: ${({ $side }) => $side};
`;

export const City = styled.Text<{ $side: Side }>`
  ${text('regular', 's12', 'doveGray')}
  text-align: ${({ $side }) => $side};
`;

export const CodeArea = styled.View`
  align-items: center;
  padding-top: 16px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.mercury};
`;

export const Code = styled.Text`
  ${text('semiBold', 's14', 'doveGray')}
  margin-top: 6px;
  text-align: center;
`;

export const Message = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: 24px;
`;

export const MessagePicture = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 100%;
  height: ${({ theme }) => theme.size(200)};
  margin-bottom: 24px;
`;

export const MessageTitle = styled.Text`
  ${text('semiBold', 's18', 'blue')}
  text-align: center;
`;

export const MessageText = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  margin-top: 8px;
  text-align: center;
`;

export const MessageButton = styled.View`
  padding: 16px;
`;
