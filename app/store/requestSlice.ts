import {
  type Action,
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
  /** The request whose outcome is waited for. */
  question?: number;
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

interface RequestSlice<Answer, Data, Failure> {
  start: ActionCreatorWithoutPayload;
  success: ActionCreatorWithPayload<AxiosResponse<Answer>>;
  error: ActionCreatorWithPayload<AxiosError>;
  reset: ActionCreatorWithoutPayload;
  reducer: Reducer<RequestState<Data, Failure>>;
  /**
   * An action that sends one request and stores its outcome, unless a newer one or a reset has come after it;
   * the caller gets the outcome in any case, and never a rejection. START comes at once, or, where there is
   * something to do before it, after that and with the client at hand.
   */
  request(
    send: (api: AxiosInstance, question: number) => Promise<AxiosResponse<Answer>>,
    beforeStart?: () => void,
  ): AppThunk<Promise<Outcome<Answer>>>;
}

let lastQuestion = 0;
/** Every request of the app has a number of its own: slices share their place in the store. */
export const newQuestion = () => ++lastQuestion;

/** An action with the number of its request. One that is dispatched by hand has none. */
const about = <Dispatched extends Action>(action: Dispatched, question: number) => ({
  ...action,
  meta: { question },
});
export const questionOf = (action: Action): number | undefined =>
  (action as { meta?: { question?: number } }).meta?.question;

/** Something newer has been asked for, or nothing is wanted any more. */
export function isLate({ question }: Pick<RequestState<unknown>, 'question'>, action: Action): boolean {
  const asked = questionOf(action);
  return asked !== undefined && asked !== question;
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
        const data = options.keepDataWhileFetching ? state.data : null;
        return { data, error: null, isFetching: true, question: questionOf(action) };
      }
      if (reset.match(action)) return initial;
      const isSuccess = success.match(action);
      if (!(isSuccess || error.match(action)) || isLate(state, action)) return state;
      const { data, error: lastError } = options.keepOtherOutcome ? state : initial;
      // An outcome that was dispatched by hand does not take the place of the one that is on its way.
      const question = questionOf(action) ? undefined : state.question;
      return {
        data: isSuccess ? keepData(action.payload) : data,
        error: isSuccess ? lastError : keepError(action.payload),
        isFetching: false,
        ...(question && { question }),
      };
    },
    request: (send, beforeStart) => async (dispatch) => {
      const question = newQuestion();
      try {
        if (beforeStart) {
          await getApi();
          beforeStart();
        }
        dispatch(about(start(), question));
        const response = await send(await getApi(), question);
        dispatch(about(success(response), question));
        return { response };
      } catch (failure) {
        dispatch(about(error(failure as AxiosError), question));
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
