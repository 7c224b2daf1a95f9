import { Fragment } from 'react';
import type { CheckinFlight } from '@/api/types/checkin';
import { Card, CardBody, CardSeparator } from './Card';

interface Props {
  /** By leg. */
  flightItinerary: readonly (readonly CheckinFlight[])[];
  inboundInfo?: boolean;
}

/** The flights of a trip, a card for each leg. */
export const FlightState = ({ flightItinerary, inboundInfo }: Props) =>
  flightItinerary.map((flights, leg) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a leg is its place in the trip
    <Card key={leg}>
      {flights.map((flight, index) => (
        <Fragment key={`${flight.origin}-${flight.destination}`}>
          <CardSeparator show={index > 0} />
          <CardBody flightItem={flight} itemIndex={leg} inboundInfo={inboundInfo} />
        </Fragment>
      ))}
    </Card>
  ));
