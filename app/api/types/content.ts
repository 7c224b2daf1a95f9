/** The terms of a service, as the airline's editors publish them. The answer is a list of one. */
export interface TermsConditions {
  id?: string;
  title?: string;
  /** In their own HTML. */
  termsConditionsText: string;
  termsConditionsUrl: string;
}
