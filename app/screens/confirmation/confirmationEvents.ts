import type { Features } from '@/config/featureFlags';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { getCreditCardInstallments } from '@/helpers/analytics/journeys';
import type { CheckoutAnalyticsFlow } from '@/helpers/analytics/records';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { round } from '@/helpers/numbers';
import { MINUTE, ONE_THOUSAND } from '@/helpers/time';
import { MILES_PAYMENT_OPTIONS } from '@/screens/payment/miles/ExchangeDetail';
import {
  addAnalyticsBookingData,
  addAnalyticsCheckoutData,
  clearAnalyticsBookingFlowData,
  clearAnalyticsCheckoutFlowData,
  getAnalyticsBookingFlow,
  getAnalyticsCheckoutFlow,
} from '@/store/analytics';
import { getBookingData } from '@/store/postbooking/booking/selectors';
import { trackPushMessage } from '@/store/postbooking/deeplink';
import {
  getLoyaltyMemberCode,
  getLoyaltyMemberEmail,
  getLoyaltyMemberTier,
} from '@/store/postbooking/loyalty/member';
import { getStoredAncillaryNumber } from '@/store/shopping/ancillaries/storedNumber';
import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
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

/** Taken when the confirmation opens: it empties some of this itself. */
interface Sale {
  isAtProvider: boolean;
  isInMiles: boolean;
  orderValue: number | null;
}

function saleOf(state: RootState, isMilesExchangeOn: boolean): Sale {
  const isAtProvider = isMercadoPagoPayment(state);
  return {
    isAtProvider,
    isInMiles: isMilesExchangeOn && isFareInMiles(state) && Boolean(getPurchaseTotalMiles(state)),
    orderValue: isAtProvider ? getPurchaseMercadoPagoTotalPrice(state) : getPurchaseTotal(state),
  };
}

/** With what it was paid; the provider keeps that for itself. */
function paymentOf(state: RootState, { isAtProvider, isInMiles }: Sale) {
  const codes = getPurchaseMultiplePayments(state).map(({ paymentCode }) => paymentCode);
  const revenue = getPurchaseRevenueData(state);
  const hasTwoCards = codes.length > 1;
  if (isAtProvider) return { card: null, creditCardFees: null, option: PaymentMethodsEnum.MERCADO_PAGO };
  const single = isInMiles ? codes[1] : revenue?.paymentMethod;
  return {
    card: hasTwoCards && !isInMiles ? codes.join('-') : single,
    creditCardFees: getCreditCardInstallments(revenue, isInMiles || hasTwoCards),
    option: hasTwoCards ? PaymentMethodsEnum.MULTIPLE_PAYMENT : PaymentMethodsEnum.SINGLE_PAYMENT,
  };
}

type Extras = NonNullable<Awaited<ReturnType<typeof getStoredAncillaryNumber>>>;

/** What every event of the purchase tells beside its own parameters. */
function recordsOf(state: RootState, sale: Sale, extras: Extras) {
  const { card, creditCardFees, option } = paymentOf(state, sale);
  const luggage = extras.additionalOrigin + extras.additionalDestination;
  const specialLuggage = extras.specialOrigin + extras.specialDestination;
  const stored = getAnalyticsCheckoutFlow(state);
  const checkout: CheckoutAnalyticsFlow = {
    ...stored,
    searchFlight: {
      ...stored?.searchFlight,
      card,
      country: getPurchaseBookingMetadata(state)?.pcc,
      additionalLuggage: luggage,
      specialLuggage,
      creditCardFees,
    },
  };
  const booking = {
    ...getAnalyticsBookingFlow(state),
    ...checkout,
    processed: {
      aditional_luggage: luggage,
      special_luggage: specialLuggage,
      product: extras.travel,
      order_value: sale.orderValue,
      payment_option: option,
    },
    loyaltyMember: {
      email: getLoyaltyMemberEmail(state),
      membershipCode: getLoyaltyMemberCode(state),
      tier: getLoyaltyMemberTier(state),
    },
    booking: getBookingData(state),
  };
  return { checkout, booking };
}

const type = TypeEvent.SCREEN_VIEW;

/** A purchase may have begun with a push message, and may have been paid in miles. */
function trackCheckout(state: RootState, { isInMiles }: Sale, record: object) {
  const seconds = Math.floor(Date.now() / ONE_THOUSAND) - getCheckoutTimer(state);
  trackEventAnalytics(NameEvent.TIME_CHECKOUT, { minutes: round(seconds / MINUTE) });

  trackPushMessage(NameEvent.CHECKOUT_CONFIRM_PUSH, state, record);
  if (isInMiles) {
    const { MILES, MILES_AND_CURRENCY } = MILES_PAYMENT_OPTIONS;
    const payment_option = getMilesAndCurrencySelectData(state) ? MILES_AND_CURRENCY : MILES;
    const parameters = { type, flow: FlowEvent.MILES_EXCHANGE, payment_option };
    trackEventAnalytics(NameEvent.CHECKOUT_PAYMENT_MILES_EXCHANGE_SUCCESS, parameters, record);
  }
}

interface Confirmation {
  nameEvent: string;
  flow: string;
  features: Pick<Features, 'miles_exchange'>;
}

/** Tells what was bought, and how. Without the count of extras, which the steps before keep, nothing is told. */
export const sendConfirmationEvents =
  ({ nameEvent, flow, features }: Confirmation): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const sale = saleOf(getState(), features.miles_exchange);
    const extras = await getStoredAncillaryNumber().catch(() => null);
    if (!extras) return;
    const state = getState();
    const records = recordsOf(state, sale, extras);
    dispatch(addAnalyticsCheckoutData(records.checkout));
    dispatch(addAnalyticsBookingData(records.booking));

    trackEventAnalytics(nameEvent, { type, flow }, records.booking);
    if (flow === FlowEvent.BOOKING) {
      trackEventAnalytics(NameEvent.CHECKOUT_CONFIRM, { type, flow }, records.booking);
    }
    if (nameEvent === NameEvent.CHECKOUT_CONFIRM) trackCheckout(state, sale, records.booking);

    dispatch(clearAnalyticsCheckoutFlowData());
    dispatch(clearAnalyticsBookingFlowData());
  };
