import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import type { FlightStatusEnd, FlightStatusLeg } from '@/api/types/flightStatus';
import { AbstractItineraryDetails } from '@/components/AbstractItineraryDetails';
import { DottedLine } from '@/components/DottedLine';
import { theme } from '@/components/theme';
import { type AirportPlace, getAirportByIataCode } from '@/helpers/airports';
import { formatMinutesToHours } from '@/helpers/dates';
import { arrayUnique } from '@/helpers/lists';
import { translate } from '@/i18n/translate';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { FlightStatusHeader } from './FlightStatusHeader';
import { FlightStatusSegment } from './FlightStatusSegment';
import { findStatus } from './flightStatusTypes';
import { Card, Duration, Itinerary, Stop, StopCity, StopCode } from './statusCard.styles';

const StatusStopDetails = ({ airport, origin = false }: { airport: AirportPlace; origin?: boolean }) => (
  <Stop $end={origin}>
    <StopCode>{airport.iataCode}</StopCode>
    <StopCity>{airport.city?.name ?? ''}</StopCity>
  </Stop>
);

/** How the flights that were asked for stand, as one journey. */
export function FlightStatusCard({ data }: { data: readonly FlightStatusLeg[] | null }) {
  const airports = useSelector(getAirports);
  const legs = data ?? [];
  const flights = legs.flatMap(({ flights }) => flights ?? []);
  const [first] = flights;
  const last = flights.at(-1);
  if (!first || !last) return null;

  const placed = (end: FlightStatusEnd) => ({
    ...end,
    airport: getAirportByIataCode(airports, end.airportCode),
  });
  const isSingle = legs.length === 1;
  const airlineCodes = arrayUnique(legs.map(({ airlineCode }) => airlineCode));
  const duration = legs.reduce((sum, { totalDuration }) => sum + (totalDuration ?? 0), 0);

  return (
    <Card>
      <FlightStatusHeader
        icon
        date={first.departureInfo.scheduledDateTime}
        airlineCodes={airlineCodes}
        flightNumber={legs[0]?.flightNumber}
        statusData={isSingle ? findStatus(first.status) : undefined}
      />
      <Itinerary testID="flight-status-initerary-details-wrapper-id">
        <AbstractItineraryDetails
          leftComponent={<StatusStopDetails airport={placed(first.departureInfo).airport} origin />}
          rightComponent={<StatusStopDetails airport={placed(last.arrivalInfo).airport} />}
          stops={legs.length - 1}
          bottomComponent={
            duration > 0 && (
              <Duration>{translate('status.duration')(formatMinutesToHours(duration))}</Duration>
            )
          }
        />
      </Itinerary>
      {legs.map(({ flightNumber, flights }) =>
        flights?.map(({ status, departureInfo, arrivalInfo }) => (
          <Fragment key={`${flightNumber} ${departureInfo.scheduledDateTime}`}>
            <DottedLine color={theme.colors.dustyGray} />
            <FlightStatusSegment
              flightNumber={flightNumber}
              airlineCodes={airlineCodes}
              departure={placed(departureInfo)}
              arrival={placed(arrivalInfo)}
              statusData={isSingle ? undefined : findStatus(status)}
            />
          </Fragment>
        )),
      )}
    </Card>
  );
}
