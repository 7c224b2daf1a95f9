import { type EventParameters, logEvent } from '@/platform/analytics';
import {
  createBookingAnalyticsObject,
  createCheckinAnalyticsObject,
  createCheckoutAnalyticsObject,
  createExchangesAnalyticsObject,
  createNotificationAnalyticsObject,
  createPurchaseSeatsAnalyticsObject,
} from './builders';
import { FlowEvent } from './events';

type Builder = (record?: object | null) => Promise<EventParameters>;

/** The other flows carry nothing but their events' own parameters. */
const builders = new Map<unknown, Builder>([
  [FlowEvent.CHECK_IN, createCheckinAnalyticsObject],
  [FlowEvent.BUY, createCheckoutAnalyticsObject],
  [FlowEvent.BOOKING, createBookingAnalyticsObject],
  [FlowEvent.NOTIFICATION, createNotificationAnalyticsObject],
  [FlowEvent.EXCHANGES, createExchangesAnalyticsObject],
  [FlowEvent.PURCHASE_SEATS, createPurchaseSeatsAnalyticsObject],
]);

/**
 * Reports an event. `flowData` is the record of the flow that `params.flow` names, kept in the store; what is
 * made of it wins over the same names in `params`. Never fails.
 */
export async function trackEventAnalytics(
  name: string,
  params: EventParameters = {},
  flowData?: object | null,
): Promise<void> {
  try {
    const context = await builders.get(params.flow)?.(flowData);
    await logEvent(name, { ...params, ...context });
  } catch {}
}
