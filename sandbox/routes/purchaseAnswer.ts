import type { Booking } from '../../app/api/types/booking';
import type {
  CardPurchaseRequest,
  CardRequest,
  PurchaseFailure,
  PurchasePayment,
  PurchaseResponse,
} from '../../app/api/types/purchase';
import { currencyTypes } from '../../app/config/currencies';
import { paymentTypes } from '../../app/config/payment';
import { serverMessageCodes } from '../../app/config/serverMessageCodes';
import { ok, type SandboxAnswer, type SandboxRequest } from '../http';
import { type Charge, masked } from '../world/cards';
import { signedInMember } from '../world/members';
import { cents } from '../world/money';
import { interestRateOf } from '../world/paymentMethods';

// What every purchase has in common: its answers, and what it takes from a card or an account.

export const failed = (failure: PurchaseFailure, status = 400): SandboxAnswer => ({
  status,
  body: { statusCode: status, ...failure } satisfies PurchaseFailure,
});

export const refused = (errorMessage: string) => failed({ errorMessage });
export const expired = refused('gds.booking.session.expired');
export const wrongAmount = refused('gds.booking.error.incorrectAmount');
export const confirmed = 'gds.booking.info.confirmationsuccess';

export function purchased(booking: Booking, said: Partial<PurchaseResponse> = {}): SandboxAnswer {
  const flights = booking.legs.flatMap(({ segments }) => segments);
  const payments: PurchasePayment[] = said.payments ?? booking.payments;
  const lastPayment = payments.at(-1);
  return ok({
    reservationCode: booking.bookingMetadata.reservationCode,
    lastName: booking.passengersData[0]?.lastName,
    passengersData: booking.passengersData,
    legs: booking.legs,
    passengerSegments: booking.passengerSegments.map((seating, index) => ({
      ...seating,
      segment: { ...flights[index], ...seating.segment },
    })),
    ancillaryInformation: booking.ancillaryInformation,
    totalMiles: payments.find(({ currency }) => currency === currencyTypes.FFCURRENCY)?.price,
    contactInformation: booking.contactInformation,
    revenueData: {
      ...booking.revenueData,
      paymentMethod: lastPayment?.paymentCode,
      installments: lastPayment?.installment?.numberOfInstallments ?? 1,
    },
    ...said,
    payments,
    bookingMetadata: { ...booking.bookingMetadata, ...said.bookingMetadata },
  } satisfies PurchaseResponse);
}

/** What a bank refuses is said in a failure, or in a good answer with or without a booking. */
export function refusal(
  { remarks, failure }: Extract<Charge, { isPaid: false }>,
  held?: Booking,
): SandboxAnswer {
  if (failure) return failed({ ...failure, reservationCode: held?.bookingMetadata.reservationCode });
  const { authorization, warnMessages } = remarks ?? {};
  return held
    ? purchased(held, { authorization, bookingMetadata: { warnMessages, infoMessages: [confirmed] } })
    : ok({ authorization } satisfies PurchaseResponse);
}

function paidWith(card: CardRequest, whole: number): PurchasePayment {
  const price = Number(card.amount ?? whole);
  const numberOfInstallments = Number(card.installment?.months ?? 1);
  return {
    paymentType: paymentTypes.CREDIT_CARD,
    paymentCode: card.cardCode,
    cardMask: masked(card.number),
    price,
    currency: currencyTypes.ARS,
    authorizationCode: card.number.slice(-6),
    installment: {
      numberOfInstallments,
      interestRate: interestRateOf(card),
      installmentAmount: cents(price / numberOfInstallments),
    },
  };
}

/** The second card is sent first; the booking lists them as they were given. */
export const cardPayments = (cards: CardRequest[], whole: number): PurchasePayment[] =>
  cards.map((card) => paidWith(card, whole)).reverse();

/** Takes the miles from the account of the member who is signed in; nothing when there are too few. */
export function payMiles(request: SandboxRequest, miles: number): PurchasePayment[] | undefined {
  const member = signedInMember(request);
  if (member && member.points < miles) return undefined;
  if (member) member.points -= miles;
  const currency = currencyTypes.FFCURRENCY;
  return [{ paymentType: paymentTypes.AWARD, paymentCode: 'FF', price: miles, currency }];
}

/** What the back office finds wrong with who pays. */
export function wrongPayer({
  documents,
  billingAddress,
}: Pick<CardPurchaseRequest, 'documents' | 'billingAddress'>): Record<string, string[]> | undefined {
  if (documents.some(({ documentNumber }) => documentNumber === '20000000000')) {
    return { GENERAL_REQUEST: [serverMessageCodes.BOOKING.ERROR.INVALID_TAX_PAYER_NUMBER] };
  }
  return billingAddress.zipCode === '0000'
    ? { 'billingAddress.zipCode': ['form.zip-code-pattern'] }
    : undefined;
}

export const invalid = (validationDetails: Record<string, string[]>) =>
  failed({ errorMessage: 'VALIDATION_ERROR', validationDetails });
