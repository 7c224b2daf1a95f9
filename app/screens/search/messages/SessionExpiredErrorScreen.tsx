import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import { ErrorMessage } from '@/components/errors/ServerErrorScreen';
import { resetToSearchFlights, resetToSelectDatesExchange } from '@/components/navigation/resets';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { translate } from '@/i18n/translate';

/**
 * The airline no longer holds the chosen fares: the traveller starts again, with the dates of a flight change
 * or with the search. Not in the frame of the other screens: their failures must not cover this one.
 */
export function SessionExpiredErrorScreen({ route }: { route: RouteProp<ParamListBase> }) {
  const navigation = useNavigation();
  const params = route.params as { exchangesFlow?: boolean } | undefined;
  const startAgain = () =>
    params?.exchangesFlow ? resetToSelectDatesExchange(navigation) : resetToSearchFlights(navigation);
  // What lies below needs the session that is over.
  useHardwareBack(startAgain);
  return (
    <ErrorMessage
      title={translate('errors.session-expired.title')}
      subtitle={translate('errors.session-expired.subtitle')}
      description={translate('errors.session-expired.description')}
      buttonText={translate('errors.session-expired.primary-button')}
      onPress={startAgain}
    />
  );
}
