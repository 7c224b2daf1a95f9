import { getElements, parseRichText, type RichElement } from './richText';

const text = (content: string): RichElement => ({ tag: null, content });

test.each<[string, string, RichElement[]]>([
  ['plain words', 'Sin cambios', [text('Sin cambios')]],
  [
    'a tag in a tag',
    '<p>Tu vuelo <strong>QY 1420</strong></p>',
    [{ tag: 'PARAGRAPH', content: [text('Tu vuelo '), { tag: 'STRONG', content: [text('QY 1420')] }] }],
  ],
  [
    'a link with a bold word',
    'Ver <a href="https://corvana.example/?a=1&amp;b=2">los <strong>horarios</strong></a>',
    [
      text('Ver '),
      {
        tag: 'LINK',
        href: 'https://corvana.example/?a=1&amp;b=2',
        content: [text('los '), { tag: 'STRONG', content: [text('horarios')] }],
      },
    ],
  ],
  [
    'a link with more attributes',
    '<a href="/x" target="_blank">y</a>',
    [{ tag: 'LINK', href: '/x', content: [text('y')] }],
  ],
  ['a link without an address', '<a>y</a>', [{ tag: 'LINK', href: '', content: [text('y')] }]],
  ['what is no markup', 'a < b, <b>c</b>, </i> &amp;', [text('a < b, <b>c</b>, </i> &amp;')]],
  ['a tag that is never closed', '<i>a', [{ tag: 'ITALIC', content: [text('a')] }]],
  ['a tag that only opens', '<strong>', [{ tag: 'STRONG', content: [] }]],
  ['no text', '', []],
])('reads %s', (_, markup, elements) => {
  expect(getElements(markup)).toEqual(elements);
});

test('only breaks and hard spaces are decoded', () => {
  expect(parseRichText('a<br>b&nbsp;c<br>&amp;<BR>')).toBe('a\nb c\n&amp;<BR>');
});
