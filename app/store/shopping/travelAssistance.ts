import type {
  TravelAssistancePaymentLink,
  TravelAssistancePaymentRequest,
  TravelAssistanceQuotes,
} from '@/api/types/travelAssistance';
import { endpoints } from '@/config/endpoints';
import { withQuery } from '@/helpers/withQuery';
import { type Reason, reasonOf } from '../answer';
import { clientFirst, requestSlice } from '../requestSlice';
import type { AppThunk, RootState } from '../types';

/** The plans that the partner offers for a booking. */
export const travelAssistanceOffers = requestSlice<TravelAssistanceQuotes, TravelAssistanceQuotes, Reason>(
  'FETCH_TRAVEL_ASSISTANCE_OFFERS',
  { error: reasonOf },
);
export const {
  start: fetchTravelAssistanceOffersStart,
  success: fetchTravelAssistanceOffersSuccess,
  error: fetchTravelAssistanceOffersError,
} = travelAssistanceOffers;

export const fetchTravelAssistanceOffers = (reservationCode: string) =>
  travelAssistanceOffers.request((api) =>
    api.get(withQuery(endpoints.TRAVEL_ASSISTANCE_OFFERS, { reservationCode })),
  );

export const isFetchingTravelAssistanceOffers = (state: RootState) => state.travelAssistanceOffers.isFetching;
export const getTravelAssistanceOffersData = (state: RootState) => state.travelAssistanceOffers.data;
export const getTravelAssistanceOffersError = (state: RootState) => state.travelAssistanceOffers.error;
export const getTravelAssistanceOffersPassengerCount = (state: RootState) =>
  getTravelAssistanceOffersData(state)?.passenger;
export const getTravelAssistanceOffersBeginDate = (state: RootState) =>
  getTravelAssistanceOffersData(state)?.beginDate;
export const getTravelAssistanceOffersEndDate = (state: RootState) =>
  getTravelAssistanceOffersData(state)?.endDate;
export const getTravelAssistanceOffersProducts = (state: RootState) =>
  getTravelAssistanceOffersData(state)?.quotedProducts;

/** The partner's page where the chosen plan is paid. */
export const travelAssistancePaymentLink = requestSlice<
  TravelAssistancePaymentLink,
  TravelAssistancePaymentLink,
  Reason
>('GET_TRAVEL_ASSISTANCE_PAYMENT_LINK', { error: reasonOf });
export const {
  start: getTravelAssistancePaymentLinkStart,
  success: getTravelAssistancePaymentLinkSuccess,
  error: getTravelAssistancePaymentLinkError,
} = travelAssistancePaymentLink;

type PaymentLinkResult =
  { success: true; data: TravelAssistancePaymentLink } | { success: false; data: Reason };

export const getTravelAssistancePaymentLink =
  ({
    reservationCode,
    productCode,
    rateCode,
    beginDate,
    endDate,
    total,
  }: TravelAssistancePaymentRequest): AppThunk<Promise<PaymentLinkResult>> =>
  async (dispatch) => {
    const body = { reservationCode, productCode, rateCode, beginDate, endDate, total };
    const { response, failure } = await dispatch(
      travelAssistancePaymentLink.request(
        (api) => api.post(endpoints.TRAVEL_ASSISTANCE_OFFERS, body),
        clientFirst,
      ),
    );
    return failure ? { success: false, data: reasonOf(failure) } : { success: true, data: response.data };
  };

export const isFetchingTravelAssistancePaymentLink = (state: RootState) =>
  state.travelAssistancePaymentLink.isFetching;
