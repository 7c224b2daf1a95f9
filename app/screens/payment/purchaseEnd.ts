import type { PurchaseResponse } from '@/api/types/purchase';
import { SessionExpiredError } from '@/components/errors/sessionExpired';
import { serverMessageCodes } from '@/config/serverMessageCodes';
import { getWarningMessagesByPriority } from '@/helpers/lists';
import { translate, translateCode } from '@/i18n/translate';
import type { PurchaseStatus } from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { IngenicoErrors, isForForm, priorityWarnings, purchaseErrorText } from './purchaseErrors';

/** How a purchase has ended, and with that where the traveller goes. */
export type PurchaseEnd =
  | { to: 'confirmation' }
  /** Booked, and still to be paid at the provider. */
  | { to: 'instructions' }
  | {
      to: 'form';
      message: string;
      /** There is a booking already, and paying again would buy a second one. */
      isReserved?: boolean;
      /** The phone was offline: nobody has seen what was typed. */
      isUnsent?: boolean;
    }
  | { to: 'sessionExpired' }
  | { to: 'refused' }
  /** Paid, and not issued: only seats know of it. */
  | { to: 'notIssued' }
  /** The booking may be made and paid. */
  | { to: 'unknown' };

/** How one kind of purchase reads what the airline says. Nothing where that says nothing of it. */
export interface Product {
  good: (answer: PurchaseResponse, state: RootState) => PurchaseEnd | undefined;
  refused: (reply: PurchaseStatus) => PurchaseEnd;
  /** A server that has failed may tell what became of the purchase. */
  failed?: (reply: PurchaseStatus) => PurchaseEnd | undefined;
}

/** Sends what a form holds. */
export type Pay<Values> = (values: Values) => Promise<PurchaseEnd | undefined>;

export async function wasUnsent(paying: ReturnType<Pay<never>>): Promise<boolean> {
  const end = await paying;
  return end?.to === 'form' && Boolean(end.isUnsent);
}

export const formWith = (message: string): PurchaseEnd => ({ to: 'form', message });

/** What a good answer has against the purchase: a warning, or the bank's refusal. */
export function objection({ bookingMetadata, authorization }: PurchaseResponse): PurchaseEnd | undefined {
  const warning = getWarningMessagesByPriority(bookingMetadata?.warnMessages, priorityWarnings);
  if (warning) {
    // Only the tickets are missing: no card is asked for again.
    const isReserved = warning === 'gds.booking.warn.unticketedWarning';
    return { to: 'form', message: translateCode(warning), isReserved };
  }
  return authorization?.messageCode === 'FAILURE'
    ? formWith(purchaseErrorText(authorization.details))
    : undefined;
}

/** No more than the last four digits, whatever the answer holds. */
const masked = (cardNumber: string) => cardNumber.replace(/\d(?=(?:\D*\d){4})/g, 'X');

function badRequest({ descriptionMessage, cardNumber }: PurchaseStatus, namesCard: boolean): string {
  if (namesCard) {
    if (descriptionMessage === IngenicoErrors.invalidCards) return translate('errors.error-card-debt');
    if (descriptionMessage === IngenicoErrors.errorCardDebt && cardNumber) {
      return translate('errors.error-invalid-card')(masked(String(cardNumber)));
    }
    if (descriptionMessage === IngenicoErrors.wrongAmount) return translate('errors.wrong-total-amount');
  }
  return purchaseErrorText(descriptionMessage);
}

const invalidPayerText = ({ validationDetails }: PurchaseStatus): string =>
  validationDetails?.GENERAL_REQUEST?.[0] === serverMessageCodes.BOOKING.ERROR.INVALID_TAX_PAYER_NUMBER
    ? translate('errors.error-tax-payer-number.description')
    : translate('errorMessages.form-payment-validation');

/** What a refusal means, whatever is bought. `namesCard`: the text may say which card it was. */
export function afterRefusal(reply: PurchaseStatus, namesCard = true): PurchaseEnd {
  const { errorMessage = '' } = reply;
  if (isForForm(errorMessage)) return formWith(purchaseErrorText(errorMessage));
  if (errorMessage === 'BAD_REQUEST') return formWith(badRequest(reply, namesCard));
  if (errorMessage === 'VALIDATION_ERROR') return formWith(invalidPayerText(reply));
  return { to: errorMessage === SessionExpiredError.BOOKING ? 'sessionExpired' : 'refused' };
}
