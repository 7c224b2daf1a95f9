import { fireEvent, screen } from '@testing-library/react-native';
import { renderInTest } from '../renderInTest';
import { Day } from './Day';
import { generateMarkers } from './markers';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 11, 22, 30) }));
afterEach(() => jest.useRealTimers());

const days = (start?: Date, end?: Date, isRange = true) =>
  Object.entries(generateMarkers(start, end, isRange)).map(([day, marking]) => {
    const { color, ...flags } = marking;
    const on = Object.entries(flags).filter(([, value]) => value);
    return `${day.slice(8)} ${on.map(([name]) => name).sort()}`;
  });

const at = (day: number, hour: number) => new Date(2026, 2, day, hour);

test.each([
  ['nothing', undefined, undefined, true, ['11 marked']],
  ['a single day, today', at(11, 9), undefined, false, ['11 endingDay,marked,selected,startingDay']],
  ['a departure', at(12, 9), undefined, true, ['11 marked', '12 selected,startingDay']],
  [
    'the same day at another hour',
    at(12, 9),
    at(12, 23),
    true,
    ['11 marked', '12 endingDay,selected,startingDay'],
  ],
  [
    'a trip that ends late',
    at(10, 8),
    at(13, 23),
    true,
    [
      '11 marked,withinFlightDates',
      '10 selected,startingDay',
      '13 endingDay,selected',
      '12 withinFlightDates',
    ],
  ],
])('marks %s', (_, start, end, isRange, marked) => {
  expect(days(start, end, isRange)).toEqual(marked);
});

test.each([
  [10, false],
  [11, true],
  [20, true],
  [21, false],
])('of the days from the 11th to the 20th, the %i can be chosen: %p', (day, enabled) => {
  const press = jest.fn();
  const date = { day, dateString: `2026-03-${day}` };
  renderInTest(
    <Day date={date} onPress={press} startingValidDate={at(11, 18)} endingValidDate={at(20, 0)} />,
  );
  fireEvent.press(screen.getByText(String(day)));
  expect(press.mock.calls).toEqual(enabled ? [[date]] : []);
  expect(screen.getByLabelText(`${day} de marzo de 2026`)).toBeTruthy();
});
