import { useFormik } from 'formik';
import { View } from 'react-native';
import { object, string } from 'yup';
import { Button } from '@/components/Button';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { numeric } from '@/components/forms/patterns';
import { Link } from '@/components/Link';
import { openUrl } from '@/components/openUrl';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { Actions, Hint } from './recoverPassword.styles';

interface Values {
  userNumber: string;
}

interface Props {
  initialData: Values;
  onSubmit: (values: Values) => void;
  testID?: string;
}

const schema = object({
  userNumber: string()
    .required(translate('form.loyalty-user-number-required'))
    .matches(numeric, translate('form.loyalty-user-number-pattern')),
});

export function LoyaltyUserNumberForm({ initialData, onSubmit, testID }: Props) {
  const form = useFormik({ initialValues: initialData, validationSchema: schema, onSubmit });
  return (
    <View testID={testID}>
      <Input
        {...formField(form, 'userNumber')}
        label={translate('form.loyalty-user-number')}
        maxLength={10}
        keyboardType="number-pad"
        autoComplete="username"
        textContentType="username"
        testID="loyalty-user-number"
      />
      <Hint>{translate('recover-password.number-information-text')}</Hint>
      <Actions>
        <Link onPress={() => openUrl(webLinks.LOYVEX_RECOVER_MEMBERSHIP_CODE).catch(noop)} testID="link-text">
          {translate('recover-password.email-not-valid')}
        </Link>
        <Button primary text={translate('label.send')} onPress={() => form.submitForm()} testID="submit" />
      </Actions>
    </View>
  );
}
