import type {
  AncillariesPurchaseRequest,
  BillingAddressRequest,
  CardPurchaseRequest,
  CardRequest,
  DocumentRequest,
  ExchangePurchaseRequest,
  ExternalPurchaseRequest,
  SeatsPurchaseRequest,
} from '@/api/types/purchase';
import { currencyTypes } from '@/config/currencies';
import { CARDS_METHOD, paymentTypes } from '@/config/payment';
import { round } from '@/helpers/numbers';
import { contactInformationFormatter } from '../passengers/format';
import type { PassengersData } from '../passengersData';
import type { CardFormValues, PayerFormValues, PaymentSelection } from '../payments/slice';

/** By card, as the store keeps them. */
export type CardForms = readonly CardFormValues[];
export type Selections = readonly (PaymentSelection | null | undefined)[];

/** What is about to be paid can't be said without it: better no purchase than half of one. */
function needed<Item>(list: readonly (Item | null | undefined)[], card: number): Item {
  const item = list[card];
  if (!item) throw new Error(`Card ${card + 1} is not complete`);
  return item;
}

/** The card holder's document and the tax payer's number, which is the same one unless another was given. */
export const getCreditCardFormDocuments = ({
  document,
  taxPayer,
}: PayerFormValues): Partial<DocumentRequest>[] => [
  { documentType: document.type?.[0], documentNumber: document.number },
  { documentType: taxPayer.category?.[0], documentNumber: taxPayer.number || document.number },
];

/** The holder's entry is always sent, the tax payer's only when there is something in it. */
export const getDocuments = (documents: Partial<DocumentRequest>[]): DocumentRequest[] =>
  documents
    .map(({ documentType, documentNumber }) => ({
      documentType: documentType ?? '',
      documentNumber: documentNumber ?? '',
    }))
    .filter(({ documentType, documentNumber }, index) => index === 0 || documentType || documentNumber);

function cardRequest({ creditCard }: CardFormValues, selection: PaymentSelection): CardRequest {
  const { months, totalInterest } = selection.installments ?? {};
  return {
    ...creditCard,
    cardCode: creditCard.cardCode[0] ?? '',
    expirationDate: creditCard.expirationDate.replaceAll('/', '-'),
    ...(months && Number(months) > 1 && { installment: { months, interestAmount: totalInterest } }),
    currency: selection.currency,
  };
}

const billingAddress = ({ billingAddress: address }: PayerFormValues): BillingAddressRequest => ({
  ...address,
  province: address.province[0] ?? '',
  country: address.country[0] ?? '',
});

/** Who pays, with what the passenger forms say of them. */
function payer(form: PayerFormValues, { contactInformationFormValues, passengers }: PassengersData) {
  const { phones, emails } = contactInformationFormatter(contactInformationFormValues).contactInformation;
  return {
    billingAddress: { ...billingAddress(form), phone: phones?.[0] },
    documents: getDocuments(getCreditCardFormDocuments(form)),
    email: emails?.[0],
    gender: passengers[0]?.passengerFormValues.gender,
    taxPayerCategory: form.taxPayer.category?.[0] || undefined,
  };
}

/** A booking paid with one card or two. */
export function bookingFormatter(
  cards: CardForms,
  passengersData: PassengersData,
  selections: Selections,
): CardPurchaseRequest {
  const form = needed(cards, CARDS_METHOD.FIRST);
  const creditCards = selections
    .map((_, card) => {
      const selection = needed(selections, card);
      const cardForm = needed(cards, card);
      const { cardIsoCode } = selection;
      return {
        ...cardRequest(cardForm, selection),
        cardIsoCode,
        // A single card pays it all, with what paying in months adds: its form knows the price without that.
        ...(selections.length > 1 && { amount: cardForm.amount }),
      };
    })
    .reverse();
  return {
    paymentType: paymentTypes.CREDIT_CARD,
    creditCards,
    ...payer(form, passengersData),
    document: form.document,
    taxPayer: form.taxPayer,
    amount: needed(selections, CARDS_METHOD.FIRST).amount,
    currency: needed(creditCards, 0).currency,
  };
}

/** A booking to be paid on the provider's page. */
export const bookingFormatterMercadoPago = (
  forms: readonly PayerFormValues[],
  passengersData: PassengersData,
  amount: number,
): ExternalPurchaseRequest => ({
  paymentType: paymentTypes.EXTERNAL,
  ...payer(needed(forms, 0), passengersData),
  amount,
  currency: currencyTypes.ARS,
});

export function exchangesFormatter(cards: CardForms, selections: Selections): ExchangePurchaseRequest {
  const form = needed(cards, CARDS_METHOD.FIRST);
  const selection = needed(selections, CARDS_METHOD.FIRST);
  const { amount, currency } = selection;
  return {
    creditCards: [{ ...cardRequest(form, selection), amount }],
    billingAddress: billingAddress(form),
    documents: getDocuments(getCreditCardFormDocuments(form)),
    amount,
    currency,
  };
}

export const ancillariesFormatter = (
  cards: CardForms,
  selections: Selections,
): AncillariesPurchaseRequest => ({
  paymentType: paymentTypes.CREDIT_CARD,
  ...exchangesFormatter(cards, selections),
});

export function seatsPurchaseFormatter(cards: CardForms, selections: Selections): SeatsPurchaseRequest {
  const form = needed(cards, CARDS_METHOD.FIRST);
  const selection = needed(selections, CARDS_METHOD.FIRST);
  const amount = round(Number(selection.amount), 2).toFixed(2);
  return {
    paymentType: paymentTypes.CREDIT_CARD,
    creditCards: [{ ...cardRequest(form, selection), amount, cardIsoCode: selection.cardIsoCode }],
    billingAddress: billingAddress(form),
    taxPayerCategory: form.taxPayer.category?.[0] || undefined,
    documents: getDocuments(getCreditCardFormDocuments(form)),
    amount,
    currency: selection.currency,
  };
}
