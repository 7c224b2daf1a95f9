import { currencyTypes } from '@/config/currencies';
import { IconNames } from '@/config/icons';
import { formatDateShort, formatDepartureDate, formatTime } from '@/helpers/dates';
import { inMilesTitle, inPesos } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import type { FareOffer } from '@/store/shopping/searchResults';
import type { OfferGroup } from './offerGroups';

interface Way {
  groups: readonly OfferGroup[];
  fare: FareOffer | null;
  inbound: boolean;
  currency?: string | null;
  /** Fares are counted by the least miles that they need. */
  inLeastMiles: boolean;
}

function priceOf(fare: FareOffer, { currency, inLeastMiles }: Way): string {
  if (currency === currencyTypes.ARS) return inPesos(fare.total);
  return inMilesTitle(inLeastMiles ? fare.requiredMinMiles : fare.total);
}

/** What stands over one way of the trip: its day and, once a fare is chosen, the flight and its price. */
export function getHeading(way: Way) {
  const { groups, fare, inbound } = way;
  const flown = groups.find(({ offers }) => offers.some(({ id }) => id === fare?.id))?.legs[0];
  const departure = groups[0]?.legs[0]?.departure;
  const times = flown ? ` · ${formatTime(flown.departure)} - ${formatTime(flown.arrival)}` : '';
  return {
    icon: inbound ? IconNames.Inbound : IconNames.Outbound,
    title: translate(inbound ? 'label.inbound' : 'label.outbound'),
    subline: fare ? `${formatDateShort(departure, true)}${times}` : formatDepartureDate(departure),
    ...(fare && { detail: priceOf(fare, way), action: IconNames.Checkbox }),
  };
}
