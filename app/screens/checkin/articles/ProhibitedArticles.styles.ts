import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Content = styled.ScrollView.attrs({ contentContainerStyle: { padding: 15 } })`
  flex: 1;
`;

export const Heading = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's20', 'blue')}
  margin: 10px 0 8px;
`;

export const Description = styled.Text`
  ${text('regular', 's15', 'doveGray')}
  margin-bottom: 12px;
`;

export const Grid = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: center;
  margin-bottom: 12px;
`;

export const Article = styled.View`
  width: 25%;
  align-items: center;
  padding: 8px 4px;
`;

export const ArticlePicture = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 50px;
  height: 50px;
`;

export const ArticleName = styled.Text`
  ${text('semiBold', 's12', 'doveGray')}
  margin-top: 6px;
  text-align: center;
`;

interface InTable {
  $isHeader: boolean;
}

export const TableFrame = styled.View<{ $width: number }>`
  width: ${({ $width }) => $width}px;
  align-self: center;
  align-items: center;
  margin-bottom: 20px;
`;

export const Row = styled.View<InTable>`
  flex-direction: row;
  width: 100%;
  min-height: 12px;
  background-color: ${({ theme, $isHeader }) => ($isHeader ? theme.colors.astral : theme.colors.zumthor)};
`;

export const Cell = styled.View<InTable>`
  flex: 1;
  justify-content: center;
  padding: 8px 6px;
  border: ${({ theme, $isHeader }) => ($isHeader ? 0 : `1px solid ${theme.colors.white}`)};
`;

export const CellText = styled.Text<InTable>`
  ${({ theme, $isHeader }) => ($isHeader ? theme.fonts.semiBold() : theme.fonts.regular())}
  font-size: ${({ $isHeader }) => ($isHeader ? 18 : 12)}px;
  color: ${({ theme, $isHeader }) => ($isHeader ? theme.colors.white : theme.colors.doveGray)};
  text-align: center;
`;

export const Divider = styled.View`
  width: 100%;
  height: 1px;
  margin: 12px 0;
  background-color: ${({ theme }) => theme.colors.astral};
`;

export const Paragraph = styled.Text`
  ${text('regular', 's13', 'doveGray')}
`;

export const NothingToShow = styled.View`
  align-items: center;
  padding: 30px 10px;
`;

export const EmptyMessage = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  text-align: center;
`;

export const EmptyPicture = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 80%;
  height: ${({ theme }) => theme.size(220)};
  margin-top: 20px;
`;
