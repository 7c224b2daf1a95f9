import { object, string } from 'yup';
import { translate } from '@/i18n/translate';

export const InitialValues = { email: '', option: '' };

/** All the passes go together. */
export const sendOptions = [{ label: translate('checkin.send-all'), value: 'send_all' }];

export const ValidationSchema = object({
  option: string().required(),
  email: string().trim().required(translate('form.email-required')).email(translate('form.email-pattern')),
});
