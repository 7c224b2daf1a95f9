import { serverMessageCodes } from '@/config/serverMessageCodes';
import { translate } from '@/i18n/translate';
import type { ValidationErrors } from '@/store/shopping/serverValidationErrors';

/** What the airline found wrong in the whole, not in a field. */
export function checkGeneralRequestValidationError({ GENERAL_REQUEST }: ValidationErrors) {
  if (!GENERAL_REQUEST) return null;
  return GENERAL_REQUEST.includes(serverMessageCodes.PASSENGER.ERROR.MEAL_NOT_ALLOWED)
    ? translate('errors.error-passenger-meals.description')
    : translate('errors.error-passenger.description');
}
