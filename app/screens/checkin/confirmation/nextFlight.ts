import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { type CheckInMachineContext, legsOf } from '../machine/context';
import { flightAt, getPassengersOfFlight, incrementToNextFlight } from '../machine/walk';

/** The travellers as the next flight of the trip knows them; nobody after the last one. */
export function getNextPassengers(context: CheckInMachineContext): CheckinPassenger[] {
  const legs = legsOf(context);
  const next = incrementToNextFlight(legs, context.flights);
  if (next.checkinCompleted) return [];
  return getPassengersOfFlight(flightAt(legs, next), context.selectedPassengers, context.acceptedSeats);
}
