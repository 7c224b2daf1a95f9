import type {
  AncillariesOffer,
  AncillariesSendResult,
  Ancillary,
  AncillaryGroup,
  AncillaryLeg,
} from '@/api/types/ancillaries';
import { isEmpty } from '@/helpers/isEmpty';

type Leg = AncillaryLeg['leg'];

/** The new number of one extra, for one passenger on one leg. */
export interface AncillaryChange {
  group: string;
  passengerIndex: number;
  leg: Leg;
  ancillaryCode: string;
  newValue: number;
}

/** An offer, or what came of a choice: each holds the extras in its own place. */
export type AncillariesTree = Partial<AncillariesOffer & AncillariesSendResult>;

/**
 * Two legs may leave from the same city, and a trip may even fly the same leg twice. So the place in the list
 * decides between legs with the same ends; one that only has the same origin is taken where no other fits.
 */
function findLeg(legs: readonly AncillaryLeg[] | undefined, { origin, destination }: Leg, position: number) {
  const here = legs?.[position];
  const isSame = ({ leg }: AncillaryLeg) => leg.origin === origin && leg.destination === destination;
  return here && isSame(here) ? here : (legs?.find(isSame) ?? legs?.find(({ leg }) => leg.origin === origin));
}

const replace = <Item>(list: readonly Item[], old: Item, item: Item): Item[] =>
  list.map((other) => (other === old ? item : other));

/** The offer with one quantity changed. What the change names and the offer doesn't have changes nothing. */
export function getUpdatedData(
  offer: Partial<AncillariesOffer>,
  change: AncillaryChange,
): Partial<AncillariesOffer> {
  const ancillaryGroups = offer.ancillaryGroups ?? [];
  const group = ancillaryGroups.find(({ groupCode }) => groupCode === change.group);
  const passenger = group?.ancillaryPassengers?.find(
    ({ passengerIndex }) => passengerIndex === change.passengerIndex,
  );
  const position = passenger?.ancillaryLegs?.findIndex(({ leg }) => leg === change.leg) ?? -1;
  const leg = findLeg(passenger?.ancillaryLegs, change.leg, position);
  const extra = leg?.ancillaries?.find(({ ancillaryCode }) => ancillaryCode === change.ancillaryCode);
  if (!group || !passenger || !leg || !extra) return offer;

  const ancillaries = replace(leg.ancillaries, extra, { ...extra, quantity: change.newValue });
  const ancillaryLegs = replace(passenger.ancillaryLegs, leg, { ...leg, ancillaries });
  const ancillaryPassengers = replace(group.ancillaryPassengers, passenger, { ...passenger, ancillaryLegs });
  return { ...offer, ancillaryGroups: replace(ancillaryGroups, group, { ...group, ancillaryPassengers }) };
}

const mapExtras = (groups: AncillaryGroup[], map: (extra: Ancillary) => Ancillary): AncillaryGroup[] =>
  groups.map((group) => ({
    ...group,
    ancillaryPassengers: group.ancillaryPassengers?.map((passenger) => ({
      ...passenger,
      ancillaryLegs: passenger.ancillaryLegs?.map((leg) => ({
        ...leg,
        ancillaries: leg.ancillaries?.map(map),
      })),
    })),
  }));

/** The offer with as many of each extra as the airline was last sent. */
export const withSentQuantities = (offer: Partial<AncillariesOffer>): Partial<AncillariesOffer> => ({
  ...offer,
  ancillaryGroups: mapExtras(offer.ancillaryGroups ?? [], (extra) => ({
    ...extra,
    quantity: extra.originalQuantity ?? 0,
  })),
});

const groupsOf = ({ ancillarySummary, ancillaryGroups }: AncillariesTree): AncillaryGroup[] =>
  (ancillarySummary ? ancillarySummary.ancillaryGroups : ancillaryGroups) ?? [];

const mark = (groups: AncillaryGroup[], source: AncillaryGroup[]): AncillaryGroup[] =>
  groups.map((group) => {
    const sentGroup = source.find(({ groupCode }) => groupCode === group.groupCode);
    const ancillaryPassengers = group.ancillaryPassengers?.map((passenger) => {
      const sentLegs = sentGroup?.ancillaryPassengers?.find(
        ({ passengerIndex }) => passengerIndex === passenger.passengerIndex,
      )?.ancillaryLegs;
      const ancillaryLegs = passenger.ancillaryLegs?.map((leg, position) => {
        const sent = findLeg(sentLegs, leg.leg, position)?.ancillaries;
        const ancillaries = leg.ancillaries?.map((extra) => ({
          ...extra,
          originalQuantity:
            sent?.find(({ ancillaryCode }) => ancillaryCode === extra.ancillaryCode)?.quantity || 0,
        }));
        return { ...leg, ancillaries };
      });
      return { ...passenger, ancillaryLegs };
    });
    return { ...group, ancillaryPassengers };
  });

/** The target, in which every extra tells how many of it the source has. */
export function setSentOriginalValues<Target extends AncillariesTree>(
  target: Target | null | undefined,
  source: AncillariesTree,
): Target | undefined {
  if (!target) return undefined;
  const ancillaryGroups = mark(groupsOf(target), groupsOf(source));
  const { ancillarySummary } = target;
  return ancillarySummary
    ? { ...target, ancillarySummary: { ...ancillarySummary, ancillaryGroups } }
    : { ...target, ancillaryGroups };
}

/** A new offer, in which every extra tells how many of it were sent before; nothing when none ever were. */
export const setFetchedOriginalValues = (
  sent: AncillariesTree | null,
  answer: { data: AncillariesOffer },
): AncillariesOffer | undefined =>
  sent && !isEmpty(sent) ? setSentOriginalValues(answer.data, sent) : undefined;
