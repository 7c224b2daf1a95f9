import { translate } from '@/i18n/translate';
import { type Form, formField, type Name } from './formField';
import { dateMask } from './mask';

/** What an `Input` for a day needs of its form: the slashes come by themselves. */
export const dayField = <Values>(form: Form<Values>, name: Name<Values>) => ({
  ...formField(form, name),
  placeHolder: translate('form.day-placeholder'),
  mask: dateMask,
});
