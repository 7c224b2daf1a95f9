import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import type { BookingAnalyticsFlow } from '@/helpers/analytics/records';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { addAnalyticsBookingData } from '@/store/analytics';
import { getBookingData } from '@/store/postbooking/booking/selectors';
import {
  getLoyaltyMemberCode,
  getLoyaltyMemberEmail,
  getLoyaltyMemberTier,
} from '@/store/postbooking/loyalty/member';
import { getStoredAncillaryNumber } from '@/store/shopping/ancillaries/storedNumber';
import type { AppThunk } from '@/store/types';

/** The payment of a booking's extras is seen. Without a record of what was chosen there is nothing to tell. */
export const trackCheckout = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const chosen = await getStoredAncillaryNumber().catch(() => null);
  if (!chosen) return;
  const state = getState();
  const record: BookingAnalyticsFlow = {
    booking: getBookingData(state),
    processed: {
      [ParamsEvent.ADITIONAL_LUGGAGE]: chosen.additionalOrigin + chosen.additionalDestination,
      [ParamsEvent.SPECIAL_LUGGAGE]: chosen.specialOrigin + chosen.specialDestination,
      [ParamsEvent.PRODUCT]: chosen.travel,
    },
    loyaltyMember: {
      email: getLoyaltyMemberEmail(state),
      membershipCode: getLoyaltyMemberCode(state),
      tier: getLoyaltyMemberTier(state),
    },
  };
  trackEventAnalytics(
    NameEvent.CHECKOUT_PAYMENT,
    { [ParamsEvent.TYPE]: TypeEvent.SCREEN_VIEW, [ParamsEvent.FLOW]: FlowEvent.BOOKING },
    record,
  );
  dispatch(addAnalyticsBookingData(record));
};
