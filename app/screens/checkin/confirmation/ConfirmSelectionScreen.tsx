import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useHeader } from '@/components/navigation/useHeader';
import { getAirportCityName } from '@/helpers/airports';
import {
  removeItinerariesWhenInterlineOrCodeShare,
  removePassengersWhenInterlineOrCodeShare,
} from '@/helpers/checkin/confirmation';
import { translate } from '@/i18n/translate';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { useFlightStateScreen } from '../hub/useFlightStateScreen';
import { passengersProcessedSelector } from '../machine/selectors';
import { useCheckInValue } from '../machine/service';
import { FlightSummaryLayout } from '../seats/FlightSummaryLayout';
import { useConfirmation } from './useConfirmation';

/** The whole trip once more, and the press that checks everyone in. A partner's flights are not ours to show. */
export function ConfirmSelectionScreen() {
  const { flightItinerary, redirectToForm, redirectToSelectSeats } = useFlightStateScreen();
  const airports = useSelector(getAirports);
  const processed = useCheckInValue(passengersProcessedSelector);
  const { isConfirming, onSubmit } = useConfirmation(flightItinerary);
  const flights = useMemo(
    () => removeItinerariesWhenInterlineOrCodeShare(flightItinerary),
    [flightItinerary],
  );
  const passengers = useMemo(
    () => removePassengersWhenInterlineOrCodeShare(flightItinerary, processed ?? []),
    [flightItinerary, processed],
  );

  const destination = flightItinerary[0]?.[0]?.destination ?? '';
  useHeader(`${translate('checkin.your-trip')}${getAirportCityName(destination, airports)}`, {
    blue: true,
    onBack: null,
  });

  return (
    <FlightSummaryLayout
      onSubmit={onSubmit}
      isFetchingData={isConfirming}
      flightItinerary={flights}
      passengers={passengers}
      redirectToForm={redirectToForm}
      redirectToSelectSeats={redirectToSelectSeats}
      allowDisabledButton={false}
    />
  );
}
