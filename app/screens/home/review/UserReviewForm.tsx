import { useFormik } from 'formik';
import type { ComponentProps } from 'react';
import { Button } from '@/components/Button';
import { CheckBox } from '@/components/forms/CheckBox';
import { CheckBoxContainer, CheckboxLink } from '@/components/forms/Form.styles';
import { failuresOf } from '@/components/forms/failuresOf';
import { checkValidationErrorByFieldName } from '@/components/forms/fieldRules';
import { Input } from '@/components/forms/Input';
import { openUrl } from '@/components/openUrl';
import { buildConfig } from '@/config/buildConfig';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { ButtonFrame } from './UserReview.styles';
import { ValidationSchema } from './ValidationSchema';

export interface UserReviewValues {
  /** Absent until a name is typed, or known from the member. */
  firstName?: string;
  lastName?: string;
  email: string;
  comment: string;
  acceptConditions: boolean;
  privacyPolicy: boolean;
}

const texts = 'user-review-form';

interface Props {
  initialData: UserReviewValues;
  onSubmit: (values: UserReviewValues) => void;
}

export function UserReviewForm({ initialData, onSubmit }: Props) {
  const form = useFormik({
    initialValues: initialData,
    validate: (values) => failuresOf(ValidationSchema, values),
    onSubmit,
  });
  const isComplete = Object.values(form.values).every(Boolean);

  const field = (name: 'firstName' | 'lastName' | 'email' | 'comment'): ComponentProps<typeof Input> => ({
    name,
    value: form.values[name] ?? '',
    onChangeText: form.handleChange(name),
    onBlur: form.handleBlur(name),
    error: checkValidationErrorByFieldName(name, form.touched, form.errors),
    testID: `user-review-${name}`,
  });

  const condition = (
    name: 'acceptConditions' | 'privacyPolicy',
    intro: string,
    link: string,
    page: string,
  ) => (
    <CheckBoxContainer>
      <CheckBox
        value={form.values[name]}
        onChecked={() => form.setFieldValue(name, !form.values[name])}
        label={[
          `${intro} `,
          <CheckboxLink key="link" onPress={() => openUrl(page).catch(noop)}>
            {link}
          </CheckboxLink>,
        ]}
        testID={`user-review-${name}`}
      />
    </CheckBoxContainer>
  );

  return (
    <>
      <Input
        {...field('firstName')}
        label={translate(`${texts}.name`)}
        autoComplete="given-name"
        textContentType="givenName"
      />
      <Input
        {...field('lastName')}
        label={translate(`${texts}.lastName`)}
        autoComplete="family-name"
        textContentType="familyName"
      />
      <Input
        {...field('email')}
        label={translate(`${texts}.email`)}
        autoCapitalize="none"
        autoComplete="email"
        keyboardType="email-address"
        textContentType="emailAddress"
      />
      <Input {...field('comment')} label={translate(`${texts}.comment`)} maxLength={500} multiline />
      {condition(
        'acceptConditions',
        translate(`${texts}.accept-conditions[0]`),
        translate(`${texts}.accept-conditions[1]`),
        buildConfig.TERMS_AND_CONDITIONS,
      )}
      {condition(
        'privacyPolicy',
        translate(`${texts}.privacy-policy[0]`),
        translate(`${texts}.privacy-policy[1]`),
        buildConfig.PRIVACY_POLICY,
      )}
      <ButtonFrame>
        <Button
          primary
          disabled={!isComplete}
          text={translate(`${texts}.button-name`)}
          onPress={() => form.submitForm()}
        />
      </ButtonFrame>
    </>
  );
}
