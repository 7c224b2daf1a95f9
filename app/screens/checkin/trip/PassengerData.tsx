import { passengerTypeTitles } from '@/components/passengerTypes';
import { capitalize } from '@/helpers/texts';
import { Names, PassengerName, PassengerType } from './PassengerDetailCheckIn.styles';

interface Props {
  name?: string;
  lastName?: string;
  type: string;
}

export const PassengerData = ({ name, lastName, type }: Props) => (
  <Names>
    <PassengerName testID="name-test">{capitalize(name)}</PassengerName>
    <PassengerName testID="last-name-test">{capitalize(lastName)}</PassengerName>
    <PassengerType testID="type-test">{passengerTypeTitles[type] ?? type}</PassengerType>
  </Names>
);
