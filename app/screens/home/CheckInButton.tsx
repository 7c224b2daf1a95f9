import { useNavigation } from '@react-navigation/native';
import { Button } from '@/components/Button';
import { translate } from '@/i18n/translate';
import { TripsFrame, TripsLabel } from './HomeScreen.styles';

/** The way to the traveller's trips. `bookings` is the stored list as text: an empty list counts as one. */
export function CheckInButton({ bookings }: { bookings: string | null }) {
  const navigation = useNavigation();
  return (
    <TripsFrame>
      <TripsLabel>
        {translate(bookings ? 'label.close-to-traveling' : 'label.already-have-scheduled-trip')}
      </TripsLabel>
      <Button
        primary
        text={translate(bookings ? 'label.manage-your-trip-and-improve-your-flight' : 'label.add-and-manage')}
        onPress={() => navigation.navigate('MyBookings')}
      />
    </TripsFrame>
  );
}
