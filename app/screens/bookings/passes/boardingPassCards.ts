import type { BoardingPassResponse } from '@/api/types/boardingPass';
import type { Airport } from '@/api/types/catalogs';
import { getAirportCityName } from '@/helpers/airports';

/** The pass of one passenger on one flight. */
export interface BoardingPassCardData {
  airline: string;
  flightNumber: string;
  name: string;
  lastName: string;
  seat: string;
  boardingTime: string;
  departureTime: string;
  departureDate: string;
  scheduledArrivalTime: string;
  groupZone: string;
  origin: string;
  destination: string;
  originCity: string;
  destinationCity: string;
  reservationCode: string;
  vcrNumber: string;
  cabinClassName: string;
  door: string;
  qrValue: string;
  /** Checked in, but without a pass to show. */
  itineraryDetailOrQrError: boolean;
  skyPriorityPassenger: boolean;
}

interface Trip {
  reservationCode: string;
  airports: readonly Airport[];
}

/** Flight by flight, and on each in the order of the passengers. */
export const boardingPassCards = (
  passes: BoardingPassResponse | null,
  { reservationCode, airports }: Trip,
): BoardingPassCardData[] =>
  (passes?.boardingPassItineraries ?? []).flatMap(({ checkinItineraryDetail: flight, checkinPassengers }) =>
    (checkinPassengers ?? []).map((passenger) => {
      const { boardingPassDetail: detail, boardingPassQr } = passenger;
      const { origin = '', destination = '' } = detail ?? {};
      return {
        airline: flight?.airline ?? '',
        flightNumber: flight?.flightNumber ?? '',
        door: flight?.door || '-',
        name: passenger.name,
        lastName: passenger.lastName,
        seat: passenger.seatCode || '',
        cabinClassName: passenger.cabinClassName || '',
        skyPriorityPassenger: Boolean(passenger.skyPriorityPassenger),
        boardingTime: detail?.boardingTime || '',
        departureTime: detail?.estimatedDepartureTime || '',
        departureDate: detail?.estimatedDepartureDate || '',
        scheduledArrivalTime: detail?.scheduledArrivalTime || '',
        groupZone: detail?.groupZone || '',
        origin,
        destination,
        originCity: getAirportCityName(origin, airports),
        destinationCity: getAirportCityName(destination, airports),
        reservationCode,
        vcrNumber: detail?.vcrNumber || '',
        qrValue: boardingPassQr || '',
        // An empty picture is a pass all the same.
        itineraryDetailOrQrError: !detail || (boardingPassQr ?? null) === null,
      };
    }),
  );

/** "GRUPO 2" boards in zone 2. */
export const zoneOf = (groupZone: string): string => groupZone.split(' ')[1] || '-';
