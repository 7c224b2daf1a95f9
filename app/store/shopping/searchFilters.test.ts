/*
 * Calls the reducer directly with hand-made states and actions, without a store. The tests cover
 * changes of flight type, edits of single legs, leg numbers that don't exist, and what a reset
 * clears.
 */
import type { RootState } from '../types';
import {
  addLeg,
  createEmptyLeg,
  getFilledRoutes,
  removeLeg,
  resetSearchFilters,
  type SearchFilters,
  searchFilters,
  selectDates,
  selectFlightType,
  selectSuggestion,
  setByPromotion,
  setSelectedCabin,
  swapFields,
  toggleField,
  updateFilters,
} from './searchFilters';

const city = (id: string) => ({ id, cityCode: id.toUpperCase(), cityName: id, display: id });
const bue = city('bue');
const mdz = city('mdz');

/**
 * An undefined state makes the reducer return its initial one; the action type matches no case.
 */
const initial = searchFilters(undefined, { type: 'start' });
const roundTrip: SearchFilters = {
  ...initial,
  legs: [{ from: bue, to: mdz, departure: '2027-03-05', arrival: '2027-03-10' }],
};
const undated = { from: bue, to: mdz, departure: '', arrival: '' };

test('the flight type that is chosen already changes nothing', () => {
  // Compared by identity: the same object must come back, so that selectors built on it don't
  // compute anew.
  expect(searchFilters(roundTrip, selectFlightType('ROUND_TRIP'))).toBe(roundTrip);
});

test('another flight type keeps the first cities and no dates', () => {
  expect(searchFilters(roundTrip, selectFlightType('ONE_WAY'))).toEqual({
    ...roundTrip,
    flightType: 'ONE_WAY',
    legs: [undated],
  });

  const several = searchFilters(roundTrip, selectFlightType('MULTIDESTINY'));
  // Several destinations need a second leg, and both flags become null.
  expect(several).toMatchObject({ flexDates: null, awardBooking: null, legs: [undated, createEmptyLeg()] });

  const back = searchFilters(several, selectFlightType('ROUND_TRIP'));
  // Going back doesn't restore the flags: they stay null until something sets them. Toggling then
  // gives true, as the negation of null.
  expect(back).toMatchObject({ flexDates: null, awardBooking: null, legs: [undated] });
  expect(searchFilters(back, toggleField('flexDates')).flexDates).toBe(true);
});

test('legs come, go and turn round', () => {
  const two = searchFilters(roundTrip, addLeg());
  const chosen = searchFilters(two, selectSuggestion(bue, 'to', 1));
  // Leg 1 now has a destination but no origin, which is why getFilledRoutes leaves it out below.
  expect(chosen.legs[1]).toEqual({ ...createEmptyLeg(), to: bue });
  // Removing leg 0 moves the later leg up to its place.
  expect(searchFilters(chosen, removeLeg(0)).legs).toEqual([chosen.legs[1]]);
  expect(searchFilters(chosen, swapFields(0)).legs[0]).toMatchObject({ from: mdz, to: bue });
  const state = { searchFilters: chosen } as RootState;
  expect(getFilledRoutes(state)).toEqual([chosen.legs[0]]);
});

test.each([removeLeg(3), selectSuggestion(bue, 'to', 3), selectDates(3, 'a', 'b'), swapFields(-1)])(
  'a leg that is not there changes nothing: $type',
  (action) => {
    // Equality and not identity, since removeLeg builds a new state even when it filters nothing
    // out.
    expect(searchFilters(roundTrip, action)).toEqual(roundTrip);
  },
);

test('the reset forgets the search that the calendar started', () => {
  const searched = searchFilters(roundTrip, updateFilters(roundTrip));
  expect(searched.filters).toEqual(roundTrip);
  const promoted = searchFilters(searched, setByPromotion({ flexDates: false }));
  // A promotion overwrites only the fields it brings, so the stored calendar search survives it.
  expect(promoted).toEqual({ ...searched, flexDates: false });
  // The action carries only the code, so the former label goes too.
  expect(searchFilters(promoted, setSelectedCabin('Business')).cabinClass).toEqual({ value: 'Business' });
  // The expected record has no filters: the reset returns the initial state instead of merging it
  // into the current one.
  expect(searchFilters(promoted, resetSearchFilters())).toEqual({
    legs: [createEmptyLeg()],
    flexDates: true,
    promotionCode: false,
    flightType: 'ROUND_TRIP',
    cabinClass: { label: 'Economy', value: 'Economy' },
    passengers: null,
    sorting: null,
    awardBooking: false,
    shoppingId: '',
  });
});
