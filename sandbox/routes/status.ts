import type {
  FlightScheduleResponse,
  FlightStatusEnd,
  FlightStatusLeg,
} from '../../app/api/types/flightStatus';
import type { FlightSegment } from '../../app/api/types/offers';
import { ok, type Routes } from '../http';
import { today } from '../world/places';
import { daysAfter, findFlight, flightsOn, journeys, luck, segmentOn } from '../world/timetable';

const minutesLate = 40;
const hour = 3_600_000;

/** "20240305" gives "2024-03-05". */
const dayOf = (date: string) => date.replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3');

const later = (time: string, minutes: number) =>
  new Date(Date.parse(`${time}Z`) + minutes * 60_000).toISOString().slice(0, 19);

/** What the clock of Buenos Aires shows. */
const now = () => new Date(Date.now() - 3 * hour).toISOString().slice(0, 19);

/** The last digit of a flight's number says what becomes of it. */
function stateOf({ flightNumber, departure, arrival }: FlightSegment) {
  if (flightNumber.endsWith('8')) return { state: 'cancelled', late: 0 };
  if (flightNumber.endsWith('9')) return { state: 'rescheduled', late: 180 };
  const late = flightNumber.endsWith('7') ? minutesLate : 0;
  if (later(arrival, late) < now()) return { state: 'arrived', late };
  if (later(departure, late) < now()) return { state: 'departed', late };
  return { state: late ? 'delayed' : 'onTime', late };
}

function endOf(airportCode: string, time: string, late: number): FlightStatusEnd {
  const real = later(time, late);
  return {
    airportCode,
    scheduledDateTime: time,
    ...(late > 0 && { estimatedDateTime: real }),
    ...(real < now() && { actualDateTime: real }),
    // Known some hours ahead.
    ...(later(time, -180) < now() && {
      terminal: airportCode === 'EZE' ? 'A' : '1',
      gate: String(1 + Math.floor(luck(airportCode + time) * 20)),
    }),
  };
}

function statusOf(number: string, day: string): FlightStatusLeg[] {
  const flight = findFlight(number);
  // Nobody knows more than three days ahead how a flight will stand.
  const flies = flight && flightsOn(flight.origin.code, flight.destination.code, day).includes(flight);
  if (!flies || day > daysAfter(today(), 3) || day < daysAfter(today(), -1)) return [];
  const segment = segmentOn(flight, day);
  const { state, late } = stateOf(segment);
  return [
    {
      flightNumber: number,
      airlineCode: segment.airlineCode,
      totalDuration: segment.duration,
      flights: [
        {
          status: `gds.flight.status.${state}`,
          departureInfo: endOf(segment.origin, segment.departure, late),
          arrivalInfo: endOf(segment.destination, segment.arrival, late),
        },
      ],
    },
  ];
}

/** A number whose state can't be had. */
const unknownNumber = '9999';

/** How flights stand, and which there are. */
export const status: Routes = {
  'GET /v1/flights/status': ({ query }) => {
    const numbers = query.getAll('flightNumber');
    const days = query.getAll('departureDate').map(dayOf);
    if (numbers.includes(unknownNumber)) {
      const errorMessage = 'gds.flight.psw-response-querying.flight-status.failed';
      return { status: 400, body: { statusCode: 400, errorMessage } };
    }
    return ok(numbers.flatMap((number, index) => statusOf(number, days[index] ?? '')));
  },
  'GET /v1/flights/schedule': ({ query }) => {
    const day = dayOf(query.get('departureDate') ?? '');
    const days = query.get('requestType') === 'DAY' ? 1 : 7;
    const [origin, destination] = [query.get('origin') ?? '', query.get('destination') ?? ''];
    return ok({
      flightSchedules: Array.from({ length: days }, (_, after) => daysAfter(day, after))
        .flatMap((date) => journeys(origin, destination, date))
        .map(({ segments }) => ({ segmentSchedules: segments })),
    } satisfies FlightScheduleResponse);
  },
};
