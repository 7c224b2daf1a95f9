import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import type { CompositeScreenProps } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/Button';
import { useFeatures } from '@/components/FeatureFlags';
import { Icon } from '@/components/Icon';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { openUrl } from '@/components/openUrl';
import { Screen } from '@/components/Screen';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { buildConfig } from '@/config/buildConfig';
import { IconNames } from '@/config/icons';
import { webLinks } from '@/config/webLinks';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import type { TabRoutes } from '@/navigation/routes';
import { copyToClipboard } from '@/platform/clipboard';
import { endMemberSession } from '@/store/postbooking/loyalty/session';
import type { AppDispatch } from '@/store/types';
import type { LoyaltyRoutes } from '../routes';
import { LoyaltyCard } from './LoyaltyCard';
import { Buttons, Content, MembershipCode, NumberRow } from './LoyaltyDetailsScreen.styles';
import { tierOf } from './loyaltyTiers';
import { ACCESS_ACCOUNT_PARAMS, DOWNLOAD_CARD_PARAMS } from './memberLinks';
import { searchWithMiles, searchWithMoney } from './searchModes';
import { useMember } from './useMember';

const logoutModal = 'loyalty.logout.modal';

type Props = CompositeScreenProps<
  NativeStackScreenProps<LoyaltyRoutes, 'LoyaltyDetails'>,
  BottomTabScreenProps<TabRoutes>
>;

export function LoyaltyDetailsScreen({ navigation }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const { login_comarch: isComarch, miles_exchange: hasMilesExchange } = useFeatures();
  const { isLoading, tierCode, userName, miles, expirationDate, membershipCode, shownNumber } = useMember();

  const dialog = useRef<ConfirmationModalHandle>(null);

  useEffect(() => {
    dispatch(searchWithMoney());
  }, [dispatch]);

  if (isLoading) return <ScreenWithLoader color={theme.colors.white} bottom isLoading />;

  const onCopyLoyaltyNumber = () => {
    if (membershipCode) copyToClipboard(String(membershipCode).trim()).catch(noop);
  };

  const onDownloadDigitalCard = () =>
    (isComarch
      ? openUrl(buildConfig.COMARCH_URL)
      : openUrl(webLinks.LOYVEX_DASHBOARD, DOWNLOAD_CARD_PARAMS)
    ).catch(noop);

  const onExchangeMiles = () => {
    dispatch(searchWithMiles());
    navigation.navigate('SearchFlights', { screen: 'SearchFlightsScreen' });
  };

  const onOpenAccount = () => {
    if (isComarch) {
      openUrl(buildConfig.COMARCH_URL).catch(noop);
      return;
    }
    openUrl(webLinks.LOYVEX_LOGIN, ACCESS_ACCOUNT_PARAMS).catch(noop);
    trackEventAnalytics(NameEvent.LOYVEX_ACCOUNT, {
      [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION,
      [ParamsEvent.FLOW]: FlowEvent.LOYVEX,
      [ParamsEvent.CATEGORY]: tierOf(tierCode).name,
    });
  };

  const logOut = () => {
    navigation.goBack();
    dispatch(endMemberSession());
  };

  return (
    <Screen color={theme.colors.concrete} bottom>
      <Content>
        <LoyaltyCard tierCode={tierCode} userName={userName} miles={miles} expirationDate={expirationDate} />
        <NumberRow>
          <MembershipCode>{translate('loyalty.membership-code')(shownNumber ?? '')}</MembershipCode>
          <Icon
            name={IconNames.Copy}
            size={11}
            color={theme.colors.astral}
            left={8}
            onPress={onCopyLoyaltyNumber}
            accessibilityLabel={translate('loyalty.copy-membership-code')}
          />
        </NumberRow>
        <Buttons>
          <Button primary text={translate('loyalty.download-digital-card')} onPress={onDownloadDigitalCard} />
          {hasMilesExchange && (
            <Button primary text={translate('loyalty.exchange-miles')} onPress={onExchangeMiles} />
          )}
          <Button primary={hasMilesExchange} text={translate('loyalty.my-account')} onPress={onOpenAccount} />
          {hasMilesExchange && (
            <Button
              text={translate('loyalty.logout.button')}
              onPress={() => dialog.current?.showModal()}
              testID="loyalty-logout"
            />
          )}
        </Buttons>
      </Content>
      {hasMilesExchange && (
        <ConfirmationModal
          bigCloseButton
          title={translate(`${logoutModal}.title`)}
          message={translate(`${logoutModal}.message`)}
          acceptText={translate(`${logoutModal}.accept`)}
          cancelText={translate(`${logoutModal}.cancel`)}
          onAccept={logOut}
          ref={dialog}
        />
      )}
    </Screen>
  );
}
