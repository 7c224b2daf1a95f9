/*
 * Sends the missing data of one passenger and keeps only the status code of the answer in the
 * store. The thunk runs the request through its slice and hands the whole response back on
 * success. On failure it reports to analytics first, then returns the body that the server sent.
 */
import type { AxiosResponse } from 'axios';
import type { UpdateInfoRequest, UpdateInfoResponse } from '@/api/types/checkin';
import type { ServerError } from '@/api/types/errors';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { type Answer, answerOfFailure } from '@/store/answer';
import { clientFirst, requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import { failureKeys, inWords, reportCheckinFailure, wholeFailure } from './checkinFailure';

/**
 * A 204 has no content, and axios then gives an empty string as the body.
 */
type Body = UpdateInfoResponse | '';
/**
 * Each side declares the other's field as undefined, so a caller may read both without narrowing
 * first. When no answer came, neither is set.
 */
type Result = (AxiosResponse<Body> & { error?: undefined }) | { error?: ServerError; status?: undefined };

const update = requestSlice<Body, number, Answer<ServerError>>('SEND_INCOMPLETE_PASSENGER_DATA', {
  data: ({ status }) => status,
  error: answerOfFailure<ServerError>,
});

/** The status of the last answer: 204 when nothing is missing, 200 when a further document is. */
export const {
  start: sendIncompletePassengerDataStart,
  success: sendIncompletePassengerDataSuccess,
  error: sendIncompletePassengerDataError,
  reducer: checkinPassengerData,
} = update;

/** Sends what was missing of one passenger. */
export const sendIncompletePassengerData =
  (pnr: string, body: UpdateInfoRequest, screen: string): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    const path = endpoints.UPDATE_INFO_MVP3(encodePathPart(pnr));
    const { response, failure } = await dispatch(
      update.request((api) => api.post(path, { ...body }), clientFirst),
    );
    // A 200 that asks for a further document ends here too: it is no failure and is not reported.
    if (response) return response;
    // For a bare key serverWords finds no fields and failureKeys gives null, so the body itself is
    // looked up in the counter list.
    dispatch(
      reportCheckinFailure(failure, {
        endpoint: endpoints.UPDATE_INFO_MVP3(pnr),
        screen,
        counterWords: inWords.messages,
        // This service may answer with the bare key.
        counterKeys: (refused) => failureKeys(refused) ?? wholeFailure(refused),
      }),
    );
    // Undefined when no answer came, and a plain string, in spite of the cast, when the body is a
    // bare key.
    return { error: failure.response?.data as ServerError | undefined };
  };

export const isFetchingCheckinPassengerData = (state: RootState) => state.checkinPassengerData.isFetching;
export const getCheckinPassengerData = (state: RootState) => state.checkinPassengerData.data;
export const getCheckinPassengerDataError = (state: RootState) => state.checkinPassengerData.error;
