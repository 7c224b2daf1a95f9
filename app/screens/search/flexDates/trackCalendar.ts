import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '../../../helpers/analytics/events';
import { trackEventAnalytics } from '../../../helpers/analytics/tracker';
import { getAnalyticsCheckoutFlow } from '../../../store/analytics';
import { getNotificationType, getPushNotificationId } from '../../../store/postbooking/deeplink';
import { pushNotificationTypes } from '../../../store/postbooking/inbox';
import type { AppThunk } from '../../../store/types';

/** The calendar is seen; a search that came with a push message is counted for the message too. */
export const trackCalendar = (): AppThunk => (_, getState) => {
  const state = getState();
  trackEventAnalytics(
    NameEvent.FLEX_DATES_CALENDAR,
    { [ParamsEvent.TYPE]: TypeEvent.SCREEN_VIEW, [ParamsEvent.FLOW]: FlowEvent.BUY },
    getAnalyticsCheckoutFlow(state),
  );
  const id = getPushNotificationId(state);
  if (!id) return;
  const type = getNotificationType(state);
  trackEventAnalytics(NameEvent.FLEX_DATES_CALENDAR_PUSH, {
    [ParamsEvent.PUSH_NOTIFICATION_ID]: type === pushNotificationTypes.SEARCH_FLIGHT ? id : false,
    [ParamsEvent.NOTIFICATION_TYPE]: type,
  });
};
