import type { FormikProps } from 'formik';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { translate } from '@/i18n/translate';
import type { DestinationValues, ResidenceValues } from './pieces';

interface Props {
  form: Pick<
    FormikProps<Omit<ResidenceValues | DestinationValues, 'addressType'>>,
    'values' | 'touched' | 'errors' | 'handleChange' | 'handleBlur'
  >;
  /** An empty city is only told of when the address is sent. */
  isCityPatient?: boolean;
}

export function AddressFields({ form, isCityPatient = false }: Props) {
  const field = (name: 'state' | 'city' | 'zipCode' | 'streetAddress') => ({
    ...formField(form, name),
    autoCapitalize: 'words' as const,
    autoCorrect: false,
    testID: name,
  });
  const city = field('city');
  return (
    <>
      <Input {...field('state')} label={translate('form.state')} />
      <Input {...city} onBlur={isCityPatient ? undefined : city.onBlur} label={translate('form.city')} />
      <Input {...field('zipCode')} label={translate('form.zip-code')} autoComplete="postal-code" />
      <Input {...field('streetAddress')} label={translate('form.address')} autoComplete="street-address" />
    </>
  );
}
