import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { getAnalyticsCheckoutFlow } from '@/store/analytics';
import { trackPushMessage } from '@/store/postbooking/deeplink';
import type { AppThunk } from '@/store/types';

/** What a search found is seen. A search that came with a push message is counted for the message too. */
const trackAnswer = (event: string, pushEvent: string) => (): AppThunk => (_, getState) => {
  const state = getState();
  trackEventAnalytics(
    event,
    { [ParamsEvent.TYPE]: TypeEvent.SCREEN_VIEW, [ParamsEvent.FLOW]: FlowEvent.BUY },
    getAnalyticsCheckoutFlow(state),
  );
  trackPushMessage(pushEvent, state);
};

export const trackResults = trackAnswer(NameEvent.FLIGHT_OFFERS, NameEvent.FLIGHT_OFFERS_PUSH);
export const trackCalendar = trackAnswer(NameEvent.FLEX_DATES_CALENDAR, NameEvent.FLEX_DATES_CALENDAR_PUSH);

export const trackSignInDialog = (): AppThunk => (_, getState) => {
  trackEventAnalytics(
    NameEvent.SHOW_LOGIN_SEARCH_WITH_MILES,
    { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: FlowEvent.MILES_EXCHANGE },
    getAnalyticsCheckoutFlow(getState()),
  );
};
