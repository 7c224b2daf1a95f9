import { SessionExpiredError } from '@/components/errors/sessionExpired';
import { getWarningMessagesByPriority } from '@/helpers/lists';
import { translate, translateCode } from '@/i18n/translate';
import {
  getPurchaseGenerationWarning,
  getPurchaseMercadoPagoStatus,
  getPurchaseStatus,
  mapBookingPurchaseData,
  type PurchaseStatus,
} from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { bookingErrorMessages, IngenicoErrors, priorityWarnings, purchaseErrorText } from '../purchaseErrors';
import { invalidPayerText } from '../step/purchaseEnd';

/** Where the traveller goes once a trip is booked that the provider is to be paid for, or is not. */
export type ProviderPurchaseEnd =
  { to: 'instructions' | 'sessionExpired' | 'refused' } | { to: 'form'; message: string };

const formWith = (message: string): ProviderPurchaseEnd => ({ to: 'form', message });

const isKnown = (names: string[], code: string) => names.some((name) => code === `gds.booking.error.${name}`);
const preferenceCreation = 'gds.booking.error.mercado-pago.preference-creation';

function afterRefusal(reply: PurchaseStatus): ProviderPurchaseEnd {
  const { errorMessage = '', descriptionMessage } = reply;
  if (isKnown(['wrongAmount', 'incorrectAmount', 'awardAccount'], errorMessage)) {
    return formWith(purchaseErrorText(errorMessage));
  }
  const unstarted = [
    'invalidRequest',
    'disallowedOption',
    'thereIsNotItinerary',
    'flowNotInitialized',
    'payment-failure',
  ];
  if (isKnown(unstarted, errorMessage)) return formWith(translate('errorMessages.preference-creation-error'));
  if (errorMessage === 'BAD_REQUEST') {
    const isWrongAmount = descriptionMessage === IngenicoErrors.wrongAmount;
    return formWith(
      isWrongAmount ? translate('errors.wrong-total-amount') : purchaseErrorText(descriptionMessage),
    );
  }
  if (errorMessage === 'VALIDATION_ERROR') return formWith(invalidPayerText(reply));
  return { to: errorMessage === SessionExpiredError.BOOKING ? 'sessionExpired' : 'refused' };
}

/** Reads the outcome of the last purchase in the store. Nothing is paid yet: it can always be sent again. */
export function getProviderPurchaseEnd(state: RootState): ProviderPurchaseEnd {
  const reply = getPurchaseStatus(state);
  if (reply?.status === 400) return afterRefusal(reply);
  if (reply?.status === 200) {
    const warning = getWarningMessagesByPriority(getPurchaseGenerationWarning(state), priorityWarnings);
    if (warning) return formWith(translateCode(warning));
    const { authorization } = mapBookingPurchaseData(state);
    if (authorization?.messageCode === 'FAILURE') return formWith(purchaseErrorText(authorization.details));
    if (getPurchaseMercadoPagoStatus(state) === 'CONFIRMED') return { to: 'instructions' };
  }
  const hasNoPage = reply?.status === 500 && reply.descriptionMessage === preferenceCreation;
  return formWith(
    hasNoPage ? (bookingErrorMessages[preferenceCreation] ?? '') : translate('errorMessages.payment-error'),
  );
}
