import { upright } from '@/components/theme';
import { Cell, CellText, Divider, Paragraph, Row, TableFrame } from './ProhibitedArticles.styles';

export const HTML_TR_TAG_REGEX = /<tr.*?>(.*?)<\/tr>/gs;
export const HTML_TD_TAG_REGEX = /<td.*?>(.*?)<\/td>/gs;
export const HTML_P_TAG_REGEX = /<p>(.*?)<\/p>/;
export const HTML_TAGS_REGEX = /<\/?[^>]+(>|$)/g;

const stripTags = (html: string) => html.replace(HTML_TAGS_REGEX, '');

/** The rows of a table in HTML with the texts of their cells, and the first paragraph there. */
export const readTable = (html: string) => ({
  rows: (html.match(HTML_TR_TAG_REGEX) ?? []).map((row) =>
    (row.match(HTML_TD_TAG_REGEX) ?? []).map(stripTags),
  ),
  paragraph: html.match(HTML_P_TAG_REGEX)?.[1] ?? '',
});

/** The table that the airline's editors write: its first row is the header. */
export function TableComponent({ table }: { table?: string }) {
  if (!table) return null;
  const { rows, paragraph } = readTable(table);
  return (
    <TableFrame $width={upright.width - 30} testID="prohibited-elements-table">
      {rows.map((cells, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row of the page is its place there
        <Row key={row} $isHeader={row === 0}>
          {cells.map((text, cell) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: so is a cell
            <Cell key={cell} $isHeader={row === 0}>
              <CellText $isHeader={row === 0}>{text}</CellText>
            </Cell>
          ))}
        </Row>
      ))}
      <Divider />
      <Paragraph>{paragraph}</Paragraph>
    </TableFrame>
  );
}
