import { serverMessageCodes } from '@/config/serverMessageCodes';
import { translate } from '@/i18n/translate';
import type { ValidationErrors } from '@/store/shopping/serverValidationErrors';

/** What the airline found wrong in the whole, not in a field. */
export function checkGeneralRequestValidationError({ GENERAL_REQUEST }: ValidationErrors) {
  const messages = GENERAL_REQUEST ?? [];
  if (messages.length > 1) return messages.join(', ');
  return messages[0] === serverMessageCodes.PASSENGER.ERROR.MEAL_NOT_ALLOWED
    ? translate('errors.error-passenger-meals.description')
    : null;
}
