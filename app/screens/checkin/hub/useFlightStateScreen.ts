import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import {
  type CheckinPassenger,
  getRightPassengerIds,
  getUpdatedPassengers,
} from '@/helpers/checkin/passengers';
import type { LegItinerary, SegmentItinerary } from '@/helpers/checkin/reservation';
import { getSeatsAlreadySelectedFromOtherPassengers } from '@/helpers/checkin/seats';
import { withQuery } from '@/helpers/withQuery';
import { addAnalytic } from '@/store/analytics';
import { isFetchingReservationItinenary } from '@/store/postbooking/checkin/reservationItinerary';
import { getCheckinPassengers } from '@/store/postbooking/checkin/setPassengers';
import { fetchAirports, getAirports, isFetchingAirports } from '@/store/shopping/catalogs/airports';
import { fetchDocuments, isFetchingDocumentTypesRules } from '@/store/shopping/rules/documentTypesRules';
import type { AppDispatch, RootState } from '@/store/types';
import {
  acceptedSeatsSelector,
  passengersProcessedSelector,
  passengersSelector,
  reservationSelector,
} from '../machine/selectors';
import { useCheckInMachineContext, useCheckInValue } from '../machine/service';
import { startOfWalk, withHeldSeats } from '../machine/walk';
import { isDataComplete } from '../trip/dataStatus';
import { getFlightItinerary } from '../trip/flightItinerary';

/** Asks which documents are accepted on the flights of one leg. */
export const getDocumentTypeRulesParams = (segments: readonly SegmentItinerary[] = []): string =>
  withQuery('', {
    route: segments.flatMap(({ enabledSegment }) =>
      enabledSegment ? [`${enabledSegment.origin}-${enabledSegment.destination}`] : [],
    ),
  }).slice(1);

function getRoute(legs: readonly LegItinerary[]): string {
  const [flights = []] = getFlightItinerary(legs);
  const [origin, destination] = [flights[0]?.origin, flights.at(-1)?.destination];
  return [origin, destination, ...(legs.length > 1 ? [origin] : [])].join('-');
}

const none: LegItinerary[] = [];

/** The trip and its passengers, and where their rows lead. Every screen that uses it asks again for what it needs. */
export function useFlightStateScreen() {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { machineService } = useCheckInMachineContext();
  const legs = useCheckInValue(reservationSelector)?.data.object ?? none;
  const chosen = useCheckInValue(passengersSelector);
  const acceptedSeats = useCheckInValue(acceptedSeatsSelector);
  const passengersProcessed = useCheckInValue(passengersProcessedSelector);
  const reloaded = useSelector(getCheckinPassengers);
  const flightItinerary = useMemo(() => getFlightItinerary(legs), [legs]);
  const passengers = useMemo(() => {
    const shown: CheckinPassenger[] = reloaded
      ? getUpdatedPassengers(reloaded, chosen ?? [])
      : (chosen ?? []);
    return withHeldSeats(shown, acceptedSeats ?? {});
  }, [reloaded, chosen, acceptedSeats]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, of the trip as it is when the screen opens
  useEffect(() => {
    dispatch(fetchDocuments(getDocumentTypeRulesParams(legs[0]?.passengerDataItineraries)));
    // A request empties the catalog for the whole app until its answer comes.
    const state = getState();
    if (getAirports(state).length === 0 && !isFetchingAirports(state)) dispatch(fetchAirports('AR'));
    if (passengers.length > 0) {
      dispatch(addAnalytic({ route: getRoute(legs), passengerCheckIn: passengers.length }));
    }
  }, []);

  return {
    flightItinerary,
    isFetching: useSelector(isFetchingDocumentTypesRules),
    isFetchingReservation: useSelector(isFetchingReservationItinenary),
    passengers,
    canGoNext: passengers.length > 0 && passengers.every(isDataComplete),
    handleContinueButtonPress: () =>
      machineService.send({ type: 'GO_TO_SEAT_SELECTION', flights: startOfWalk(legs) }),
    handleNext: () =>
      machineService.send({
        type: 'GO_TO_CONFIRM_SELECTION',
        previusState: { state: 'flightState' },
        passengers: getRightPassengerIds(legs, chosen ?? []).map((leg) =>
          leg.map((flight) => withHeldSeats(flight, acceptedSeats ?? {})),
        ),
      }),
    redirectToForm: (passenger: CheckinPassenger) =>
      machineService.send({ type: 'GO_TO_PASSENGER_FORM', passenger }),
    redirectToSelectSeats: (passenger: CheckinPassenger) =>
      machineService.send({
        type: 'GO_TO_SEAT_SELECTION',
        passenger,
        editSeat: true,
        seatsSelectedByOtherPassengers: getSeatsAlreadySelectedFromOtherPassengers(
          { passengerId: passenger.passengerId, seat: passenger.seat },
          passengersProcessed ?? [],
        ),
        passengers,
      }),
  };
}
