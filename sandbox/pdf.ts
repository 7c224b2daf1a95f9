/** Drawn on a page, whose lower left corner is 0, 0. */
export type PdfItem =
  | { text: string; x: number; y: number; size: number; bold?: boolean }
  | { box: [x: number, y: number, width: number, height: number]; grey?: number };

const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');

function drawn(item: PdfItem): string {
  if ('box' in item) return `${item.grey ?? 0} g ${item.box.join(' ')} re f`;
  const { text, x, y, size, bold } = item;
  return `0 g BT /${bold ? 'B' : 'R'} ${size} Tf ${x} ${y} Td (${escaped(text)}) Tj ET`;
}

/** A document with a page for each list of items, all of one size. Texts may have the accents of Latin 1. */
export function pdf(width: number, height: number, pages: PdfItem[][]): Buffer {
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // The first four objects are the catalog, the list of pages and the fonts; then come two for each page.
  const pageNumber = (index: number) => 5 + 2 * index;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${pageNumber(index)} 0 R`).join(' ')}]
/MediaBox [0 0 ${width} ${height}] /Resources << /Font << /R 3 0 R /B 4 0 R >> >> >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap((items, index) => {
      const content = items.map(drawn).join('\n');
      return [
        `<< /Type /Page /Parent 2 0 R /Contents ${pageNumber(index) + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + end, 'latin1');
}
