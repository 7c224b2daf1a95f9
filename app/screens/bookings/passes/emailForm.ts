import { object, string } from 'yup';
import { translate } from '@/i18n/translate';

/** All the passes go together. */
export const sendOptions = [{ label: translate('checkin.send-all'), value: 'send_all' }];

/** The only option is chosen from the start. */
export const InitialValues = { email: '', option: 'send_all' };

export const ValidationSchema = object({
  option: string().required(),
  email: string().trim().required(translate('form.email-required')).email(translate('form.email-pattern')),
});
