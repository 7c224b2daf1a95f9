import { getTerms } from './contentPage';
import { urlify } from './webContainer';

test.each([
  [`<a href="www.corvana.example">`, `<a href="https://www.corvana.example">`],
  [`<a HREF='WWW.corvana.example'>`, `<a HREF='https://WWW.corvana.example'>`],
  [`<a href="https://www.corvana.example">`, `<a href="https://www.corvana.example">`],
  [`www.corvana.example`, `www.corvana.example`],
])('%s', (html, completed) => {
  expect(urlify(html)).toBe(completed);
});

test('terms are a page of one section, also when there are none', () => {
  const answer = {
    id: '7',
    termsConditionsText: '<p>a &amp; b</p>',
    termsConditionsUrl: '/a?b=1&amp;c=2&amp;d',
  };
  expect(getTerms([answer])).toEqual({
    url: '/a?b=1&c=2&d',
    sections: [{ nodeId: '7', richText: { text: '<p>a &amp; b</p>' } }],
  });
  const empty = { sections: [{ richText: {} }] };
  expect([getTerms([]), getTerms(null)]).toEqual([empty, empty]);
});
