import { createSelector } from '@reduxjs/toolkit';
import type { PassengerSegment } from '@/api/types/booking';
import type { PurchaseFailure, PurchasePayment, PurchaseResponse } from '@/api/types/purchase';
import { currencyTypes } from '@/config/currencies';
import { paymentTypes } from '@/config/payment';
import { fullName } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { getAFOPNameByCode } from '@/store/postbooking/booking/options';
import type { RootState } from '@/store/types';
import { getPaymentMethods } from '../catalogs/paymentMethods';

/** `status` is that of the answer, or the one that a failure names itself. */
export interface PurchaseStatus extends PurchaseResponse, PurchaseFailure {
  status?: number;
  descriptionMessage?: string;
}

const noDetails: Record<string, string[]> = {};
const noSegments: PassengerSegment[] = [];
const noPayments: PurchasePayment[] = [];
const noMails: string[] = [];

const unlessEmpty = (messages?: string[]) => (messages?.length ? messages : undefined);

export const isFetchingPurchaseGeneration = (state: RootState) => state.purchaseGeneration.isFetching;
export const getPurchaseGenerationData = (state: RootState) => state.purchaseGeneration.data;
export const getPurchaseGenerationError = (state: RootState) => state.purchaseGeneration.error;
export const getReservedCode = (state: RootState) => state.purchaseGeneration.reservationCode;
export const getPurchaseData = (state: RootState) => getPurchaseGenerationData(state)?.data || null;

/** How the purchase ended, with everything that was answered; nothing while there is no answer. */
export const getPurchaseStatus = createSelector(
  getPurchaseGenerationData,
  getPurchaseGenerationError,
  (answer, failure): PurchaseStatus | null => {
    if (answer) return { status: answer.status, ...answer.data };
    if (!failure?.data) return null;
    const { statusCode, errorMessage, validationDetails, description, reservationCode } = failure.data;
    // Who gives the airline's reason speaks for it, also without repeating the status. A gateway gives none.
    const status = statusCode ?? (errorMessage || description ? failure.status : undefined);
    if (!description) return { status, errorMessage, validationDetails };
    const descriptionMessage = Array.isArray(description) ? description[0] : description;
    return { status, errorMessage, validationDetails, descriptionMessage, reservationCode, ...failure.data };
  },
);

export const getBookingValidationDetails = (state: RootState) =>
  getPurchaseGenerationError(state)?.data?.validationDetails ?? noDetails;

export const mapBookingPurchaseData = createSelector(getPurchaseData, (purchase) => ({
  authorization: purchase?.authorization,
  reservationCode: purchase?.reservationCode,
  lastName: purchase?.lastName,
}));

export const getPurchaseBookingMetadata = (state: RootState) =>
  getPurchaseData(state)?.bookingMetadata ?? null;
export const getPurchaseGenerationWarning = (state: RootState) =>
  unlessEmpty(getPurchaseBookingMetadata(state)?.warnMessages);
export const getPurchaseGenerationWarningSeatsPurchase = (state: RootState) =>
  unlessEmpty(getPurchaseData(state)?.baseMetadata?.warnMessages);
export const getPurchaseGenerationInfoMessages = (state: RootState) =>
  unlessEmpty(getPurchaseBookingMetadata(state)?.infoMessages);
export const getPurchaseFlightType = (state: RootState) =>
  getPurchaseBookingMetadata(state)?.flightType ?? '';
export const getPurchaseMercadoPagoStatus = (state: RootState) =>
  getPurchaseBookingMetadata(state)?.bookingStatus ?? null;

export const getPurchasePassengersDataList = createSelector(
  (state: RootState) => getPurchaseData(state)?.passengersData,
  (passengers) =>
    passengers?.map(
      ({ passengerIndex, passengerType, firstName, lastName, document, specialPreferences }) => ({
        passengerIndex,
        passengerType,
        name: fullName({ firstName, lastName }),
        document,
        specialPreferences,
      }),
    ),
);
export const getPassengerLastName = (state: RootState) =>
  getPurchaseData(state)?.passengersData?.[0]?.lastName ?? null;
export const getPurchasePassengerAncillaries = (state: RootState) =>
  getPurchaseData(state)?.ancillaryInformation?.ancillaryPassengers;
export const getPurchasePassengerSegments = (state: RootState) =>
  getPurchaseData(state)?.passengerSegments ?? noSegments;

export const getPurchaseLegs = (state: RootState) => getPurchaseData(state)?.legs ?? null;
export const getFirstDepartureDates = (state: RootState) =>
  getPurchaseLegs(state)?.[0]?.segments?.[0]?.departure ?? null;
export const getLastSegmentArrivalDate = (state: RootState) =>
  getPurchaseLegs(state)?.at(-1)?.segments?.at(-1)?.arrival ?? '';

export const getPurchaseTotalMiles = (state: RootState) => getPurchaseData(state)?.totalMiles ?? null;
export const getPurchaseRevenueData = (state: RootState) => getPurchaseData(state)?.revenueData ?? null;
export function getPurchaseMails(state: RootState) {
  const purchase = getPurchaseData(state);
  return purchase ? purchase.contactInformation?.emails : noMails;
}

// The payment is the first one: a purchase with two cards lists both.

export const getPurchaseMultiplePayments = (state: RootState) =>
  getPurchaseData(state)?.payments ?? noPayments;
export const getPurchasePayments = (state: RootState) => getPurchaseMultiplePayments(state)[0];
export const getPurchasePaymentInstallment = (state: RootState) =>
  getPurchasePayments(state)?.installment ?? null;
export const getPurchasePaymentCurrency = (state: RootState) =>
  getPurchasePayments(state)?.currency ?? currencyTypes.ARS;
export const getPurchaseTotal = (state: RootState) => getPurchasePayments(state)?.price ?? null;

export const getPaymentTypeName = createSelector(getPurchasePayments, (payment) => {
  switch (payment?.paymentType) {
    case undefined:
      return '';
    case paymentTypes.ALTERNATIVE_FORM_OF_PAYMENTS:
      return translate('label.cash');
    case paymentTypes.CREDIT_CARD:
      return translate('label.credit-card');
    case paymentTypes.AWARD:
      return translate('label.award');
    default:
      return translate('label.debit-card');
  }
});

export const getPaymentCodeName = createSelector(
  getPurchasePayments,
  getPaymentMethods,
  (payment, methods) => {
    if (!payment) return '';
    const { paymentType, paymentCode } = payment;
    return paymentType === paymentTypes.ALTERNATIVE_FORM_OF_PAYMENTS
      ? getAFOPNameByCode(paymentCode)
      : (methods.find(({ code }) => code === paymentCode)?.name ?? '');
  },
);

// A booking that still has to be paid on MercadoPago's page.

const getExternalInformation = (state: RootState) => getPurchasePayments(state)?.externalInformation;
const instant = (date?: string) => (date ? new Date(date) : null);

export const getMercadoPagoRedirectUrl = (state: RootState) =>
  getExternalInformation(state)?.redirectUrl ?? null;
export const getMercadoPagoCreationDateReserve = createSelector(getExternalInformation, (external) =>
  instant(external?.creationDate),
);
export const getMercadoPagoExpirationDateReserve = createSelector(getExternalInformation, (external) =>
  instant(external?.expirationDate),
);
export const getMercadoPagoEpochExpirationDateReserve = (state: RootState) =>
  getExternalInformation(state)?.epochExpirationDate ?? null;

/** Minutes, with their fraction. */
export const getMercadoPagoTimeToCompleteReserve = createSelector(
  getMercadoPagoCreationDateReserve,
  getMercadoPagoExpirationDateReserve,
  (creation, expiration) =>
    creation && expiration ? (expiration.getTime() - creation.getTime()) / 60_000 : null,
);
