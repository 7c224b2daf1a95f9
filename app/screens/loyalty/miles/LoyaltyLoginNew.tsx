import { useFormik } from 'formik';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/Button';
import { useFeatures } from '@/components/FeatureFlags';
import { formField } from '@/components/forms/formField';
import { Link } from '@/components/Link';
import { openUrl } from '@/components/openUrl';
import { theme } from '@/components/theme';
import { buildConfig } from '@/config/buildConfig';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import {
  getLoyaltyLoginMilesPasswordOtp,
  getLoyaltyLoginMilesUserNumberOtp,
} from '@/store/postbooking/loyalty/login';
import { PasswordField, UserNumberField } from '../login/MemberFields';
import { ValidationSchema } from '../login/ValidationSchema';
import { Action, LinkRow } from './LoginModal.styles';

export interface MilesCredentials {
  userNumber: string;
  password: string;
}

interface Props {
  initialData: MilesCredentials;
  onSubmit: (values: MilesCredentials) => void;
}

/** The sign-in form of the dialog. It starts with what was typed before an identity check. */
export function LoyaltyLoginNew({ initialData, onSubmit }: Props) {
  const { login_comarch: isComarch } = useFeatures();
  const typedNumber = useSelector(getLoyaltyLoginMilesUserNumberOtp);
  const typedPassword = useSelector(getLoyaltyLoginMilesPasswordOtp);
  const password = useRef<TextInput>(null);
  const form = useFormik<MilesCredentials>({
    initialValues: {
      userNumber: typedNumber || initialData.userNumber,
      password: typedPassword || initialData.password,
    },
    validationSchema: ValidationSchema(isComarch),
    onSubmit,
  });

  const link = (text: string, url: string) => (
    <LinkRow>
      <Link size={theme.sizes.s14} onPress={() => openUrl(url).catch(noop)}>
        {text}
      </Link>
    </LinkRow>
  );

  return (
    <>
      <UserNumberField {...formField(form, 'userNumber')} onSubmitEditing={() => password.current?.focus()} />
      {!isComarch && link(translate('loyvex.link-user'), webLinks.LOYVEX_RECOVER_MEMBERSHIP_CODE)}
      <PasswordField
        ref={password}
        {...formField(form, 'password')}
        onSubmitEditing={() => form.submitForm()}
      />
      {link(
        translate('loyvex.link-password'),
        isComarch ? buildConfig.COMARCH_URL : webLinks.LOYVEX_FORGOTTEN_PASSWORD,
      )}
      <Action>
        <Button
          primary
          text={translate('loyvex.button-login-modal')}
          onPress={() => form.submitForm()}
          testID="loyalty-login-submit"
        />
      </Action>
    </>
  );
}
