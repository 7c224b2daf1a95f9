import { isMiles } from '@/config/currencies';
import type { FareOffer } from '@/store/shopping/searchResults';

interface ChosenTrip {
  fares: readonly FareOffer[];
  currency?: string | null;
  /** The member's miles; a text where there are none left. Nobody has signed in without them. */
  balance?: number | string | null;
  payingPassengers: number;
  /** Whether miles buy flights at all, and whether money can be added to them. */
  features: { miles_exchange: boolean; miles_and_currency: boolean };
}

/** What follows once the fares of a trip are chosen: its summary, or the news that it takes more miles. */
type SummaryStep =
  /** `combinable`: the traveller says first how many of the miles to use. */
  { offersId: string[]; combinable: boolean } | { requiredMinMiles: number };

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

export function getSummaryStep(trip: ChosenTrip): SummaryStep {
  const { fares, currency, balance, payingPassengers, features } = trip;
  const offersId = fares.map(({ id }) => id);
  if (!features.miles_exchange || !isMiles(currency)) return { offersId, combinable: false };

  const requiredMinMiles = sum(fares.map((fare) => fare.requiredMinMiles ?? 0));
  const isEnough = balance != null && requiredMinMiles <= Number(balance);
  if (!isEnough) return { requiredMinMiles };

  // Everybody's fares in full cost more than the least that is asked for: there is a choice.
  const allMiles = sum(fares.map(({ total }) => total)) * payingPassengers;
  return { offersId, combinable: features.miles_and_currency && allMiles !== requiredMinMiles };
}
