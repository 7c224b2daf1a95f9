import { readTable } from './TableComponent';

test.each<[string, string, string[][], string]>([
  [
    'attributes, tags and line breaks in cells',
    '<table><tr class="a"><td\nwidth="1"><b>Gas</b></td><td>No<br/>\nnunca</td></tr></table><p>Ver <i>más</i></p>',
    [['Gas', 'No\nnunca']],
    'Ver <i>más</i>',
  ],
  ['a header of th', '<tr><th>Uno</th></tr><tr><td>1</td></tr>', [[], ['1']], ''],
  ['a tag that is cut off', '<tr><td>Gas <a href="</td></tr>', [['Gas ']], ''],
  ['no table', '<p class="x">Nada</p>', [], ''],
])('%s', (_, html, rows, paragraph) => {
  expect(readTable(html)).toEqual({ rows, paragraph });
});
