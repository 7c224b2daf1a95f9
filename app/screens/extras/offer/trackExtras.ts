import { NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { noop } from '@/helpers/noop';
import { addAnalyticsCheckoutData, getAnalyticsCheckoutFlow } from '@/store/analytics';
import { trackPushMessage } from '@/store/postbooking/deeplink';
import { storeAncillaryNumber } from '@/store/shopping/ancillaries/storedNumber';
import type { AncillaryNumber } from '@/store/shopping/ancillaries/sums';
import type { AppThunk } from '@/store/types';

/** Bags of one kind were chosen. A purchase that began with a push message is counted for the message too. */
const trackBags =
  (
    event: string,
    pushEvent: string,
    flow: string,
    field: 'additionalLuggage' | 'specialLuggage',
    [origin, destination]: [number, number],
  ): AppThunk =>
  (dispatch, getState) => {
    if (origin === 0 && destination === 0) return;
    const checkout = getAnalyticsCheckoutFlow(getState());
    const record = {
      ...checkout,
      searchFlight: { ...checkout?.searchFlight, [field]: origin + destination, luggage: true },
    };
    dispatch(addAnalyticsCheckoutData(record));
    trackEventAnalytics(
      event,
      {
        [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION,
        [ParamsEvent.FLOW]: flow,
        [ParamsEvent.QUANTITY_ORIGIN]: origin,
        [ParamsEvent.QUANTITY_DESTINATION]: destination,
      },
      record,
    );
    trackPushMessage(pushEvent, getState());
  };

/** Keeps what was chosen for the analytics of the payment, and tells them. */
export const trackExtras =
  (chosen: AncillaryNumber, flow: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await storeAncillaryNumber(chosen).catch(noop);
    const { additionalOrigin, additionalDestination, specialOrigin, specialDestination } = chosen;
    const { ADDITIONAL_LUGGAGE, ADDITIONAL_LUGGAGE_PUSH, SPECIAL_LUGGAGE, SPECIAL_LUGGAGE_PUSH } = NameEvent;
    dispatch(
      trackBags(ADDITIONAL_LUGGAGE, ADDITIONAL_LUGGAGE_PUSH, flow, 'additionalLuggage', [
        additionalOrigin,
        additionalDestination,
      ]),
    );
    dispatch(
      trackBags(SPECIAL_LUGGAGE, SPECIAL_LUGGAGE_PUSH, flow, 'specialLuggage', [
        specialOrigin,
        specialDestination,
      ]),
    );
  };
