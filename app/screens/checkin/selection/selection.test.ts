import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { testReservation } from '../machine/testReservation';
import { getRowStatus, getRows, toggle } from './selection';

const rows = getRows(testReservation(['AEP-MDZ']).data.object);
const named = (name: string) => rows.find((passenger) => passenger.name === name) as CheckinPassenger;

test.each([
  ['an infant comes with its adult', ['Ana'], 'Ana,Uma'],
  ['and goes with it', ['Ana', 'Leo', 'Ana'], 'Leo'],
  ['never alone', ['Uma'], ''],
  ['in the order of choosing', ['Leo', 'Ana'], 'Leo,Ana,Uma'],
])('%s', (_, presses, chosen) => {
  const selection = presses.reduce<readonly CheckinPassenger[]>(
    (before, name) => toggle(named(name), before, rows),
    [],
  );
  expect(selection.map(({ name }) => name).join()).toBe(chosen);
});

test.each<[string, Partial<CheckinPassenger>]>([
  ['already', { alreadyCheckin: true, availableToCheckin: false }],
  ['invalid', { invalidSsr: ['TIM-CONDITIONAL'], availableToCheckin: false }],
  ['unavailable', { availableToCheckin: false }],
  ['free', { invalidSsr: ['WCHR'] }],
])('a passenger who is %s', (status, more) => {
  expect(getRowStatus({ ...named('Leo'), ...more })).toBe(status);
});

test('where nobody is on the first flight, the rows are those of the next one', () => {
  const { object } = testReservation(['MCO-MIA*', 'MIA-EZE']).data;
  object[0]?.passengerDataItineraries[0]?.passengersDetails.splice(0);
  expect(getRows(object).map(({ passengerId }) => passengerId)).toEqual(['011', '011', '012']);
});

test('rows follow the ids as text, and leave the reservation as it is', () => {
  const { object } = testReservation(['AEP-MDZ']).data;
  const flight = object[0]?.passengerDataItineraries[0];
  const people = flight?.passengersDetails ?? [];
  for (const [index, id] of ['9', '9', '10'].entries())
    Object.assign(people[index] ?? {}, { passengerId: id });
  expect(getRows(object).map(({ name }) => name)).toEqual(['Leo', 'Ana', 'Uma']);
  expect(people.map(({ name }) => name)).toEqual(['Ana', 'Uma', 'Leo']);
});
