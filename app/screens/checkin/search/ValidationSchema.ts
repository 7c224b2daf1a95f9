import { object, string } from 'yup';
import { alphabeticWithHyphenAndSpace, pnr } from '@/components/forms/patterns';
import { translate } from '@/i18n/translate';

const length = translate('form.check-in-last-name-length');

/** Only the first message shows. */
export const ValidationSchema = object({
  pnr: string().required(translate('form.pnr-required')).matches(pnr, translate('form.pnr-pattern')),
  lastName: string()
    .required(translate('form.check-in-last-name-required'))
    .matches(alphabeticWithHyphenAndSpace, translate('form.check-in-last-name-pattern'))
    .min(2, length)
    .max(29, length),
});
