import type { AncillariesSendResult } from '@/api/types/ancillaries';
import type { PaymentOptionsRequest } from '@/api/types/payment';
import type { RuleRoute } from '@/api/types/rules';
import { channelId } from '@/config/buildConfig';
import { currencyTypes } from '@/config/currencies';
import * as bookings from '@/store/postbooking/booking/selectors';
import {
  getBookingFlightType,
  getBookingPassengersData,
  getBookingReservationCode,
} from '@/store/postbooking/booking/selectors';
import {
  getSummaryMetadataFlightType,
  getSummaryMetadataShoppingId,
} from '@/store/shopping/flightSummary/selectors';
import type { RootState } from '@/store/types';

/** Whose extras they are: those of the purchase in progress, or of the booking that my trips have opened. */
export type ExtrasTrip = (
  | { isCheckout: true; id: { shoppingId: string } }
  | { isCheckout: false; id: BookingId }
) & {
  /** A purchase needs none: the airline's session knows its flights. */
  routes?: RuleRoute[];
  flightType?: string | null;
};

export interface BookingId {
  reservationCode: string;
  /** Of the booking's first passenger. */
  lastName: string;
}

/** As the airline knows the booking in view. */
const getBookingId = (state: RootState): BookingId => ({
  reservationCode: getBookingReservationCode(state) ?? '',
  lastName: getBookingPassengersData(state)[0]?.lastName ?? '',
});

export const getExtrasTrip = (state: RootState, isCheckout: boolean): ExtrasTrip =>
  isCheckout
    ? {
        isCheckout,
        id: { shoppingId: getSummaryMetadataShoppingId(state) ?? '' },
        flightType: getSummaryMetadataFlightType(state),
      }
    : {
        isCheckout,
        id: getBookingId(state),
        routes: bookings.getSummaryMetadataRoutes(state)?.map((route) => {
          const [origin = '', destination = ''] = route.split('-');
          return { origin, destination };
        }),
        flightType: getBookingFlightType(state),
      };

/** What the ways to pay are asked for, once the airline has priced the extras. */
export const getExtrasPaymentRequest = (
  { ancillariesMetadata, total }: AncillariesSendResult['ancillarySummary'],
  flightType?: string | null,
): PaymentOptionsRequest => ({
  segments: ancillariesMetadata?.citySegments,
  channel: { code: channelId.MOBILE_QY },
  paymentData: { currency: ancillariesMetadata?.currency ?? currencyTypes.ARS, amount: total },
  flightType,
});
