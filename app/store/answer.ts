import type { AxiosError, AxiosResponse } from 'axios';
import type { ServerError } from '@/api/types/errors';

/**
 * What a slice keeps of a whole answer. The rest of an HTTP response repeats what was sent: a card's number,
 * a passenger's documents.
 */
export interface Answer<Body> {
  status: number;
  data: Body;
}

export const answerOf = <Body>({ status, data }: AxiosResponse<Body>): Answer<Body> => ({ status, data });

/** Nothing when the request ended without an answer. */
export const answerOfFailure = <Body>({ response }: AxiosError): Answer<Body> | null =>
  response ? answerOf(response as AxiosResponse<Body>) : null;

/** The session was refused, or the question didn't arrive in time. */
const unread = [401, 403, 408];

/**
 * Whether the airline has looked for what it did not give: not without an answer, nor from 429 on, when it is busy or
 * down.
 */
export const hasLooked = (status?: number | null): boolean =>
  Boolean(status && status < 429 && !unread.includes(status));

/** Why a request failed. Never empty: whoever looks only at this must see that there was a failure. */
export type Reason = ServerError & { message?: string };

/** What the airline said or, without an answer, the client: the failure itself holds the whole request. */
export const reasonOf = ({ response, message }: AxiosError): Reason =>
  (response?.data as Reason | undefined) || { message };
