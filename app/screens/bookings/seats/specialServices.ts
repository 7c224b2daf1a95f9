import type { BookingPassenger } from '@/api/types/booking';
import { isABaby } from '@/components/passengerTypes';
import { translate } from '@/i18n/translate';

const texts = 'seats-purchase.seat-map.modal';

/** Which seats fit a wheelchair, a baby and a pet: in short, and with the seats of each aircraft. */
export function specialServices(passengers: readonly BookingPassenger[]) {
  const hasInfant = passengers.some(({ passengerType }) => isABaby(passengerType));
  const hasPet = passengers.some(({ specialPreferences }) =>
    specialPreferences?.specialServiceRequests?.some(({ code }) => code === 'PETC'),
  );
  const companions = [
    ...(hasInfant ? (['infant-message'] as const) : []),
    ...(hasPet ? (['pets-message'] as const) : []),
  ];
  const join = (parts: string[]) => [translate(`${texts}.special-services`), ...parts].join('\n\n');
  return {
    summary: join(companions.map((name) => translate(`${texts}.${name}.title`))),
    notice: join(
      companions.map(
        (name) => `${translate(`${texts}.${name}.title`)}${translate(`${texts}.${name}.description`)}`,
      ),
    ),
  };
}
