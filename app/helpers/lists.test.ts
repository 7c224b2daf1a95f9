import { isEmpty } from './isEmpty';
import * as lists from './lists';

test.each([
  [0, true],
  [5, true],
  [true, true],
  [null, true],
  ['', true],
  [[], true],
  [{}, true],
  ['a', false],
  [[0], false],
  [{ a: undefined }, false],
  [new Date(), false],
])('%p is empty: %p', (value, empty) => {
  expect(isEmpty(value)).toBe(empty);
});

describe('lists', () => {
  test('keep the first of equal items', () => {
    const people = [
      { id: 1, name: 'Ana' },
      { id: 2, name: 'Ana' },
      { id: 1, name: 'Leo' },
    ];
    expect(lists.uniqueBy(people, 'id').map(({ name }) => name)).toEqual(['Ana', 'Ana']);
    expect(lists.arrayWithoutDuplicates(people, (a, b) => a.name === b.name)).toEqual([people[0], people[2]]);
    expect(lists.getArrayByField(people, 'id')[1]).toBe(people[2]);
  });

  test('are cut into rows', () => {
    expect(lists.arrayToMatrix([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
  });

  test('match in any order, but not when one is missing or has an item more', () => {
    const given = ['b', 'a'];
    expect(lists.checkArraysMatching(given, ['a', 'b'])).toBe(true);
    expect(given).toEqual(['a', 'b']);
    expect(lists.checkArraysMatching(['a', 'a'], ['a'])).toBe(false);
    expect(lists.checkArraysMatching(undefined, undefined)).toBe(false);
  });

  test('give the most important warning that is present', () => {
    expect(lists.getWarningMessagesByPriority(['b', 'a'], ['a', 'b'])).toBe('a');
    expect(lists.getWarningMessagesByPriority(['c'], ['a', 'b'])).toBeNull();
    expect(lists.getWarningMessagesByPriority(null, ['a'])).toBeNull();
  });

  test('tell whether a message holds one of their codes', () => {
    const table = { EXPIRED: 'session.expired', LOCKED: 'account.locked' };
    expect(lists.checkErrorContainedInArray('gds.booking.session.expired', table)).toBe(true);
    expect(lists.checkErrorContainedInArray('gds.booking.session', table)).toBe(false);
    expect(lists.checkErrorContainedInArray(null, {})).toBe(false);
    expect(lists.checkErrorContainedInArray('anything', {})).toBe(true);
  });
});
