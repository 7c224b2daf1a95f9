import { act, screen } from '@testing-library/react-native';
import { openScreens } from '@/components/openScreens';
import { settle } from '@/components/renderInTest';
import { cmsContents } from '@/config/cmsContents';
import * as browser from '@/platform/browser';
import { fetchContent } from '@/store/content';
import { holdAnswers, setFaults } from '../../../sandbox/faults';
import { TermsScreen } from './TermsScreen';

const terms = '/api/terms_conditions';
const webViews = () => screen.UNSAFE_queryAllByType('WebView' as never);
const pages = () => webViews().map(({ props }) => /<h1>(.*)<\/h1>/.exec(props.source.html)?.[1]);

/** Two screens with the terms over them. */
async function open() {
  const { navigation, routes, store } = await openScreens(
    { Terms: TermsScreen },
    { beside: ['Passengers', 'Ancillaries'], first: 'Passengers' },
  );
  const go = (name: string, content?: object) => act(() => navigation.navigate(name, content && { content }));
  go('Ancillaries');
  return { go, routes, store, back: () => act(() => navigation.goBack()) };
}

afterEach(() => setFaults([]));

test('terms are shown at their full height, and their links open in the browser', async () => {
  const openAddress = jest.spyOn(browser, 'openAddress').mockResolvedValue(true);
  const { go } = await open();
  go('Terms', cmsContents.TERMS_VIP_LOUNGE);
  expect(screen.getByLabelText('Cargando')).toBeTruthy();
  await settle();
  expect(screen.queryByLabelText('Cargando')).toBeNull();
  expect(pages()).toEqual(['Salón Vellun']);

  const [{ props }] = webViews() as [(typeof screen)['root']];
  act(() => props.onMessage({ nativeEvent: { data: '1000' } }));
  expect(webViews()[0]?.parent?.props.style).toEqual({ width: '100%', height: 800 });

  const loads = (url: string) => props.onShouldStartLoadWithRequest({ url });
  expect(loads('about:blank')).toBe(true);
  expect(openAddress).not.toHaveBeenCalled();
  expect(loads('https://corvana.example/?from=about:blank')).toBe(false);
  expect(openAddress).toHaveBeenCalledWith('https://corvana.example/?from=about:blank');
});

test.each([404, 500, 0])(
  'terms that can not be had (%d) lead back to where they were opened',
  async (status) => {
    const { go, routes } = await open();
    setFaults([{ path: terms, status }]);
    go('Terms', cmsContents.TERMS_BOOKING);
    expect(routes()).toEqual(['Passengers', 'Ancillaries', 'Terms']);
    await settle();
    expect(routes()).toEqual(['Passengers', 'Ancillaries']);
  },
);

test('terms that were left while they loaded change nothing any more', async () => {
  const { go, routes, back } = await open();
  const first = holdAnswers({ path: terms, status: 404 });
  go('Terms', cmsContents.TERMS_BOOKING);
  await settle();
  back();
  const second = holdAnswers({ path: terms });
  go('Terms', cmsContents.TERMS_CHECK_IN);
  await settle();
  first();
  await settle();
  expect(routes()).toEqual(['Passengers', 'Ancillaries', 'Terms']);
  expect(pages()).toEqual([]);
  second();
  await settle();
  expect(pages()).toEqual(['Check-in online']);
});

test('a page keeps what its own request brought, also when another one is asked for meanwhile', async () => {
  const { go, store } = await open();
  const answer = holdAnswers({ path: terms, times: 1 });
  go('Terms', cmsContents.TERMS_VIP_LOUNGE);
  await act(() => store.dispatch(fetchContent(cmsContents.TERMS_CHECK_IN)));
  answer();
  await settle();
  expect(pages()).toEqual(['Salón Vellun']);
});
