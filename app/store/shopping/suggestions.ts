import { createAction, createReducer } from '@reduxjs/toolkit';
import { getApi } from '@/api/client';
import type { CitySuggestion } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { withQuery } from '@/helpers/withQuery';
import type { AppThunk, RootState } from '../types';

interface Suggestions {
  values: CitySuggestion[];
  error: null;
  isFetching: boolean;
}

export const fetchSuggestionsStart = createAction('FETCH_SUGGESTIONS_START');
export const fetchSuggestionsSuccess = createAction<{ values: CitySuggestion[] }>(
  'FETCH_SUGGESTIONS_SUCCESS',
);
export const fetchSuggestionsError = createAction('FETCH_SUGGESTIONS_ERROR');
export const resetSuggestions = createAction('RESET_SUGGESTIONS');

const initial: Suggestions = { values: [], error: null, isFetching: false };

/** The places offered while the traveller types: the last ones stay until others come. */
export const suggestions = createReducer(initial, (builder) =>
  builder
    .addCase(fetchSuggestionsStart, (state) => ({ ...state, isFetching: true }))
    .addCase(fetchSuggestionsSuccess, (state, { payload }) => ({
      ...state,
      values: payload.values,
      isFetching: false,
    }))
    .addCase(fetchSuggestionsError, (state) => ({ ...state, isFetching: false }))
    .addCase(resetSuggestions, () => initial),
);

let lastAsked = 0;
let lastAnswered = 0;

const ask =
  (address: string, clientFirst: boolean): AppThunk<Promise<{ success: boolean }>> =>
  async (dispatch) => {
    lastAsked += 1;
    const number = lastAsked;
    try {
      if (clientFirst) await getApi();
      dispatch(fetchSuggestionsStart());
      const api = await getApi();
      const { data } = await api.get<CitySuggestion[]>(address);
      // The answer to an older text must not take the place of a newer one's.
      if (number < lastAnswered) return { success: true };
      lastAnswered = number;
      dispatch(fetchSuggestionsSuccess({ values: Array.isArray(data) ? data : [] }));
      return { success: true };
    } catch {
      dispatch(fetchSuggestionsError());
      return { success: false };
    }
  };

export const fetchSuggestions = (term: string) => ask(withQuery(endpoints.SUGGESTIONS, { term }), true);

export const fetchSuggestionsByIataCodes = (codes: string[]) => {
  const pairs = codes.map((code) => `iataCodes=${encodePathPart(code)}`);
  return ask(`${endpoints.SUGGEST_DESTINATIONS}?${pairs.join('&')}`, false);
};

export const isFetchingSuggestions = (state: RootState) => state.suggestions.isFetching;
export const getSuggestionValues = (state: RootState) => state.suggestions.values;
