import type { CheckinFlight } from '@/api/types/checkin';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import type { CheckinPassengerDetails, LegItinerary } from '@/helpers/checkin/reservation';
import type { FoundReservation } from './events';

const nobody = {
  document: {
    documentNumberType: '',
    documentNumber: '',
    countryOfIssue: '',
    expirationDate: '',
    nationality: '',
  },
  dateOfBirth: '',
  completed: true,
  alreadyCheckin: false,
  invalidSsr: [],
  emergencyContact: [],
  gender: '',
  vcrNumber: '',
  frequentFlyer: { airline: '', number: '' },
  availableToCheckin: true,
  visa: null,
  seatCode: '',
} satisfies Partial<CheckinPassengerDetails>;

/** Ana with her infant Uma, and Leo. Their ids tell the leg and the flight: "011" is Ana on the second one. */
const peopleOn = (flight: string): CheckinPassenger[] => [
  {
    ...nobody,
    name: 'Ana',
    lastName: 'Paz',
    nameAssociationId: 1,
    passengerType: 'ADT',
    passengerId: `${flight}1`,
  },
  {
    ...nobody,
    name: 'Uma',
    lastName: 'Paz',
    nameAssociationId: 3,
    passengerType: 'INF',
    passengerId: `${flight}1`,
  },
  {
    ...nobody,
    name: 'Leo',
    lastName: 'Paz',
    nameAssociationId: 2,
    passengerType: 'ADT',
    passengerId: `${flight}2`,
  },
];

/** A reservation for tests. "AEP-MDZ" is a flight of ours, "MIA-MCO*" a partner's. */
export const testReservation = (...legs: string[][]): FoundReservation => ({
  status: 'success',
  data: {
    pnr: 'PRUEBA',
    lastName: 'PAZ',
    object: legs.map(
      (flights, leg): LegItinerary => ({
        passengerDataItineraries: flights.map((name, index) => {
          const [origin, destination] = name.replace('*', '').split('-');
          return {
            alreadyCheckin: false,
            enabledSegment: { origin, destination, interline: name.endsWith('*') } as CheckinFlight,
            passengersDetails: peopleOn(`${leg}${index}`),
          };
        }),
      }),
    ),
  },
});

export const passengersOn = ({ data }: FoundReservation, leg = 0, flight = 0): CheckinPassenger[] =>
  data.object[leg]?.passengerDataItineraries[flight]?.passengersDetails ?? [];
