import { createActor } from 'xstate';
import type { UpdateInfoRequest } from '@/api/types/checkin';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import type { SegmentItinerary } from '@/helpers/checkin/reservation';
import { checkInMachine, type MachineService } from './checkInMachine';
import { initialContext } from './context';
import type { CheckInEvent } from './events';
import { flightItinerarySelector } from './selectors';
import { passengersOn, testReservation } from './testReservation';
import { getPassengersOfFlight } from './walk';

type Step = CheckInEvent | ((service: MachineService) => CheckInEvent);

const NEXT = { type: 'NEXT' } as const;
const BACK = { type: 'BACK' } as const;
const SET_FLIGHTS_INDEX = { type: 'SET_FLIGHTS_INDEX' } as const;

const contextOf = (service: MachineService) => service.getSnapshot().context;
const start = () => createActor(checkInMachine).start();

function send(service: MachineService, ...steps: Step[]) {
  for (const step of steps) service.send(typeof step === 'function' ? step(service) : step);
  return contextOf(service);
}

/** As the search, the articles and the choice of passengers send it. */
const toHub = (legs: string[][], chosen = ['Ana', 'Uma', 'Leo']): Step[] => {
  const reservation = testReservation(...legs);
  const passengers = passengersOn(reservation).filter(({ name }) => chosen.includes(name as string));
  return [
    { type: 'SET_RESERVATION', reservation },
    { type: 'SET_PASSENGERS', passengers: passengersOn(reservation) },
    NEXT,
    NEXT,
    { type: 'SET_PASSENGERS', passengers },
    NEXT,
  ];
};

const chooseSeats: Step = { type: 'GO_TO_SEAT_SELECTION', flights: { currentLeg: 0, currentSegment: 0 } };

const inSeats = (seats: string[], passengers: CheckinPassenger[] = []) =>
  passengers.map((passenger) => {
    const seat = seats[Number(passenger.passengerId.slice(-1)) - 1] ?? '';
    return { ...passenger, seat, seatConfirmed: seat };
  });

/** The airline takes the seats of everyone on a flight, Ana's first. */
const sit = (...seats: string[]): Step[] => [
  (service) => ({ type: 'SET_PASSENGERS', passengers: inSeats(seats, contextOf(service).passengers) }),
  NEXT,
];

/** As the leg confirmation does. */
const confirmLeg: Step[] = [
  (service) => {
    const { reservationData, flights, selectedPassengers, acceptedSeats } = contextOf(service);
    const legs = reservationData?.data.object ?? [];
    const following =
      flights.currentSegment < flights.totalSegments
        ? legs[flights.currentLeg]?.passengerDataItineraries[flights.currentSegment + 1]
        : legs[flights.currentLeg + 1]?.passengerDataItineraries[0];
    const passengers = getPassengersOfFlight(following, selectedPassengers, acceptedSeats);
    return { type: 'SET_PASSENGERS', passengers };
  },
  SET_FLIGHTS_INDEX,
  NEXT,
];
const passNotice: Step[] = [SET_FLIGHTS_INDEX, NEXT];

const away = [['AEP-MDZ']];
const awayAndBack = [['AEP-MDZ'], ['MDZ-AEP']];

describe('walks', () => {
  const ids = (passengers?: CheckinPassenger[]) =>
    [...new Set(passengers?.map(({ passengerId }) => passengerId))].join();

  test.each<[string, Step[], string, number[], string]>([
    ['a found reservation', toHub(away).slice(0, 3), 'restrictedElements', [0, 0], '001,002'],
    ['back at the search', [...toHub(away).slice(0, 3), BACK], 'searchReservation', [0, 0], '001,002'],
    ['the hub', toHub(away), 'flightState', [0, 0], '001,002'],
    ['first seats', [...toHub(awayAndBack), chooseSeats], 'seatSelection', [0, 0], '001,002'],
    [
      'seats outbound',
      [...toHub(awayAndBack), chooseSeats, ...sit('4A', '4B')],
      'confirmLegSelection',
      [0, 0],
      '001,002',
    ],
    [
      'way back',
      [...toHub(awayAndBack), chooseSeats, ...sit('4A', '4B'), ...confirmLeg],
      'seatSelection',
      [1, 0],
      '101,102',
    ],
    [
      'all seats',
      [
        ...toHub(awayAndBack),
        chooseSeats,
        ...sit('4A', '4B'),
        ...confirmLeg,
        ...sit('5A', '5B'),
        ...confirmLeg,
      ],
      'confirmSelection',
      [1, 0],
      '',
    ],
    [
      'back at the hub from the second flight',
      [...toHub(awayAndBack), chooseSeats, ...sit('4A', '4B'), ...confirmLeg, BACK],
      'flightState',
      [0, 0],
      '001,002',
    ],
    [
      'a connection with a partner at the end',
      [...toHub([['EZE-MIA', 'MIA-MCO*']]), chooseSeats, ...sit('4A', '4B'), ...confirmLeg],
      'interlineOrCodeShare',
      [0, 1],
      '011,012',
    ],
    [
      'which ends there',
      [...toHub([['EZE-MIA', 'MIA-MCO*']]), chooseSeats, ...sit('4A'), ...confirmLeg, ...passNotice],
      'confirmSelection',
      [0, 0],
      '011,012',
    ],
    [
      'a partner first',
      [...toHub([['MCO-MIA*', 'MIA-EZE']], ['Leo']), chooseSeats],
      'interlineOrCodeShare',
      [0, 0],
      '002',
    ],
    [
      'and us after it',
      [...toHub([['MCO-MIA*', 'MIA-EZE']], ['Leo']), chooseSeats, ...passNotice],
      'seatSelection',
      [0, 1],
      '012',
    ],
    [
      'where the notice does not come again',
      [...toHub([['MCO-MIA*', 'MIA-EZE']]), chooseSeats, ...passNotice, ...sit('4A', '4B'), ...confirmLeg],
      'confirmSelection',
      [0, 0],
      '',
    ],
    [
      'two partners in a row',
      [
        ...toHub([
          ['EZE-MIA', 'MIA-MCO*'],
          ['MCO-MIA*', 'MIA-EZE'],
        ]),
        chooseSeats,
        ...sit('4A', '4B'),
        ...confirmLeg,
        ...passNotice,
      ],
      'seatSelection',
      [1, 1],
      '111,112',
    ],
    ['a late answer at the hub', [...toHub(away), NEXT], 'flightState', [0, 0], '001,002'],
  ])('%s', (_, steps, state, [leg, flight], passengers) => {
    const service = start();
    const context = send(service, ...steps);
    expect(service.getSnapshot().value).toBe(state);
    expect(context.flights).toMatchObject({ currentLeg: leg, currentSegment: flight });
    expect(ids(context.passengers)).toBe(passengers);
    expect(initialContext.passengersProcessed).toEqual([[], []]);
  });
});

test("a partner's first flight that nobody is on does not get the passengers of the second one", () => {
  const service = start();
  const reservation = testReservation(['AEP-COR*', 'COR-MDZ']);
  reservation.data.object[0]?.passengerDataItineraries[0]?.passengersDetails.splice(0);
  const chosen = { type: 'SET_PASSENGERS', passengers: passengersOn(reservation, 0, 1) } as const;
  send(service, { type: 'SET_RESERVATION', reservation }, chosen, NEXT, NEXT, chosen, NEXT);
  expect(send(service, chooseSeats).passengers).toEqual([]);
  expect(service.getSnapshot().value).toBe('interlineOrCodeShare');
  expect(send(service, ...passNotice).passengers).toMatchObject(chosen.passengers);
});

test('a place without a flight moves nobody to the next one', () => {
  const service = start();
  const reservation = testReservation(['AEP-COR', 'COR-MDZ'], ['MDZ-AEP']);
  delete reservation.data.object[0]?.passengerDataItineraries[0]?.enabledSegment;
  const chosen = { type: 'SET_PASSENGERS', passengers: passengersOn(reservation, 0, 1) } as const;
  send(service, { type: 'SET_RESERVATION', reservation }, chosen, NEXT, NEXT, chosen, NEXT);
  send(service, chooseSeats, ...sit('4A', '4B'));
  expect(contextOf(service).passengersProcessed[0]).toMatchObject([
    chosen.passengers.map(({ name }) => ({ name })),
  ]);
  expect(send(service, ...confirmLeg)).toMatchObject({
    flights: { currentLeg: 1, currentSegment: 0 },
    passengers: passengersOn(reservation, 1),
  });
});

test.each<[string, Partial<SegmentItinerary>]>([
  ['record', { enabledSegment: undefined }],
  ['passengers', { passengersDetails: [] }],
])('a leg that was flown and lost its %s is none to walk through, and the way back stays one', (_, lost) => {
  const reservation = testReservation(...awayAndBack);
  Object.assign(reservation.data.object[0]?.passengerDataItineraries[0] ?? {}, lost);
  const { reservationData } = send(start(), { type: 'SET_RESERVATION', reservation });
  expect(reservationData?.data.object).toMatchObject([
    { passengerDataItineraries: [{ enabledSegment: { origin: 'MDZ', leg: 1 } }] },
  ]);
});

test('of a way out that ended with a partner nothing is left on the way home', () => {
  const reservation = testReservation(['EZE-MIA', 'MIA-MCO*'], ['MCO-MIA*', 'MIA-EZE']);
  const [out] = reservation.data.object;
  for (const { passengersDetails } of out?.passengerDataItineraries ?? []) passengersDetails.splice(0);
  const { reservationData } = send(start(), { type: 'SET_RESERVATION', reservation });
  expect(reservationData?.data.object).toMatchObject([
    { passengerDataItineraries: [{ enabledSegment: { origin: 'MCO', leg: 1 } }, {}] },
  ]);
});

test('nothing of one check-in reaches the next', () => {
  const service = start();
  const walked = [chooseSeats, ...sit('4A', '4B'), ...confirmLeg];
  send(service, ...toHub(away), ...walked, { type: 'ERROR' }, BACK, BACK);
  expect(contextOf(service).passengersProcessed[0]).toHaveLength(1);
  send(service, NEXT);
  expect(contextOf(service).passengersProcessed).toEqual([[], []]);

  send(service, BACK, BACK, BACK);
  const context = send(service, ...toHub(awayAndBack).slice(0, 2));
  expect(context).toMatchObject({
    ...initialContext,
    reservationData: expect.anything(),
    passengers: expect.anything(),
  });
});

describe('seats', () => {
  const seatsOf = (passengers?: CheckinPassenger[]) =>
    passengers?.map(({ name, seat, seatConfirmed }) => `${name} ${seat}/${seatConfirmed}`).join();

  test('an accepted seat is held on the next way through', () => {
    const service = start();
    send(service, ...toHub(awayAndBack), chooseSeats, ...sit('4A', '4B'), ...confirmLeg, BACK);
    expect(seatsOf(contextOf(service).passengers)).toBe('Ana 4A/4A,Uma 4A/4A,Leo 4B/4B');
  });

  test('a seat that is changed from a confirmation is its own passenger alone', () => {
    const service = start();
    send(service, ...toHub(awayAndBack), chooseSeats, ...sit('4A', '4B'));
    const leo = contextOf(service).passengers?.[2] as CheckinPassenger;
    const before = contextOf(service).passengersProcessed;
    const edit = {
      type: 'GO_TO_SEAT_SELECTION',
      passenger: leo,
      editSeat: true,
      seatsSelectedByOtherPassengers: ['4A', '4A', null],
    } as const;
    send(service, edit, {
      type: 'SET_PASSENGERS',
      passengers: [{ ...leo, seat: '7C', seatConfirmed: '7C' }],
    });
    const wanted = 'Ana 4A/4A,Uma 4A/4A,Leo 7C/7C';
    const context = send(service, NEXT);
    expect(seatsOf(context.passengers)).toBe(wanted);
    expect(seatsOf(context.passengersProcessed[0]?.[0])).toBe(wanted);
    expect(context.passenger?.passenger.seat).toBe('7C');
    expect(seatsOf(before[0]?.[0])).toBe('Ana 4A/4A,Uma 4A/4A,Leo 4B/4B');

    expect(send(service, ...confirmLeg)).toMatchObject({
      editSeat: false,
      seatsSelectedByOtherPassengers: [],
    });
  });

  test('who skipped the seats changes one, and is back at the last step', () => {
    const service = start();
    const passengers = [[passengersOn(testReservation(...awayAndBack))], []];
    const skip = {
      type: 'GO_TO_CONFIRM_SELECTION',
      previusState: { state: 'flightState' },
      passengers,
    } as const;
    send(service, ...toHub(awayAndBack), skip);
    const passenger = passengers[0]?.[0]?.[0];
    send(service, { type: 'GO_TO_SEAT_SELECTION', passenger, editSeat: true }, NEXT);
    expect(service.getSnapshot().value).toBe('confirmSelection');
    send(service, BACK);
    expect(service.getSnapshot().value).toBe('flightState');
  });
});

test('a document is asked of one passenger, and one at a time', () => {
  const service = start();
  const [ana, , leo] = passengersOn(testReservation(...away)) as [
    CheckinPassenger,
    unknown,
    CheckinPassenger,
  ];
  const requestDocs = { passengerInfo: { name: 'Ana' } } as UpdateInfoRequest;
  send(service, ...toHub(away), { type: 'GO_TO_PASSENGER_FORM', passenger: ana });
  const context = send(
    service,
    { type: 'SET_RESPONSE_VISA_DOCS', visaDocs: { description: 'Visa', country: 'US' } },
    { type: 'GO_TO_ADDITIONAL_PASSENGER_FORM', requestDocs },
    { type: 'UPDATE_REQUEST', updateRequestDocs: requestDocs },
    { type: 'SET_RESPONSE_PASSPORT_DOCS', passportDocs: { description: 'Passport' } },
  );
  expect(context).toMatchObject({
    visaDocs: undefined,
    updateRequestDocs: { updateRequestDocs: requestDocs },
  });

  // The corrected form is sent, not the older copy.
  expect(send(service, BACK, { type: 'GO_TO_ADDITIONAL_PASSENGER_FORM', requestDocs })).toMatchObject({
    updateRequestDocs: undefined,
    passportDocs: { passportDocs: { description: 'Passport' } },
  });
  expect(send(service, NEXT, { type: 'GO_TO_PASSENGER_FORM', passenger: leo }).passportDocs).toBeUndefined();
});

describe('the way out of a failure', () => {
  const [passenger] = passengersOn(testReservation(...away)) as [CheckinPassenger];
  const inForm: Step[] = [...toHub(away), { type: 'GO_TO_PASSENGER_FORM', passenger }];
  const refused: Step = {
    type: 'ERROR',
    error: { message: 'no' },
    previusState: { state: 'passengerForm' },
  };

  test.each<[string, Step[], string]>([
    ['a form', [...inForm, refused], 'passengerForm'],
    [
      'a missing seat map',
      [...toHub(away), chooseSeats, { type: 'ERROR', errorSeatmapNotFound: true }],
      'searchReservation',
    ],
    [
      'a missing seat map after a refused form',
      [...inForm, refused, BACK, BACK, chooseSeats, { type: 'ERROR', errorSeatmapNotFound: true }],
      'searchReservation',
    ],
    [
      'the last step',
      [...toHub(away), chooseSeats, ...sit('4A'), ...confirmLeg, { type: 'ERROR' }],
      'flightState',
    ],
  ])('%s', (_, steps, state) => {
    const service = start();
    send(service, ...steps);
    expect(service.getSnapshot().value).toBe('errorPassengerForm');
    expect(send(service, BACK).errorSeatmapNotFound).toBe(false);
    expect(service.getSnapshot().value).toBe(state);
  });
});

test('the flight whose seats are chosen', async () => {
  const service = start();
  expect(await flightItinerarySelector(service.getSnapshot())).toBeNull();
  send(service, ...toHub(awayAndBack), chooseSeats, ...sit('4A', '4B'), ...confirmLeg);
  expect(await flightItinerarySelector(service.getSnapshot())).toMatchObject({ origin: 'MDZ' });
});
