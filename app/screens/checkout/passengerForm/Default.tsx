import { RadioGroupContainer } from '@/components/forms/Form.styles';
import { Input } from '@/components/forms/Input';
import { dateMask } from '@/components/forms/mask';
import { RadioGroup } from '@/components/forms/RadioGroup';
import { translate } from '@/i18n/translate';
import { formSection } from './formSection';

const genders = [
  { label: 'Femenino', value: 'FEMALE' },
  { label: 'Masculino', value: 'MALE' },
];

export const Default = formSection(
  () => ['firstName', 'lastName', 'birthDate', 'gender'],
  (_, { values, setFieldValue, field }) => (
    <>
      <Input
        {...field('firstName')}
        label={translate('form.first-name')}
        autoComplete="given-name"
        testID="first-name"
      />
      <Input
        {...field('lastName')}
        label={translate('form.last-name')}
        autoComplete="family-name"
        testID="last-name"
      />
      <Input
        {...field('birthDate')}
        label={translate('form.birth-date')}
        mask={dateMask}
        testID="birth-date"
      />
      <RadioGroupContainer>
        <RadioGroup
          options={genders}
          selected={{ value: values.gender }}
          onOptionSelected={({ value }) => setFieldValue('gender', value)}
        />
      </RadioGroupContainer>
    </>
  ),
);
