import { createSelector, freeze } from '@reduxjs/toolkit';
import type { ServerError } from '@/api/types/errors';
import type { SeatsMapPurchase } from '@/api/types/seats';
import { endpoints } from '@/config/endpoints';
import { clientFirst, failedBody, requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import { generateGrid } from './grid';
import { generateSeatsSelection } from './selection';
import { openSession } from './session';

const maps = requestSlice<SeatsMapPurchase, SeatsMapPurchase, ServerError>('GET_FLIGHT_SEATS_PURCHASE', {
  // Thousands of seats: once frozen, development need not look after each action whether one has changed.
  data: ({ data }) => freeze(data, true),
  error: failedBody,
});

export const {
  start: getFlightSeatsPurchaseStart,
  success: getFlightSeatsPurchaseSuccess,
  error: getFlightSeatsPurchaseError,
  reducer: seatsMapPurchase,
} = maps;

/** Opens a session for the booking, in which every later request takes part, and reads its seats on sale. */
export const getFlightSeatsPurchase =
  (reservationCode: string, lastName: string, token: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { response } = await dispatch(
      maps.request(async (api, question) => {
        const isWanted = () => getState().seatsMapPurchase.question === question;
        await openSession(api, { reservationCode, lastName, token, isWanted });
        const answer = await api.get<SeatsMapPurchase>(endpoints.SEATS_PURCHASE_SEATSMAP);
        // A map that lacks a part can't be chosen from: nobody may see it.
        generateGrid(answer.data.legSeatMaps);
        return answer;
      }, clientFirst),
    );
    if (!response || getState().seatsMapPurchase.data !== response.data) return;
    dispatch(generateSeatsSelection(response.data.legSeatMaps));
  };

export const isFetchingSeatsMapPurchase = (state: RootState) => state.seatsMapPurchase.isFetching;
export const getSeatsMapPurchase = (state: RootState) => state.seatsMapPurchase.data;
export const getSeatsMapPurchaseError = (state: RootState) => state.seatsMapPurchase.error;

/** The flights of the map, by leg. */
export const getSegmentDetails = createSelector(getSeatsMapPurchase, (map) =>
  Array.isArray(map?.legSeatMaps)
    ? map.legSeatMaps.map(({ segmentSeatmaps }) => ({
        segmentSeatmaps: segmentSeatmaps?.map(
          ({
            segment,
            passengerSeatMaps,
            reservations,
            selectable,
            emdissued,
            hasFreeSeats,
            priceRanges,
          }) => ({
            segment,
            passengerSeatMaps,
            reservations,
            selectable,
            emdissued,
            hasFreeSeats,
            priceRanges,
          }),
        ),
      }))
    : null,
);
