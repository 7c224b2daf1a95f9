import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getServerError } from '@/api/failures';
import type { PaymentSegment } from '@/api/types/payment';
import type { FlightSummaryResponse } from '@/api/types/summary';
import { useFeatures } from '@/components/FeatureFlags';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import type { CheckoutAnalyticsFlow } from '@/helpers/analytics/records';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { addAnalyticsCheckoutData, getAnalyticsCheckoutFlow } from '@/store/analytics';
import { getAirports } from '@/store/shopping/catalogs/airports';
import {
  getBaggageInfo,
  getFlightSummaryData,
  isFareInMiles,
  isFetchingFlightSummary,
} from '@/store/shopping/flightSummary/selectors';
import type { AppDispatch, RootState } from '@/store/types';
import { getBaggageEnabledKeyForModal } from './baggageNotice';
import { getCheckoutAnalytics, getSegments } from './checkoutData';
import { isFetchingCheckoutData, loadCheckout } from './checkoutLoads';

/** Every step of the purchase counts for the money flow and for the one in miles, whatever is paid. */
function trackBoth(name: string, record: CheckoutAnalyticsFlow | null) {
  const type = TypeEvent.UI_INTERACTION;
  trackEventAnalytics(name, { type, flow: FlowEvent.BUY }, record);
  trackEventAnalytics(name, { type, flow: FlowEvent.MILES_EXCHANGE });
}

/** What is worked out once, when the summary is first seen. */
interface Opening {
  segments: PaymentSegment[];
  baggageModalMessage: string;
}

/** The chosen flights, and the way from them to the checkout. */
export function useFlightSummary(showModal: () => void) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { miles_exchange } = useFeatures();
  const [opening, setOpening] = useState<Opening | null>(null);
  const stored = useSelector(getFlightSummaryData);

  const summary = stored?.summaryMetadata ? (stored as FlightSummaryResponse) : null;
  const milesExchange = useSelector(isFareInMiles) && miles_exchange;

  useEffect(() => {
    if (opening || !summary) return;
    const state = getState();
    const noticeKey = getBaggageEnabledKeyForModal(getBaggageInfo(state));
    setOpening({
      segments: getSegments(summary.flightInformation.legs, getAirports(state)),
      baggageModalMessage: noticeKey ? translate(noticeKey) : '',
    });
    const record = getCheckoutAnalytics(getAnalyticsCheckoutFlow(state), summary, milesExchange);
    dispatch(addAnalyticsCheckoutData(record));
    trackBoth(NameEvent.CHECKOUT_SUMMARY, record);
  }, [opening, summary, milesExchange, dispatch, getState]);

  const isLoadingCheckout = useSelector(isFetchingCheckoutData);

  const handleBuy = async () => {
    if (!summary || !opening) return;
    await dispatch(loadCheckout(summary, opening.segments, milesExchange));
    if (navigation.isFocused() && !getServerError(getState())) navigation.navigate('Checkout');
  };
  const onBuyPress = () => {
    trackBoth(NameEvent.BUY_BUTTON, getAnalyticsCheckoutFlow(getState()));
    if (opening?.baggageModalMessage) showModal();
    else handleBuy();
  };

  return {
    summary,
    baggageModalMessage: opening?.baggageModalMessage,
    isLoading: useSelector(isFetchingFlightSummary) || isLoadingCheckout,
    onBuyPress,
    handleBuy,
  };
}
