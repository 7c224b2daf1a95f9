import { createSelector } from '@reduxjs/toolkit';
import type { AwardMoneyTick, MilesAndCurrencyCombinations } from '@/api/types/offers';
import { currencyTypes } from '@/config/currencies';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { requestSlice } from '../requestSlice';
import type { AppThunk, RootState } from '../types';

const nothing = () => null;

/** How a fare in miles can be split: each number of miles with the money that goes with it. */
export const milesAndCurrencyCombinations = requestSlice<MilesAndCurrencyCombinations>(
  'FETCH_MILES_AND_CURRENCY_COMBINATIONS',
  { error: nothing },
);
export const {
  start: fetchMilesAndCurrencyCombinationsStart,
  success: fetchMilesAndCurrencyCombinationsSuccess,
  error: fetchMilesAndCurrencyCombinationsError,
} = milesAndCurrencyCombinations;

export const fetchMilesAndCurrencyCombinations = (shoppingId: string) =>
  milesAndCurrencyCombinations.request((api) =>
    api.get(endpoints.MILES_AND_CURRENCY_COMBINATIONS(encodePathPart(shoppingId))),
  );

export const isFetchingMilesAndCurrencyCombinations = (state: RootState) =>
  state.milesAndCurrencyCombinations.isFetching;
export const getMilesAndCurrencyCombinationsData = (state: RootState) =>
  state.milesAndCurrencyCombinations.data;
export const getMilesAndCurrencyCombinationsFareSlider = (state: RootState) =>
  getMilesAndCurrencyCombinationsData(state)?.fareSlider;

/** One for each number of miles, with the most money that was answered for it, where it first stood. */
export function removeDuplicatedAwards(ticks: readonly AwardMoneyTick[]): AwardMoneyTick[] {
  const kept = new Map<number, AwardMoneyTick>();
  for (const tick of ticks) {
    const miles = tick.awardAmount.amount;
    const other = kept.get(miles);
    if (!other || tick.moneyAmount.amount > other.moneyAmount.amount) kept.set(miles, tick);
  }
  return [...kept.values()];
}

export const getAwardMoneyTicks = createSelector(getMilesAndCurrencyCombinationsFareSlider, (fareSlider) =>
  removeDuplicatedAwards(fareSlider?.awardMoneyTicks ?? []),
);

/** The chosen split. While it holds an answer, the trip is paid in miles and money. */
export const milesAndCurrencySelect = requestSlice<unknown>('FETCH_MILES_AND_CURRENCY_SELECT', {
  error: nothing,
  reset: 'RESET_MILES_AND_CURRENCY_SELECT',
});
export const {
  start: fetchMilesAndCurrencySelectStart,
  success: fetchMilesAndCurrencySelectSuccess,
  error: fetchMilesAndCurrencySelectError,
  reset: resetMilesAndCurrencySelect,
} = milesAndCurrencySelect;

export const fetchMilesAndCurrencySelect =
  (shoppingId: string, miles: number): AppThunk<Promise<{ success: boolean }>> =>
  async (dispatch) => {
    const { response } = await dispatch(
      milesAndCurrencySelect.request((api) =>
        api.post(endpoints.SELECT_MILES_AND_CURRENCY_COMBINATION, {
          shoppingId,
          fareAmount: { amount: miles, currency: currencyTypes.FFCURRENCY },
        }),
      ),
    );
    return { success: response !== undefined };
  };

export const isFetchingMilesAndCurrencySelect = (state: RootState) => state.milesAndCurrencySelect.isFetching;
export const getMilesAndCurrencySelectData = (state: RootState) => state.milesAndCurrencySelect.data;
