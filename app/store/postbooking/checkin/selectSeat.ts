import type { SelectSeatRequest } from '@/api/types/checkin';
import type { ServerError } from '@/api/types/errors';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { type Answer, answerOfFailure } from '@/store/answer';
import { requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';

type Result = { success: true; data: unknown } | { success: false; data?: Answer<ServerError> };

const choice = requestSlice<unknown, unknown, Answer<ServerError>>('SELECT_SEAT', {
  error: answerOfFailure<ServerError>,
  keepOtherOutcome: true,
});

/** The seat that was chosen last, for one passenger on one flight. */
export const {
  start: selectSeatStart,
  success: selectSeatSuccess,
  error: selectSeatError,
  reducer: selectSeat,
} = choice;

export const selectSeatData =
  (pnr: string, body: SelectSeatRequest): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    const path = endpoints.SELECT_SEATS_MVP3(encodePathPart(pnr));
    const { response, failure } = await dispatch(choice.request((api) => api.post(path, { ...body })));
    if (response) return { success: true, data: response.data };
    return { success: false, data: answerOfFailure<ServerError>(failure) ?? undefined };
  };

export const isFetchingSelectSeat = (state: RootState) => state.selectSeat.isFetching;
export const getSelectSeatData = (state: RootState) => state.selectSeat.data;
export const getSelectSeatError = (state: RootState) => state.selectSeat.error;
