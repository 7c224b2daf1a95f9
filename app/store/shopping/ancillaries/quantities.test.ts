import type { AncillariesOffer, AncillaryGroup } from '@/api/types/ancillaries';
import { getUpdatedData, setSentOriginalValues } from './quantities';

/** One passenger with the same bag on every leg; a leg is written "AEP-COR", with the number of bags behind it. */
function offer(...legs: string[]): AncillariesOffer {
  const ancillaryLegs = legs.map((text) => {
    const [route = '', quantity = 0] = text.split(' ');
    const [origin = '', destination = ''] = route.split('-');
    const extra = { ancillaryCode: '0GP', price: 100, quantity: Number(quantity), maxOccurrence: 1 };
    return { leg: { origin, destination }, maxOccurrenceGroup: 1, ancillaries: [extra] };
  });
  return {
    ancillariesMetadata: { currency: 'ARS', citySegments: [] },
    ancillaryGroups: [
      { groupCode: 'BG', groupName: '', ancillaryPassengers: [{ passengerIndex: 1, ancillaryLegs }] },
    ],
  };
}
const legsOf = ({ ancillaryGroups }: { ancillaryGroups?: AncillaryGroup[] }) =>
  ancillaryGroups?.[0]?.ancillaryPassengers[0]?.ancillaryLegs ?? [];

const change = { group: 'BG', passengerIndex: 1, ancillaryCode: '0GP', newValue: 1 };

test.each([
  ['the leg with both ends', ['AEP-COR', 'COR-AEP', 'AEP-BRC'], 'AEP-BRC', [0, 0, 1]],
  ['the first from there, where no other fits', ['COR-AEP', 'AEP-COR', 'AEP-BRC'], 'AEP-MDZ', [0, 1, 0]],
  ['no leg from elsewhere', ['AEP-COR', 'COR-AEP'], 'EZE-COR', [0, 0]],
])('a bag goes on %s', (_, legs, wanted, bags) => {
  const [origin = '', destination = ''] = wanted.split('-');
  const updated = getUpdatedData(offer(...legs), { ...change, leg: { origin, destination } });
  expect(legsOf(updated).map(({ ancillaries }) => ancillaries[0]?.quantity)).toEqual(bags);
});

test('a leg that is flown twice has its own bags each time', () => {
  const twice = offer('AEP-COR', 'COR-AEP', 'AEP-COR');
  const leg = legsOf(twice)[2]?.leg ?? { origin: '', destination: '' };
  const updated = getUpdatedData(twice, { ...change, leg });
  expect(legsOf(updated).map(({ ancillaries }) => ancillaries[0]?.quantity)).toEqual([0, 0, 1]);
  const marked = setSentOriginalValues(twice, updated) ?? {};
  expect(legsOf(marked).map(({ ancillaries }) => ancillaries[0]?.originalQuantity)).toEqual([0, 0, 1]);
});

test.each([{ group: 'SP' }, { passengerIndex: 2 }, { ancillaryCode: '0GV' }])(
  'a change of %j, which the offer does not have, changes nothing',
  (missing) => {
    const held = offer('AEP-COR');
    const leg = { origin: 'AEP', destination: 'COR' };
    expect(getUpdatedData(held, { ...change, leg, ...missing })).toBe(held);
  },
);

test('each leg is told what was sent for it, whichever of the two is the answer to a choice', () => {
  const [held, sent] = [offer('AEP-COR', 'COR-AEP', 'AEP-BRC'), offer('AEP-BRC 2', 'AEP-COR 1')];
  const answer = { allSuccessful: true, ancillarySummary: { ...sent, total: 300 } };
  const marks = [1, 0, 2];
  expect(
    legsOf(setSentOriginalValues(held, answer) ?? {}).map((leg) => leg.ancillaries[0]?.originalQuantity),
  ).toEqual(marks);
  const { ancillarySummary } = setSentOriginalValues({ ancillarySummary: { ...held, total: 0 } }, sent) ?? {};
  expect(legsOf(ancillarySummary ?? {}).map((leg) => leg.ancillaries[0]?.originalQuantity)).toEqual(marks);
  expect(setSentOriginalValues(null, answer)).toBeUndefined();
});
