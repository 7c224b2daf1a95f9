import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { resetSearchFlightsNavigator } from '@/components/navigation/resets';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { addAnalyticsCheckoutData, getAnalyticsCheckoutFlow } from '@/store/analytics';
import { isFetchingDeeplink } from '@/store/postbooking/deeplink';
import { setCheckoutTimer } from '@/store/shopping/timer';
import type { AppDispatch, AppThunk } from '@/store/types';
import { SearchBox } from './SearchBox';

const { colors } = theme;

/** A purchase begins with the search. */
const beginPurchase = (): AppThunk => (dispatch, getState) => {
  dispatch(setCheckoutTimer(Math.floor(Date.now() / 1000)));
  const record = { flow: FlowEvent.BUY, ...getAnalyticsCheckoutFlow(getState()) };
  dispatch(addAnalyticsCheckoutData(record));
  trackEventAnalytics(NameEvent.SEARCH_BOX, { type: TypeEvent.SCREEN_VIEW, flow: FlowEvent.BUY }, record);
};

/** The first screen of the buy tab. */
export function SearchFlightsScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const hasLoader = useFeatures().push_notification_v2;
  const isLoading = useSelector(isFetchingDeeplink) && hasLoader;

  useHeader(translate('label.search-your-flight'), {
    blue: true,
    onBack: () => resetSearchFlightsNavigator(navigation),
  });

  useEffect(() => {
    dispatch(beginPurchase());
  }, [dispatch]);

  return (
    <ScreenWithLoader bottom color={colors.concrete} isLoading={isLoading}>
      <SearchBox
        goToPassengers={() => navigation.navigate('Passengers')}
        goToDates={(leg) => navigation.navigate('Dates', { leg })}
      />
    </ScreenWithLoader>
  );
}
