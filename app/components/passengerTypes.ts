import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';

export const passengerTypeTitles: Readonly<Record<string, string>> = {
  ADT: 'Adulto',
  CHD: 'Niño',
  INF: 'Bebe',
};

export const isAnAdult = (type?: string): boolean => type === 'ADT';
export const isAChild = (type?: string): boolean => type === 'CHD';
export const isABaby = (type?: string): boolean => type === 'INF';

/** Whoever is neither an adult nor a child is shown as a baby. */
function ofType<Value>(type: string | undefined, adult: Value, child: Value, baby: Value): Value {
  if (isAnAdult(type)) return adult;
  return isAChild(type) ? child : baby;
}

export const getIconNameByPassengerType = (type?: string): string =>
  ofType<string>(type, IconNames.Male, IconNames.Child, IconNames.BabyBuggy);

export const getLabelByPassengerType = (type: string | undefined, plural: boolean): string =>
  translate(ofType(type, 'general.adults', 'general.children', 'general.infants'))({ plural });

export const getDescriptionByPassengerType = (type?: string): string =>
  translate(
    ofType(type, 'general.adults-description', 'general.children-description', 'general.infants-description'),
  );
