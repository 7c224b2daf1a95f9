import { getItem, setItem } from '@/platform/storage';
import { changeMyBookings, getMyBookingByPnr, getMyBookings } from './myBookings';

const key = '@tovi/my-bookings';
const booking = (pnr: string) => ({ pnr, lastName: 'Paz' });
const add = (pnr: string) => changeMyBookings((bookings) => [...bookings, booking(pnr)]);

test('the trips that the phone remembers', async () => {
  expect(await getMyBookings()).toEqual([]);
  await setItem(key, JSON.stringify([booking('ABC123')]));
  expect(await getMyBookingByPnr('ABC123')).toEqual(booking('ABC123'));
  expect(await getMyBookingByPnr('abc123')).toBeUndefined();
});

test('two changes at once are both kept, also after one that failed', async () => {
  await setItem(key, '[]');
  const failed = changeMyBookings(() => {
    throw new Error('no');
  });
  await Promise.all([expect(failed).rejects.toThrow('no'), add('AAA111'), add('BBB222')]);
  expect((await getMyBookings()).map(({ pnr }) => pnr)).toEqual(['AAA111', 'BBB222']);
  await changeMyBookings((bookings) => bookings.filter(() => false));
  expect(await getItem(key)).toBe('[]');
});

test.each(['{', 'null', '{"pnr":"ABC123"}', '[null, 7]'])(
  'a stored %s counts as no trips, and stays until there is one',
  async (text) => {
    await setItem(key, text);
    expect(await changeMyBookings((bookings) => bookings.filter(() => true))).toEqual([]);
    expect(await getItem(key)).toBe(text);
    await add('ABC123');
    expect(await getItem(key)).toBe(JSON.stringify([booking('ABC123')]));
  },
);
