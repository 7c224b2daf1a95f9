import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/Button';
import { useFeatures } from '@/components/FeatureFlags';
import { Link } from '@/components/Link';
import { useHeader } from '@/components/navigation/useHeader';
import { openUrl } from '@/components/openUrl';
import { Screen } from '@/components/Screen';
import { TextBold } from '@/components/TextBold';
import { theme } from '@/components/theme';
import { webLinks } from '@/config/webLinks';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { noop } from '@/helpers/noop';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { getAnalyticsCheckoutFlow } from '@/store/analytics';
import { getAvailableMiles } from '@/store/postbooking/loyalty/login';
import { toggleField } from '@/store/shopping/searchFilters';
import type { AppDispatch, AppThunk } from '@/store/types';
import type { SearchRoutes } from '../routes';
import { BackArea, Buttons, Content, Explanation, Headline, Picture } from './LackOfMilesMessage.styles';
import { MilesNotice } from './MilesNotice';

const trackRejection = (): AppThunk => (_, getState) =>
  trackEventAnalytics(
    NameEvent.CHECKOUT_MILES_REJECT,
    { type: TypeEvent.UI_INTERACTION, flow: FlowEvent.BUY },
    { ...getAnalyticsCheckoutFlow(getState()) },
  );

type Props = NativeStackScreenProps<SearchRoutes, 'LackOfMilesMessage'>;

/** The chosen flights take more miles than the member has. */
export function LackOfMilesMessage({ navigation, route }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const { miles_and_currency: canAddMoney, login_comarch: isComarch } = useFeatures();
  const available = Number(useSelector(getAvailableMiles(isComarch)) ?? 0);
  const miles = numberWithDot(available);
  const missing = numberWithDot(route.params.requiredMinMiles - available);

  useHeader(translate('screenNames.lack-miles'), { blue: true });
  useEffect(() => {
    dispatch(trackRejection());
  }, [dispatch]);

  const searchInMoney = () => {
    dispatch(toggleField('flexDates'));
    dispatch(toggleField('awardBooking'));
    navigation.navigate('SearchFlightsScreen');
  };

  return (
    <Screen bottom color={theme.colors.white}>
      {canAddMoney && <MilesNotice />}
      <ScrollView contentContainerStyle={{ flexGrow: 1 }} testID="lack-of-miles-message-wrapper">
        <Content>
          <Picture />
          <Headline>{translate('milesMessage.title-miles')}</Headline>
          <Explanation>
            {canAddMoney ? (
              translate('milesMessage.more-information-miles')
            ) : (
              <TextBold
                initialText={translate('milesMessage.text-miles-message')(miles, missing)}
                color={theme.colors.doveGray}
                fontSize={14}
              />
            )}
          </Explanation>
        </Content>
      </ScrollView>
      <Buttons>
        <Button
          primary
          text={translate('milesMessage.buy-miles-button')}
          onPress={() => openUrl(webLinks.BUY_MILES_URL).catch(noop)}
          testID="buy-miles-button"
        />
        <Button
          text={translate('milesMessage.buy-flight-button')}
          onPress={searchInMoney}
          testID="buy-flight-button"
        />
        {canAddMoney && (
          <BackArea>
            <Link onPress={navigation.goBack}>{translate('milesMessage.back-button')}</Link>
          </BackArea>
        )}
      </Buttons>
    </Screen>
  );
}
