import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { useHeader } from '@/components/navigation/useHeader';
import {
  removeItinerariesWhenInterlineOrCodeShare,
  removePassengersWhenInterlineOrCodeShare,
} from '@/helpers/checkin/confirmation';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { parseReservationAfterCheckinResponse } from '@/helpers/checkin/reservation';
import { translate } from '@/i18n/translate';
import { FlightSummaryLayout } from '@/screens/checkin/seats/FlightSummaryLayout';
import { getFlightItinerary } from '@/screens/checkin/trip/flightItinerary';
import {
  getReservationAfterCheckinData,
  isFetchingReservationAfterCheckin,
} from '@/store/postbooking/checkin/reservationAfterCheckin';
import type { ChangeSeatRoutes } from './routes';

type Props = NativeStackScreenProps<ChangeSeatRoutes, 'ChangeSeatFlightSummary'>;

/** The flights with everybody's seat, and the way to change each. */
export function ChangeSeatFlightSummary({ navigation, route: { params } }: Props) {
  const { seatChanged = false } = params;
  // While it is read again, and when that fails, the last one stays.
  const latest = useRef(params.response?.data);
  latest.current = useSelector(getReservationAfterCheckinData) ?? latest.current;
  const reservation = latest.current;
  const { pnr = '', lastName = '' } = reservation ?? {};

  // A place without a flight would move the passengers of the next one.
  const legs = reservation?.object.map(({ passengerDataItineraries }) => ({
    passengerDataItineraries: passengerDataItineraries.filter(({ enabledSegment }) => enabledSegment),
  }));
  const allFlights = getFlightItinerary(legs);
  const flights = removeItinerariesWhenInterlineOrCodeShare(allFlights);
  const passengers = removePassengersWhenInterlineOrCodeShare(
    allFlights,
    parseReservationAfterCheckinResponse({ object: legs }) ?? [],
  );

  // Whoever has changed a seat still needs the new boarding passes.
  useHeader(translate('checkin.change-seats-header-title'), {
    blue: true,
    onBack: seatChanged ? null : undefined,
  });

  const finish = () => navigation.navigate('ChangeSeatSuccess', { pnr, lastName });

  const openSeats = (selectedPassenger: CheckinPassenger, leg = 0, segment = 0) => {
    const flightItinerary = flights[leg]?.[segment];
    if (!flightItinerary) return;
    navigation.navigate('SelectSeats', {
      pnr,
      selectedPassenger,
      passengers: passengers[leg]?.[segment] ?? [],
      flightItinerary,
    });
  };

  return (
    <FlightSummaryLayout
      isChangeSeat
      flightItinerary={flights}
      passengers={passengers}
      isFetchingData={useSelector(isFetchingReservationAfterCheckin)}
      flagUpdate={!seatChanged}
      redirectToSelectSeats={openSeats}
      onSubmit={finish}
      goBack={seatChanged ? finish : navigation.goBack}
    />
  );
}
