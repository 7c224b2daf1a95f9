/*
 * Exercises the check-in helpers on small hand-built data, from the parsed reservation through the
 * choice of passengers and seats to the body of the confirmation. Grids are indexed by leg and
 * then by flight, and a cell holds that flight's passengers. Several helpers change the records
 * they are given while others copy them, so many assertions compare identity with `toBe` or look
 * at the input again afterwards. Only the last test touches the clock.
 */
import type { CheckinFlight, CheckinReservationResponse } from '@/api/types/checkin';
import {
  generateLegsData,
  getCheckinPassengers,
  removePassengersWhenInterlineOrCodeShare,
} from './confirmation';
import {
  getInfantWithEmergencyContact,
  parseEmergencyContactRequest,
  validateInfantWithEmergencyContact,
} from './emergencyContact';
import {
  type CheckinPassenger,
  deletePassengerFromArray,
  doPassengerExistInArray,
  getOrderedPassengers,
  getPassengersDataFromFlightByPassengerId,
  getRightPassengerIds,
} from './passengers';
import {
  getEnabledSegmentByPassengerId,
  parseReservationAfterCheckinResponse,
  parseReservationItineraryResponses,
} from './reservation';
import {
  getPassengersProcessedByPassenger,
  getPassengersWithUpdatedSeat,
  getSeatsAlreadySelectedFromOtherPassengers,
} from './seats';
import { getFlightRoute, getFlightTimeToStart, getPassengerTypeFromReservation } from './trip';

/**
 * The cast lets a test give only the fields it needs; `more` comes last, so it overrides the
 * defaults.
 */
const flight = (origin: string, destination: string, more: Partial<CheckinFlight> = {}) =>
  ({ origin, destination, flightNumber: `${origin}1`, departure: '2027-03-05', ...more }) as CheckinFlight;

/**
 * The empty `seatCode` means that the reservation holds no seat, so `seat` and `seatConfirmed`
 * decide what is confirmed unless a test sets it.
 */
const passenger = (passengerId: string, more: Partial<CheckinPassenger> = {}) =>
  ({ passengerId, passengerType: 'ADT', lastName: 'Paz', seatCode: '', ...more }) as CheckinPassenger;

/** Ana and her infant, and Leo, out and back: their ids differ from flight to flight. */
const answer = (...flights: CheckinFlight[][]): CheckinReservationResponse => ({
  legs: flights.map((segments, leg) => ({
    segmentList: segments.map((segment) => ({
      segment,
      passengersDetails: [
        {
          name: 'Leo',
          passengerId: `${leg}2`,
          nameAssociationId: 2,
          passengerType: 'CHD',
          seatCode: `${leg + 1}B`,
        },
        {
          name: 'Ana',
          passengerId: `${leg}1`,
          nameAssociationId: 1,
          passengerType: 'ADT',
          seatCode: `${leg + 1}A`,
        },
        { name: 'Uma', passengerId: `${leg}1`, nameAssociationId: 3, passengerType: 'INF' },
      ],
    })),
  })),
});
/**
 * Shared by several tests, so none may change it. Ana is "01" on the way out and "11" on the way
 * back, Leo "02" and "12"; only `nameAssociationId` stays the same. Uma has an association id of
 * her own but Ana's passenger id.
 */
const awayAndBack = parseReservationItineraryResponses(
  answer([flight('AEP', 'MDZ')], [flight('MDZ', 'AEP')]),
);

test('what an answer leaves out has a value of its own', () => {
  const passengersDetails = [{ frequentFlyer: { frequentFlyerNumber: '7' } }];
  // The second flight has null for its passengers, which has to become an empty list.
  const legs = [{ segmentList: [{ passengersDetails }, { passengersDetails: null }] }];
  const { object } = parseReservationItineraryResponses({ legs });
  const empty = {
    documentNumberType: '',
    documentNumber: '',
    countryOfIssue: '',
    expirationDate: '',
    nationality: '',
  };
  expect(object[0]?.passengerDataItineraries[0]).toEqual({
    alreadyCheckin: false,
    enabledSegment: undefined,
    passengersDetails: [
      expect.objectContaining({
        document: empty,
        frequentFlyer: { airline: '', number: '7' },
        nameAssociationId: 0,
        availableToCheckin: false,
        visa: null,
        emergencyContact: [],
      }),
    ],
  });
  expect(object[0]?.passengerDataItineraries[1]?.passengersDetails).toEqual([]);
  // Missing legs make this parser throw, while the one for the answer after check-in returns null.
  expect(() => parseReservationItineraryResponses({} as CheckinReservationResponse)).toThrow();
  expect(parseReservationAfterCheckinResponse({})).toBeNull();
});

test('chosen passengers take the id and the seat of each flight', () => {
  const [leo, ana] = awayAndBack.object[0]?.passengerDataItineraries[0]?.passengersDetails ?? [];
  // Chosen in the opposite order to the answer's: the grid follows the flight's own order, so Leo
  // still comes first.
  const chosen = [ana, leo] as CheckinPassenger[];
  const grid = getRightPassengerIds(awayAndBack.object, chosen);
  expect(grid[1]?.[0]).toMatchObject([
    { name: 'Leo', passengerId: '12', seat: '2B', seatConfirmed: '2B' },
    { name: 'Ana', passengerId: '11', seat: '2A', seatConfirmed: '2A' },
  ]);
  // The grid holds copies, so the chosen record keeps the id and seat of the way out.
  expect(ana).toMatchObject({ passengerId: '01', seatCode: '1A' });
  // Id "11" exists only on the way back, so its flight is the one that leaves MDZ.
  expect(getEnabledSegmentByPassengerId(awayAndBack.object, '11')?.origin).toBe('MDZ');
});

// Each row gives the fields held and the seat fields expected. A seat from the reservation is sent
// only when a different one is confirmed, whatever `seat` says. Without one, `seatConfirmed` goes
// before `seat`: 3C chosen and 2B confirmed sends 2B twice.
test.each<[string, Partial<CheckinPassenger>, object]>([
  ['without a seat', { seat: '' }, {}],
  ['who keeps the seat', { seatCode: '1A', seatConfirmed: '1A' }, {}],
  ['who confirmed none', { seatCode: '1A', seat: '2B', seatConfirmed: '' }, {}],
  ['who changes it', { seatCode: '1A', seatConfirmed: '2B' }, { seatCodePreview: '1A', seatCodeNew: '2B' }],
  ['with a first seat', { seat: '3C', seatConfirmed: '2B' }, { seatCodePreview: '2B', seatCodeNew: '2B' }],
  ['with a seat only chosen', { seat: '3C' }, { seatCodePreview: '3C', seatCodeNew: '3C' }],
])('the confirmation of a passenger %s', (_, held, sent) => {
  // Has a seat of its own and is still left out, so the result has one entry.
  const infant = passenger('1', { passengerType: 'INF', seat: '9F' });
  expect(getCheckinPassengers([passenger('1', held), infant])).toEqual([
    { lastName: 'PAZ', passengerId: '1', ...sent },
  ]);
});

test("partners' flights are left out, and their legs stay", () => {
  // The first leg mixes an own flight with a partner's, and the second has a partner's alone.
  const flights = [
    [flight('EZE', 'MIA'), flight('MIA', 'MCO', { codeShare: true })],
    [flight('MCO', 'MIA', { interline: true })],
  ];
  // Each name stands for the passenger list of one flight, not for a person. Leo's list belongs to
  // the code-share flight and goes with it.
  const [ana, leo] = [[passenger('1')], [passenger('2')]];
  expect(generateLegsData(flights, [[ana, leo]])).toMatchObject([
    { segmentList: [{ segment: { origin: 'EZE' }, checkinPassengers: [{ passengerId: '1' }] }] },
    { segmentList: [] },
  ]);
  expect(generateLegsData(flights)).toBeUndefined();
  expect(removePassengersWhenInterlineOrCodeShare(flights, [[ana, leo]])).toEqual([[ana], []]);
  // A flight without passengers keeps its place as undefined, so the positions still match the
  // flights that remain.
  expect(removePassengersWhenInterlineOrCodeShare(flights, [])).toEqual([[undefined], []]);
});

describe('seats chosen in the app', () => {
  // Functions rather than constants, because the seat helpers write into the records and one test
  // would otherwise leak into the next.
  const ana = () => passenger('1', { seat: '' });
  const uma = () => passenger('1', { passengerType: 'INF', seat: '' });
  const leo = () => passenger('2', { seat: '4D' });

  test('adult and infant get the seat in the records that everyone holds', () => {
    const held = [ana(), uma(), leo()];
    // Uma shares Ana's id, so one choice seats both; Leo keeps 4D.
    const updated = getPassengersWithUpdatedSeat({ passengerId: '1', seat: '4C' }, [], held);
    expect(updated).not.toBe(held);
    // Reads the original list: the returned list is new, but its records are the ones already
    // held.
    expect(held.map(({ seat }) => seat)).toEqual(['4C', '4C', '4D']);
    expect(getPassengersWithUpdatedSeat({ passengerId: '1', seat: '4C' })).toBeUndefined();
  });

  // Only a passenger found in the first list alone picks the first; a passenger in neither list
  // gets the second. The result is the list itself, not a copy.
  test.each([
    ['both', ['1'], ['1'], 'second'],
    ['the first', ['1'], ['2'], 'first'],
    ['neither', ['2'], ['2'], 'second'],
  ])('a passenger in %s of two lists', (_, first, second, wanted) => {
    const lists = { first: first.map((id) => passenger(id)), second: second.map((id) => passenger(id)) };
    const picked = getPassengersDataFromFlightByPassengerId('1', lists.first, lists.second);
    expect(picked).toBe(lists[wanted as keyof typeof lists]);
  });

  test('a choice fills the cell of its flight and leaves the grid of the next check-in empty', () => {
    // The legs have no cells yet, so the choice has to create the one at leg 1, flight 0.
    const start = { passengersProcessed: [[], []], flights: { currentLeg: 1, currentSegment: 0 } };
    const passengers = [leo()];
    const grid = getPassengersProcessedByPassenger(start, { passengers });
    expect(grid[1]?.[0]).toBe(passengers);
    // The starting grid must stay untouched, or the next check-in would begin with these
    // passengers.
    expect(start.passengersProcessed).toEqual([[], []]);

    const edited = { ...start, passengersProcessed: grid, editSeat: true };
    // When a seat is edited, the new one is written into the record already in the cell, so
    // `passengers`, which the grid shares, shows 7A as well.
    getPassengersProcessedByPassenger(edited, { passengers: [passenger('2', { seat: '7A' })] });
    expect(passengers[0]).toMatchObject({ seat: '7A', seatConfirmed: '7A' });
  });

  test("the others' seats are known, with nothing in the place of the own one", () => {
    // Passenger "1" is only on the second leg's flight, so that flight's seats are returned. The
    // null keeps the own position, and the empty text is a passenger who has no seat yet.
    const grid = [[[leo()]], [[passenger('1', { seat: '4C' }), leo(), passenger('3', { seat: '' })]]];
    const own = { passengerId: '1', seat: '4C' };
    expect(getSeatsAlreadySelectedFromOtherPassengers(own, grid)).toEqual([null, '4D', '']);
    expect(getSeatsAlreadySelectedFromOtherPassengers({ passengerId: '9', seat: '' }, grid)).toBeNull();
  });
});

test('passengers are the same by content, and ordered by id as text', () => {
  // As text "10" comes before "9". The adult and the infant with id "10" are equal to the sort,
  // which is stable and keeps their order.
  const list = [passenger('9'), passenger('10'), passenger('10', { passengerType: 'INF' })];
  expect(doPassengerExistInArray(passenger('9'), list)).toBe(true);
  expect(doPassengerExistInArray(passenger('9', { seat: '4C' }), list)).toBe(false);
  // JSON drops the undefined seat, and the comparison has to treat a missing field and an
  // undefined one alike.
  const copy = JSON.parse(JSON.stringify(passenger('9', { seat: undefined })));
  expect(doPassengerExistInArray(copy, [passenger('9', { seat: undefined })])).toBe(true);
  // The infant has the same id but another type, so it remains.
  expect(deletePassengerFromArray(passenger('10'), list)).toHaveLength(2);
  expect(getOrderedPassengers(list)).toBe(list);
  expect(list.map(({ passengerId, passengerType }) => passengerId + passengerType)).toEqual([
    '10ADT',
    '10INF',
    '9ADT',
  ]);
});

test("an infant's contact is its adult's", () => {
  // The order of removal matters: taking out "HK//" first leaves "HK/amigo", then "amigo". The
  // other way round would leave "/HK/amigo".
  const contact = { contactName: 'Eva', comment: 'HK//HK/amigo', countryCode: 'AR', phoneNumber: '1' };
  const infant = passenger('1', { passengerType: 'INF' });
  // The infant comes first with the same id, so the lookup must also check for the adult type.
  const family = [infant, passenger('1', { emergencyContact: [contact] })];
  expect(getInfantWithEmergencyContact(infant, family)).toEqual({ ...contact, comment: 'amigo' });
  expect(validateInfantWithEmergencyContact(infant, family)).toBe(false);
  expect(validateInfantWithEmergencyContact(infant, [passenger('1', { emergencyContact: [] })])).toBe(true);
  // Without the adult in the list there is nobody to ask, so this is false, unlike an adult with
  // an empty list.
  expect(validateInfantWithEmergencyContact(infant, [infant])).toBe(false);
  expect(parseEmergencyContactRequest({ contactName: '', phoneNumber: '' })).toBeNull();
});

// A connection names its airport once, a return repeats the starting airport at the end, and no
// legs give an empty text.
test.each([
  ['AEP-MDZ', [[flight('AEP', 'MDZ')]]],
  ['AEP-MDZ-AEP', [[flight('AEP', 'MDZ')], [flight('MDZ', 'AEP')]]],
  ['EZE-MIA-MCO', [[flight('EZE', 'MIA'), flight('MIA', 'MCO')]]],
  ['', []],
])('the route %s', (route, flights) => {
  expect(getFlightRoute(parseReservationItineraryResponses(answer(...flights)))).toBe(route);
});

test('what analytics is told of a trip', () => {
  // Types follow the order of the answer, and the two flights do not double the counts.
  expect(getPassengerTypeFromReservation(awayAndBack)).toBe('1CHD-1ADT-1INF');
  jest.useFakeTimers({ now: new Date('2027-03-05T03:15:00') });
  // 5 hours 15 minutes are 5.25 hours, written "5:25".
  expect(getFlightTimeToStart('2027-03-05', '08:30')).toBe('5:25');
  // A departure 5.5 hours in the past gives "5:50" without a sign; a time with seconds is accepted
  // too.
  expect(getFlightTimeToStart('2027-03-04', '21:45:00')).toBe('5:50');
  jest.useRealTimers();
});
