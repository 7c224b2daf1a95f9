import type { AxiosResponse } from 'axios';
import type { MatrixOffer } from '@/api/types/offers';
import { createStore } from '..';
import {
  fetchAlternativeOffersSuccess,
  getAlternativeOffersForGrid,
  getSelectedDateOffer,
} from './alternativeOffers';
import { fetchSearchResultsSuccess } from './searchResults';

const offer = (returningDate: string, total: number): MatrixOffer => ({
  returningDate,
  status: 'AVAILABLE',
  bestOffer: false,
  fare: { total },
});
const answer = (data: unknown) => ({ data }) as AxiosResponse;

test('a fare stays under its own day, whatever else the answer lacks', () => {
  const { dispatch, getState } = createStore().store;
  dispatch(fetchSearchResultsSuccess(answer({ searchMetadata: { flightType: 'ROUND_TRIP' } })));
  dispatch(
    fetchAlternativeOffersSuccess(
      answer({
        matrixOffers: {
          '2027-03-04': [offer('2027-03-10', 1), offer('2027-03-11', 2)],
          '2027-03-05': [offer('2027-03-11', 3)],
          '2027-03-06': [offer('2027-03-12', 4), offer('2027-03-11', 5), offer('2027-03-10', 6)],
        },
      }),
    ),
  );
  const rows = Object.entries(getAlternativeOffersForGrid(getState())).map(([returning, row]) => [
    returning,
    ...row.map(({ departingDate, fare }) => `${departingDate.slice(8)}: ${fare.total}`),
  ]);
  expect(rows).toEqual([
    ['2027-03-10', '04: 1', '05: null', '06: 6'],
    ['2027-03-11', '04: 2', '05: 3', '06: 5'],
  ]);
  expect(getSelectedDateOffer(getState())?.fare.total).toBe(3);
});
