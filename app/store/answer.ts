import type { AxiosError, AxiosResponse } from 'axios';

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
