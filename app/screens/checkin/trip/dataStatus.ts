import type { EmergencyContact } from '@/api/types/checkin';
import { hasEmergencyContact } from '@/helpers/checkin/emergencyContact';
import { translate } from '@/i18n/translate';

interface Data {
  passengerType: string;
  completed: boolean;
  emergencyContact?: EmergencyContact[] | null;
  frequentFlyer?: { airline: string; number: string };
}

/** Nothing is missing of what the airline asks for; an infant's contact is its adult's. */
export const isDataComplete = ({ passengerType, completed, emergencyContact }: Data): boolean =>
  completed && (passengerType === 'INF' || hasEmergencyContact(emergencyContact));

/** What the link to the data of a passenger says while something is missing. */
export function getDataStatusText({ completed, emergencyContact, frequentFlyer }: Data): string {
  const isFrequentFlyer = Boolean(frequentFlyer?.airline || frequentFlyer?.number);
  const isToConfirm = completed || (hasEmergencyContact(emergencyContact) && isFrequentFlyer);
  return translate(isToConfirm ? 'checkin.confirm-data' : 'checkin.complete-data');
}
