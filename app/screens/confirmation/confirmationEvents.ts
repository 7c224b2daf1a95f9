import type { Features } from '@/config/featureFlags';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { getCreditCardInstallments } from '@/helpers/analytics/journeys';
import type { CheckoutAnalyticsFlow } from '@/helpers/analytics/records';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { round } from '@/helpers/numbers';
import { MINUTE, ONE_THOUSAND } from '@/helpers/time';
import { getItem } from '@/platform/storage';
import {
  addAnalyticsBookingData,
  addAnalyticsCheckoutData,
  clearAnalyticsBookingFlowData,
  clearAnalyticsCheckoutFlowData,
  getAnalyticsBookingFlow,
  getAnalyticsCheckoutFlow,
} from '@/store/analytics';
import { getBookingData } from '@/store/postbooking/booking/selectors';
import { getNotificationType, getPushNotificationId } from '@/store/postbooking/deeplink';
import { pushNotificationTypes } from '@/store/postbooking/inbox';
import {
  getLoyaltyMemberCode,
  getLoyaltyMemberEmail,
  getLoyaltyMemberTier,
} from '@/store/postbooking/loyalty/member';
import { getMilesAndCurrencySelectData } from '@/store/shopping/milesAndCurrency';
import { isMercadoPagoPayment } from '@/store/shopping/payments/selectors';
import {
  getPurchaseBookingMetadata,
  getPurchaseMultiplePayments,
  getPurchaseRevenueData,
  getPurchaseTotal,
  getPurchaseTotalMiles,
} from '@/store/shopping/purchaseGeneration/selectors';
import { getPurchaseMercadoPagoTotalPrice } from '@/store/shopping/purchaseMercadoPago';
import { getCheckoutTimer } from '@/store/shopping/timer';
import type { AppThunk, RootState } from '@/store/types';

export const PaymentMethodsEnum = {
  SINGLE_PAYMENT: 'SINGLE_PAYMENT',
  MULTIPLE_PAYMENT: 'MULTIPLE_PAYMENT',
  MERCADO_PAGO: 'MERCADO_PAGO',
} as const;

/** What the steps before have counted: bags each way, and the route as a text. */
interface ExtrasCount {
  additionalOrigin: number;
  additionalDestination: number;
  specialOrigin: number;
  specialDestination: number;
  travel: string;
}

const readExtrasCount = async (): Promise<ExtrasCount | null> => {
  try {
    return JSON.parse((await getItem('@tovi/ancillary-number')) ?? 'null');
  } catch {
    return null;
  }
};

const minutesOfCheckout = (state: RootState) =>
  round((Math.floor(Date.now() / ONE_THOUSAND) - getCheckoutTimer(state)) / MINUTE);

interface Confirmation {
  nameEvent: string;
  flow: string;
  features: Pick<Features, 'miles_exchange'>;
}

/** Tells what was bought, and how. */
export const sendConfirmationEvents =
  ({ nameEvent, flow, features }: Confirmation): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The confirmation empties some of this while the count is being read.
    const opened = getState();
    const isAtProvider = isMercadoPagoPayment(opened);
    const isInMiles =
      features.miles_exchange && opened.searchFilters.awardBooking && Boolean(getPurchaseTotalMiles(opened));
    const orderValue = isAtProvider ? getPurchaseMercadoPagoTotalPrice(opened) : getPurchaseTotal(opened);

    const extras = await readExtrasCount();
    if (!extras) return;
    const state = getState();
    const payments = getPurchaseMultiplePayments(state);
    const revenue = getPurchaseRevenueData(state);
    const hasTwoCards = payments.length > 1;
    const luggage = extras.additionalOrigin + extras.additionalDestination;
    const specialLuggage = extras.specialOrigin + extras.specialDestination;

    const paymentCode = () => {
      if (isInMiles) return payments[1]?.paymentCode;
      return hasTwoCards ? payments.map((payment) => payment.paymentCode).join('-') : revenue?.paymentMethod;
    };
    const paymentOption = () => {
      if (isAtProvider) return PaymentMethodsEnum.MERCADO_PAGO;
      return hasTwoCards ? PaymentMethodsEnum.MULTIPLE_PAYMENT : PaymentMethodsEnum.SINGLE_PAYMENT;
    };

    const checkout = getAnalyticsCheckoutFlow(state);
    const checkoutRecord: CheckoutAnalyticsFlow = {
      ...checkout,
      searchFlight: {
        ...checkout?.searchFlight,
        card: isAtProvider ? null : paymentCode(),
        country: getPurchaseBookingMetadata(state)?.pcc,
        additionalLuggage: luggage,
        specialLuggage,
        creditCardFees: isAtProvider ? null : getCreditCardInstallments(revenue, isInMiles || hasTwoCards),
      },
    };
    const bookingRecord = {
      ...getAnalyticsBookingFlow(state),
      ...checkoutRecord,
      processed: {
        aditional_luggage: luggage,
        special_luggage: specialLuggage,
        product: extras.travel,
        order_value: orderValue,
        payment_option: paymentOption(),
      },
      loyaltyMember: {
        email: getLoyaltyMemberEmail(state),
        membershipCode: getLoyaltyMemberCode(state),
        tier: getLoyaltyMemberTier(state),
      },
      booking: getBookingData(state),
    };
    dispatch(addAnalyticsCheckoutData(checkoutRecord));
    dispatch(addAnalyticsBookingData(bookingRecord));

    const type = TypeEvent.SCREEN_VIEW;
    trackEventAnalytics(nameEvent, { type, flow }, bookingRecord);
    if (flow === FlowEvent.BOOKING) {
      trackEventAnalytics(NameEvent.CHECKOUT_CONFIRM, { type, flow }, bookingRecord);
    }
    if (nameEvent === NameEvent.CHECKOUT_CONFIRM) {
      trackEventAnalytics(NameEvent.TIME_CHECKOUT, { minutes: minutesOfCheckout(state) });
      const messageId = getPushNotificationId(state);
      const messageType = getNotificationType(state);
      if (messageId) {
        trackEventAnalytics(
          NameEvent.CHECKOUT_CONFIRM_PUSH,
          {
            push_notification_id: messageType === pushNotificationTypes.SEARCH_FLIGHT && messageId,
            notification_type: messageType,
          },
          bookingRecord,
        );
      }
      if (isInMiles) {
        trackEventAnalytics(
          NameEvent.CHECKOUT_PAYMENT_MILES_EXCHANGE_SUCCESS,
          {
            type,
            flow: FlowEvent.MILES_EXCHANGE,
            payment_option: getMilesAndCurrencySelectData(state) ? 'MILES_AND_CURRENCY' : 'MILES',
          },
          bookingRecord,
        );
      }
    }
    dispatch(clearAnalyticsCheckoutFlowData());
    dispatch(clearAnalyticsBookingFlowData());
  };
