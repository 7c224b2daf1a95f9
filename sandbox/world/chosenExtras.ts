// The extras that are being bought.
//
// - `chooseExtras(trip, sent, inMiles)`: prices a choice and keeps it until it is paid.
// - `chosenExtras(trip)`, `forgetExtras(trip)`: the choice; who asks for a new offer begins again.
// - `priceOfPurchase(shopping, paid)`: flights and extras together.
// - `addExtras(booking, groups)`: they are paid, and the passengers have them.

import type { AncillariesSendResult, AncillaryGroup, AncillaryLeg } from '../../app/api/types/ancillaries';
import type { Booking } from '../../app/api/types/booking';
import { saveBooking } from './bookings';
import { extrasFor, type Trip, tripOfShopping } from './extras';
import { cents, sum } from './money';
import type { Shopping } from './offers';

interface Choice {
  groups: AncillaryGroup[];
  money: number;
  miles: number;
}

const choices = new Map<string, Choice>();

export const chosenExtras = ({ id }: Trip): Choice | undefined => choices.get(id);
export const forgetExtras = ({ id }: Trip) => choices.delete(id);

const extrasIn = (groups: AncillaryGroup[]) =>
  groups.flatMap(({ ancillaryPassengers }) =>
    ancillaryPassengers.flatMap(({ ancillaryLegs }) =>
      ancillaryLegs.flatMap(({ ancillaries }) => ancillaries),
    ),
  );
const count = (extras: { quantity: number }[]) => sum(extras.map(({ quantity }) => quantity));
const price = (groups: AncillaryGroup[]) => sum(extrasIn(groups).map((extra) => extra.price));

/** The hold never has room for two of them: neither goes along. */
const bulky = '0F2';

/** What was asked for on a leg, with the price of all of it; or nothing, when it is more than there is. */
function reserve(offer: AncillaryLeg, sent?: AncillaryLeg): AncillaryLeg {
  const isSame = sent?.leg.origin === offer.leg.origin && sent.leg.destination === offer.leg.destination;
  const wanted = offer.ancillaries.map((extra) => {
    const found = sent?.ancillaries.find(({ ancillaryCode }) => ancillaryCode === extra.ancillaryCode);
    return { ...extra, quantity: isSame ? (found?.quantity ?? 0) : 0 };
  });
  const fits =
    count(wanted) <= offer.maxOccurrenceGroup &&
    wanted.every(
      ({ ancillaryCode, quantity, maxOccurrence }) =>
        quantity >= 0 && quantity <= maxOccurrence && !(ancillaryCode === bulky && quantity > 1),
    );
  const ancillaries = wanted.map((extra) => {
    const quantity = fits ? extra.quantity : 0;
    return { ...extra, quantity, price: cents(extra.price * quantity) };
  });
  return { ...offer, ancillaries };
}

export function chooseExtras(trip: Trip, sent: AncillaryGroup[], inMiles: boolean): AncillariesSendResult {
  const { ancillariesMetadata, ancillaryGroups } = extrasFor(trip, inMiles);
  const groups = ancillaryGroups.map((group) => {
    const sentGroup = sent.find(({ groupCode }) => groupCode === group.groupCode);
    const ancillaryPassengers = group.ancillaryPassengers.map((passenger) => {
      const sentLegs = sentGroup?.ancillaryPassengers.find(
        ({ passengerIndex }) => passengerIndex === passenger.passengerIndex,
      )?.ancillaryLegs;
      const ancillaryLegs = passenger.ancillaryLegs.map((leg, position) =>
        reserve(leg, sentLegs?.[position]),
      );
      return { ...passenger, ancillaryLegs };
    });
    return { ...group, ancillaryPassengers };
  });
  const extras = price(groups);
  const [money, miles] = inMiles ? [0, extras] : [extras, 0];
  choices.set(trip.id, { groups, money, miles });

  const { flights } = trip;
  const leastOnFirstCard = flights?.minimumFirstCardPayment;
  return {
    allSuccessful: count(extrasIn(groups)) === count(extrasIn(sent)),
    ancillarySummary: {
      ancillariesMetadata,
      ancillaryGroups: groups,
      ancillaryBreakdown: groups.map((group) => ({ groupCode: group.groupCode, total: price([group]) })),
      // A booking has nothing else to pay: its total is in miles when its extras are.
      total: flights ? sum([flights.total ?? 0, money]) : extras,
      ...(inMiles && { totalMiles: sum([flights?.totalMiles ?? 0, miles]) }),
      ...(leastOnFirstCard !== undefined && {
        minimumFirstCardAncillariesPayment: sum([leastOnFirstCard, money]),
      }),
    },
  };
}

/**
 * What a purchase has to pay. Who leaves the passengers and comes back sees the price of the flights again:
 * paying no more than that buys the flights alone.
 */
export function priceOfPurchase(shopping: Shopping, paid: number) {
  const trip = tripOfShopping(shopping);
  if (trip?.flights?.total === undefined) return undefined;
  const { total, totalMiles = 0 } = trip.flights;
  const { groups = [], money = 0, miles = 0 } = choices.get(trip.id) ?? {};
  return sum([total, money]) === paid
    ? { money: paid, miles: totalMiles + miles, extras: groups }
    : { money: total, miles: totalMiles, extras: [] };
}

/** A booking lists, for each passenger, the legs on which there is something of a group. */
export function addExtras(booking: Booking, groups: AncillaryGroup[]): Booking {
  if (groups.length === 0) return booking;
  const held = booking.ancillaryInformation.ancillaryPassengers;
  const added = groups.flatMap(({ groupCode, ancillaryPassengers }) =>
    ancillaryPassengers.map(({ passengerIndex, ancillaryLegs }) => {
      const legs = ancillaryLegs.map(({ leg, ancillaries }) => ({
        leg,
        ancillaries: ancillaries
          .filter(({ quantity }) => quantity > 0)
          .map(({ ancillaryCode, quantity }) => ({ ancillaryCode, quantity })),
      }));
      const taken = legs.filter(({ ancillaries }) => ancillaries.length > 0);
      return { passengerIndex, ancillaryGroups: [{ groupCode, ancillaryLegs: taken }] };
    }),
  );
  const ancillaryPassengers = booking.passengersData.map(({ passengerIndex }) => {
    const all = [...held, ...added]
      .filter((passenger) => passenger.passengerIndex === passengerIndex)
      .flatMap(({ ancillaryGroups }) => ancillaryGroups)
      .filter(({ ancillaryLegs }) => ancillaryLegs.length > 0);
    const codes = [...new Set(all.map(({ groupCode }) => groupCode))];
    const ancillaryGroups = codes.map((groupCode) => ({
      groupCode,
      ancillaryLegs: all
        .filter((group) => group.groupCode === groupCode)
        .flatMap((group) => group.ancillaryLegs),
    }));
    return { passengerIndex, ancillaryGroups };
  });
  return saveBooking({ ...booking, ancillaryInformation: { ancillaryPassengers } });
}
