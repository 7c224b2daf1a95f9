import type { RawSection } from '@/api/types/content';
import { buildConfig } from '@/config/buildConfig';
import { getFirstLanding, getLandings, getTerms } from './contentPage';
import { urlify } from './webContainer';

const cdn = buildConfig.CONTENT_CDN_BASE_URL;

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
  const { url, sections = [] } = getTerms([answer]);
  expect(url).toBe('/a?b=1&c=2&d');
  expect(sections).toMatchObject([{ nodeId: '7', richText: { text: '<p>a &amp; b</p>' } }]);
  for (const none of [[], null]) expect(getTerms(none).sections).toMatchObject([{ richText: {} }]);
});

const page = (section: RawSection) =>
  getFirstLanding([{ nid: '41', landingPageUrl: '/x', landingSectionReference: [section] }]).sections?.[0];

test('pictures come from the place where the airline keeps them, unless they say where they are', () => {
  const html = '<img src="/a.png"><img src="https://b.example/b.png"><img src="//c.example/c.png">';
  const section = page({
    id: '1',
    rich_text: html,
    header_image: '/h.png',
    left_panel_reference: [{ id: '2', rich_text: html, rich_text_attached_menu: '1' }],
    slider_image_reference: [{ slider_image: '/s.png' }],
    collapsible_reference: {},
  });
  expect(section?.richText.text).toBe(html);
  expect(section?.leftColumn[0]?.richText).toEqual({
    text: html.replace('/a.png', `${cdn}/a.png`),
    menuId: '2',
  });
  expect(section?.banner).toMatchObject({ id: '41', image: `${cdn}/h.png` });
  expect(section?.slider?.images[0]?.image).toBe('/s.png');
  expect(section?.collapsible?.components).toEqual([]);
  expect(section?.imageGrid).toBeUndefined();
});

test('an answer without pages gives none', () => {
  expect([getFirstLanding([]), getFirstLanding(null), getLandings(null)]).toEqual([{}, {}, []]);
  expect(getLandings([{ landingSectionReference: null }])[0]?.sections).toEqual([]);
});
