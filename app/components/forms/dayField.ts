import { translate } from '@/i18n/translate';
import { type Form, formField, type Name } from './formField';
import { applyMask, dateMask } from './mask';

/** What an `Input` for a day needs of its form: the slashes come by themselves. */
export function dayField<Values>(form: Form<Values>, name: Name<Values>) {
  const field = formField(form, name);
  return {
    ...field,
    placeHolder: translate('form.day-placeholder'),
    keyboardType: 'number-pad',
    onChangeText: (text: string) => field.onChangeText(applyMask(text, dateMask)),
  } as const;
}
