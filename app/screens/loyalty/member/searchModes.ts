import { flightTypes } from '@/config/flightTypes';
import { getFilters, selectFlightType, setFilters } from '@/store/shopping/searchFilters';
import type { AppThunk } from '@/store/types';

/** The next search is paid with money and looks around the chosen days. A trip with several cities has neither choice. */
export const searchWithMoney = (): AppThunk => (dispatch, getState) => {
  const { flightType, legs } = getFilters(getState());
  const hasChoice = flightType !== flightTypes.MULTIDESTINY;
  dispatch(setFilters(hasChoice ? true : null, hasChoice ? false : null, legs));
};

/** The next search is paid with miles, on the chosen days. */
export const searchWithMiles = (): AppThunk => (dispatch, getState) => {
  // Miles buy no trip with several cities: there the traveller couldn't switch them off again.
  if (getFilters(getState()).flightType === flightTypes.MULTIDESTINY) {
    dispatch(selectFlightType(flightTypes.ROUND_TRIP));
  }
  dispatch(setFilters(false, true, getFilters(getState()).legs));
};
