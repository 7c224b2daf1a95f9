import { createAction, type Reducer } from '@reduxjs/toolkit';
import type { FlightSummaryRequest, FlightSummaryResponse } from '@/api/types/summary';
import { endpoints } from '@/config/endpoints';
import { withQuery } from '@/helpers/withQuery';
import { type Reason, reasonOf } from '@/store/answer';
import { type Outcome, type RequestState, requestSlice } from '@/store/requestSlice';
import type { AppThunk } from '@/store/types';
import { resetSelectedOffers } from '../searchResults';

/** Of a booking it is only known that it failed; of a flight change, why. */
type Failure = true | Reason;

const booking = requestSlice<FlightSummaryResponse, Partial<FlightSummaryResponse>, Failure>(
  'FETCH_FLIGHT_SUMMARY',
  { reset: 'RESET_FLIGHT_SUMMARY' },
);
export const {
  start: fetchFlightSummaryStart,
  success: fetchFlightSummarySuccess,
  error: fetchFlightSummaryError,
  reset: resetFlightSummary,
} = booking;

const exchange = requestSlice<FlightSummaryResponse, Partial<FlightSummaryResponse>, Failure>(
  'FETCH_FLIGHT_EXCHANGE_SUMMARY',
  { error: reasonOf },
);
export const {
  start: fetchFlightExchangeSummaryStart,
  success: fetchFlightExchangeSummarySuccess,
  error: fetchFlightExchangeSummaryError,
} = exchange;

export const selectFlightError = createAction<unknown>('SELECT_FLIGHT_ERROR');

type State = RequestState<Partial<FlightSummaryResponse>, Failure>;

/** The priced itinerary, whichever request it came from. */
export const flightSummary: Reducer<State> = (state, action) =>
  selectFlightError.match(action)
    ? { data: {}, error: action.payload ? true : null, isFetching: false }
    : exchange.reducer(booking.reducer(state, action), action);

/** A search for another trip, or for other days, begins without the fares and the price of the one before. */
export const forgetChosenTrip = (): AppThunk => (dispatch) => {
  dispatch(resetSelectedOffers());
  dispatch(resetFlightSummary());
};

const succeeded = ({ failure }: Outcome<FlightSummaryResponse>) => ({ success: !failure });

export const fetchFlightSummary =
  (shoppingId: string, selectedFlights: string[]): AppThunk<Promise<{ success: boolean }>> =>
  async (dispatch) => {
    const body: FlightSummaryRequest = { shoppingId, selectedFlights };
    return succeeded(await dispatch(booking.request((api) => api.post(endpoints.FLIGHTS_OFFERS, body))));
  };

/** The price again, after the traveller has chosen how much of it to pay in miles. */
export const fetchFlightSummaryMilesAndCurrency =
  (shoppingId?: string): AppThunk<Promise<{ success: boolean }>> =>
  async (dispatch) => {
    const address = withQuery(endpoints.FLIGHTS_SUMMARY, { shoppingId });
    return succeeded(await dispatch(booking.request((api) => api.get(address))));
  };

export const fetchFlightExchangeSummary =
  (shoppingId: string, selectedFlights: string[]): AppThunk<Promise<{ success: boolean }>> =>
  async (dispatch) => {
    const body: FlightSummaryRequest = { shoppingId, selectedFlights };
    return succeeded(
      await dispatch(exchange.request((api) => api.post(endpoints.FLIGHTS_OFFERS_EXCHANGES, body))),
    );
  };
