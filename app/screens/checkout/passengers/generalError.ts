import { serverMessageCodes } from '@/config/serverMessageCodes';
import { translate } from '@/i18n/translate';
import type { ValidationErrors } from '@/store/shopping/serverValidationErrors';

/** The fields of this step with a message of their own. A telephone's country and a passenger have only a colour. */
const saysSo =
  /^(contactInformation\.(emails|phones\[0\]\.(areaCode|number))$|emergencyContact\.(?!country))/;

/** What the airline found wrong in the whole, or where no field of this step can say it. */
export function checkGeneralRequestValidationError(refused: ValidationErrors) {
  if (Object.keys(refused).every((field) => saysSo.test(field))) return null;
  return refused.GENERAL_REQUEST?.includes(serverMessageCodes.PASSENGER.ERROR.MEAL_NOT_ALLOWED)
    ? translate('errors.error-passenger-meals.description')
    : translate('errors.error-passenger.description');
}
