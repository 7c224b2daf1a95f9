import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { Link } from '@/components/Link';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { openUrl } from '@/components/openUrl';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { buildConfig } from '@/config/buildConfig';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { isFetchingLoyaltyLoginMiles } from '@/store/postbooking/loyalty/login';
import { isFetchingLoyaltyMember } from '@/store/postbooking/loyalty/member';
import type { LoyaltyRoutes } from '../routes';
import { SecurityDialogs } from '../security/SecurityDialogs';
import { LoyaltyLogin } from './LoyaltyLogin';
import { Links, Space } from './LoyaltyLoginScreen.styles';
import { useLoyaltyLogin } from './useLoyaltyLogin';

const size = theme.sizes.s14;

export function LoyaltyLoginScreen({ navigation }: NativeStackScreenProps<LoyaltyRoutes, 'LoyaltyLogin'>) {
  const { login_comarch: isComarch, password_recovery: recoversHere } = useFeatures();
  const dialog = useRef<ConfirmationModalHandle>(null);
  const isFetching = [useSelector(isFetchingLoyaltyMember), useSelector(isFetchingLoyaltyLoginMiles)];
  const { credentials, onFormSubmit, security } = useLoyaltyLogin(() => dialog.current?.showModal());

  const onForgottenUserClicked = () => openUrl(webLinks.LOYVEX_RECOVER_MEMBERSHIP_CODE).catch(noop);
  const onForgottenPasswordClicked = () => {
    if (recoversHere) navigation.navigate('RecoverPasswordNavigator');
    else openUrl(isComarch ? buildConfig.COMARCH_URL : webLinks.LOYVEX_FORGOTTEN_PASSWORD).catch(noop);
  };

  return (
    <ScreenWithLoader color={theme.colors.white} bottom isLoading={isFetching.some(Boolean)}>
      <KeyboardAvoidingViewHOC>
        <Space />
        {credentials && <LoyaltyLogin initialData={credentials} onSubmit={onFormSubmit} />}
        <Links>
          {!isComarch && (
            <Link size={size} onPress={onForgottenUserClicked}>
              {translate('loyvex.link-user')}
            </Link>
          )}
          <Link size={size} onPress={onForgottenPasswordClicked}>
            {translate('loyvex.link-password')}
          </Link>
        </Links>
        <Space />
      </KeyboardAvoidingViewHOC>
      <SecurityDialogs {...security} userNumber={credentials?.userNumber} />
      <ConfirmationModal
        noCancelButton
        message={translate('modal.my-miles.error-message')}
        acceptText={translate('modal.my-miles.accept')}
        onAccept={noop}
        ref={dialog}
      />
    </ScreenWithLoader>
  );
}
