import { checkInErrorTexts } from '@/i18n/checkInErrorTexts';
import { translate, translateCode } from '@/i18n/translate';
import type { FailureKeys } from '@/store/postbooking/checkin/checkinFailure';

const invalidField = 'checkin.error.update-security-info-service.validation-field-failed';

/** Whoever has to show papers at the airport must not look for a mistake here. */
const textOf = (key: string) =>
  translateCode(key) ||
  (Object.hasOwn(checkInErrorTexts, key) && checkInErrorTexts[key]) ||
  translate(invalidField);

/** Why the airline did not take the data. */
export const getAlertMessage = (description: FailureKeys): string =>
  Array.isArray(description)
    ? `${translate('label.sorry')} ${description.map(textOf).join(', ')}`
    : textOf(description);
