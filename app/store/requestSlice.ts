import {
  type ActionCreatorWithoutPayload,
  type ActionCreatorWithPayload,
  createAction,
  type Reducer,
} from '@reduxjs/toolkit';
import type { AxiosError, AxiosInstance, AxiosResponse } from 'axios';
import { getApi } from '@/api/client';
import type { ServerError } from '@/api/types/errors';
import type { AppThunk } from './types';

export interface RequestState<Data, Failure = true> {
  data: Data | null;
  error: Failure | null;
  isFetching: boolean;
}

/** Where a slice departs from the usual shape. */
interface Options<Answer, Data, Failure> {
  /** What is kept of an answer; usually its body. */
  data?: (response: AxiosResponse<Answer>) => Data;
  /** What is kept of a failure; usually `true`. */
  error?: (failure: AxiosError) => Failure | null;
  /** The last answer stays while the next one is on its way. */
  keepDataWhileFetching?: boolean;
  /** A success leaves an earlier failure where it is, and a failure an earlier answer. */
  keepOtherOutcome?: boolean;
  /** The type of the action that empties the slice. */
  reset?: string;
}

/** How a request ended, for the action that sent it. */
export type Outcome<Answer> =
  { response: AxiosResponse<Answer>; failure?: undefined } | { response?: undefined; failure: AxiosError };

export interface RequestSlice<Answer, Data, Failure> {
  start: ActionCreatorWithoutPayload;
  success: ActionCreatorWithPayload<AxiosResponse<Answer>>;
  error: ActionCreatorWithPayload<AxiosError>;
  reset: ActionCreatorWithoutPayload;
  reducer: Reducer<RequestState<Data, Failure>>;
  /**
   * An action that sends one request and stores its outcome; it never rejects. START comes at once, or,
   * where there is something to do before it, after that and with the client at hand.
   */
  request(
    send: (api: AxiosInstance) => Promise<AxiosResponse<Answer>>,
    beforeStart?: () => void,
  ): AppThunk<Promise<Outcome<Answer>>>;
}

/** A slice that holds the last answer of one request, with its START, SUCCESS and ERROR actions. */
export function requestSlice<Answer, Data = Answer, Failure = true>(
  name: string,
  options: Options<Answer, Data, Failure> = {},
): RequestSlice<Answer, Data, Failure> {
  const keepData = options.data ?? ((response) => response.data as unknown as Data);
  const keepError = options.error ?? (() => true as Failure);
  const start = createAction(`${name}_START`);
  const success = createAction<AxiosResponse<Answer>>(`${name}_SUCCESS`);
  const error = createAction<AxiosError>(`${name}_ERROR`);
  const reset = createAction(options.reset ?? `RESET_${name}`);
  const initial: RequestState<Data, Failure> = { data: null, error: null, isFetching: false };

  return {
    start,
    success,
    error,
    reset,
    reducer: (state = initial, action) => {
      if (start.match(action)) {
        return { data: options.keepDataWhileFetching ? state.data : null, error: null, isFetching: true };
      }
      const other = options.keepOtherOutcome ? state : initial;
      if (success.match(action)) return { ...other, data: keepData(action.payload), isFetching: false };
      if (error.match(action)) return { ...other, error: keepError(action.payload), isFetching: false };
      return reset.match(action) ? initial : state;
    },
    request: (send, beforeStart) => async (dispatch) => {
      try {
        if (beforeStart) {
          await getApi();
          beforeStart();
        }
        dispatch(start());
        const response = await send(await getApi());
        dispatch(success(response));
        return { response };
      } catch (failure) {
        dispatch(error(failure as AxiosError));
        return { failure: failure as AxiosError };
      }
    },
  };
}

/** Given as `beforeStart`, START only waits for the client. */
export const clientFirst = () => {};

/** What a slice may keep of a failure: the body of the server's answer. */
export const failedBody = (failure: AxiosError) =>
  (failure.response?.data as ServerError | undefined) ?? null;
