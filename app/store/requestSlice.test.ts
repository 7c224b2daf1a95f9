import { configureStore } from '@reduxjs/toolkit';
import type { AxiosResponse } from 'axios';
import { requestSlice } from './requestSlice';
import { startInTest } from './startInTest';
import type { AppDispatch } from './types';

startInTest();
const flights = requestSlice<string>('FETCH_FLIGHTS');

/** A request whose end the test decides. */
function ask() {
  const end: { answer: (data: string) => void; fail: () => void } = { answer: () => {}, fail: () => {} };
  const sent = new Promise<AxiosResponse<string>>((resolve, reject) => {
    end.answer = (data) => resolve({ data } as AxiosResponse<string>);
    end.fail = () => reject(new Error());
  });
  return { ...end, request: flights.request(() => sent) };
}

function start() {
  const store = configureStore({
    reducer: flights.reducer,
    middleware: (defaults) => defaults({ serializableCheck: false }),
  });
  return { ...store, dispatch: store.dispatch as unknown as AppDispatch };
}

test.each(['answer', 'fail'] as const)(
  'an earlier search counts no more, whichever way it ends: %s',
  async (end) => {
    const { dispatch, getState } = start();
    const [salta, mendoza] = [ask(), ask()];
    const first = dispatch(salta.request);
    const second = dispatch(mendoza.request);
    salta[end]('Salta');
    const outcome = await first;
    expect(end === 'answer' ? outcome.response?.data : outcome.failure).toBeTruthy();
    expect(getState()).toMatchObject({ data: null, error: null, isFetching: true });
    mendoza.answer('Mendoza');
    await second;
    expect(getState()).toEqual({ data: 'Mendoza', error: null, isFetching: false });
  },
);

test('the late one changes nothing either once the newer one is there, nor after a reset', async () => {
  const { dispatch, getState } = start();
  const [salta, mendoza, left] = [ask(), ask(), ask()];
  const first = dispatch(salta.request);
  const second = dispatch(mendoza.request);
  mendoza.answer('Mendoza');
  await second;
  salta.answer('Salta');
  await first;
  expect(getState().data).toBe('Mendoza');

  const third = dispatch(left.request);
  dispatch(flights.reset());
  left.answer('Salta');
  await third;
  expect(getState()).toEqual({ data: null, error: null, isFetching: false });
});

test('an answer that came another way counts, and so does the one still on its way', async () => {
  const { dispatch, getState } = start();
  const salta = ask();
  const asked = dispatch(salta.request);
  dispatch(flights.success({ data: 'Mendoza' } as AxiosResponse<string>));
  expect(getState().data).toBe('Mendoza');
  salta.answer('Salta');
  await asked;
  expect(getState().data).toBe('Salta');
});
