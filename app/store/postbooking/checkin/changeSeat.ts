import type { ChangeSeatRequest } from '@/api/types/checkin';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import {
  type CheckinFailed,
  checkinFailed,
  type FailureKeys,
  failureKeys,
  reportCheckinFailure,
} from './checkinFailure';

type Result = { success: true; data: unknown } | CheckinFailed;

const change = requestSlice<unknown, unknown, FailureKeys>('CHANGE_SEAT', { error: failureKeys });

/** Another seat for one passenger who is checked in. */
export const {
  start: changeSeatStart,
  success: changeSeatSuccess,
  error: changeSeatError,
  reducer: changeSeat,
} = change;

export const changeSeatData =
  (pnr: string, body: ChangeSeatRequest, screen: string): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    const path = endpoints.CHANGE_SEAT_MVP3(encodePathPart(pnr));
    const { response, failure } = await dispatch(change.request((api) => api.post(path, body)));
    if (response) return { success: true, data: response.data };
    dispatch(reportCheckinFailure(failure, { endpoint: endpoints.CHANGE_SEAT_MVP3(pnr), screen }));
    return checkinFailed(failure);
  };

export const isFetchingChangeSeat = (state: RootState) => state.changeSeat.isFetching;
export const getChangeSeatData = (state: RootState) => state.changeSeat.data;
export const getChangeSeatError = (state: RootState) => state.changeSeat.error;
