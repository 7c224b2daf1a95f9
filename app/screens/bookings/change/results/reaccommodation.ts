import { checkArraysMatching } from '@/helpers/lists';
import { getSearchMetadataInfoMessages } from '@/store/shopping/searchResults';
import type { RootState } from '@/store/types';

// What the airline says when it waives the charge for a change, or the difference between the fares.
export const flightExchangeReacommChangeFeeInfoMessage = ['gds.flight.info.changeFeeWaived'];
export const flightExchangeReacommPriceDiferrenceInfoMessage = ['gds.flight.info.priceDifferenceWaived'];

/** The airline changes the flights for nothing: it says one of the two, and nothing else. */
export function isReaccommodation(state: RootState): boolean {
  const messages = getSearchMetadataInfoMessages(state);
  return [flightExchangeReacommChangeFeeInfoMessage, flightExchangeReacommPriceDiferrenceInfoMessage].some(
    (expected) => checkArraysMatching([...messages], [...expected]),
  );
}
