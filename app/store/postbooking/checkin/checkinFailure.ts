import type { AxiosError } from 'axios';
import type { ServerError } from '@/api/types/errors';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { getAnalyticsCheckinFlow, getAnalyticsData } from '@/store/analytics';
import type { AppThunk } from '@/store/types';
import { CheckInToCounterErrors } from './checkinToCounter';

/** Message keys, or a description in their place. */
export type FailureKeys = string | string[];

/** Stands in a reported address: code and last name together open a booking. */
export const hiddenLastName = '<lastName>';
export const noRoute = 'No hay ruta disponible';

/** What the server says went wrong; nothing when no answer came, or one in another form. */
export function serverWords({ response }: AxiosError): ServerError {
  const body = response?.data;
  return typeof body === 'object' && body ? body : {};
}

export function failureKeys(failure: AxiosError): FailureKeys | null {
  const { errorMessages, description } = serverWords(failure);
  return errorMessages || description || null;
}

/** The answer as it came, else the client's message: the failure itself holds the request with its secrets. */
export const wholeFailure = ({ response, message }: AxiosError): unknown =>
  response ? response.data : message;

const asJson = (value: unknown): string | undefined => JSON.stringify(value);

/** The ways in which a failure is put into the reports. */
export const inWords = {
  whole: (failure: AxiosError) => asJson(wholeFailure(failure)),
  message: (failure: AxiosError) => asJson(serverWords(failure).errorMessage || wholeFailure(failure)),
  messages: (failure: AxiosError) => asJson(serverWords(failure).errorMessages || wholeFailure(failure)),
  /** As the server wrote it, without quotes. */
  plain: (failure: AxiosError) => {
    const { errorMessage, description } = serverWords(failure);
    const text = errorMessage === 'BAD_REQUEST' ? description : errorMessage;
    return text ? String(text) : inWords.whole(failure);
  },
  /** What the client says. */
  client: ({ message }: AxiosError) => asJson(message),
} as const;

interface Report {
  /** The path, without query. */
  endpoint: string;
  /** The screen that asked. */
  screen: string;
  /** The route of the trip, unless the request says otherwise. */
  product?: string;
  words?: (failure: AxiosError) => string | undefined;
  /** For the counter event, where it differs. */
  counterWords?: (failure: AxiosError) => string | undefined;
  /** What decides on the counter event, where it is not the failure's keys. */
  counterKeys?: (failure: AxiosError) => unknown;
  counterLast?: boolean;
  /** Leaves out what is known of the check-in. */
  withoutContext?: boolean;
}

/** Tells analytics of a failed check-in request, and whether it sends the traveller to the counter. */
export const reportCheckinFailure =
  (failure: AxiosError, report: Report): AppThunk =>
  (_, getState) => {
    const { words = inWords.message, counterWords = words, counterKeys = failureKeys } = report;
    const context = report.withoutContext ? undefined : getAnalyticsCheckinFlow(getState());
    const { description, statusCode } = serverWords(failure);
    const shared = {
      [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION,
      [ParamsEvent.FLOW]: FlowEvent.CHECK_IN,
      [ParamsEvent.ERROR_ENDPOINT]: report.endpoint,
      [ParamsEvent.ERROR_DESCRIPTION]: asJson(description),
      [ParamsEvent.ERROR_STATUS]: asJson(statusCode),
    };
    const tellCounter = () => {
      // A list counts as its keys with commas between them: one key is found, several never are.
      if (!CheckInToCounterErrors.has(String(counterKeys(failure)))) return;
      const parameters = { ...shared, [ParamsEvent.ERROR_MESSAGE]: counterWords(failure) };
      trackEventAnalytics(NameEvent.CHECK_IN_TO_COUNTER, parameters, context);
    };

    if (!report.counterLast) tellCounter();
    const parameters = {
      ...shared,
      [ParamsEvent.ERROR_MESSAGE]: words(failure),
      [ParamsEvent.PRODUCT]: report.product ?? getAnalyticsData(getState())?.route,
      [ParamsEvent.SCREEN_STEP]: report.screen,
    };
    trackEventAnalytics(NameEvent.CHECK_IN_LOGIC_ERROR, parameters, context);
    if (report.counterLast) tellCounter();
  };

/** What a screen gets of a failed request. */
export interface CheckinFailed {
  status: 'failed';
  error?: FailureKeys;
  description?: FailureKeys;
}

export function checkinFailed(failure: AxiosError): CheckinFailed {
  const { errorMessage, description } = serverWords(failure);
  const keys = failureKeys(failure) ?? undefined;
  return { status: 'failed', error: errorMessage || keys, description: description || keys };
}
