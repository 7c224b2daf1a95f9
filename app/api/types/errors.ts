/** How the airline's API says what went wrong: message keys, and the fields that they are about. */
export interface ServerError {
  statusCode?: number;
  errorMessage?: string;
  errorMessages?: string[];
  description?: string | string[];
  validationDetails?: Record<string, string[]>;
}
