import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getFlightSummaryData } from '@/store/shopping/flightSummary/selectors';

/** A search in the buy tab uses the same place in the store: its price is not the one that this screen opened with. */
export function useIsOfAnotherTrip(): boolean {
  const summary = useSelector(getFlightSummaryData);
  const [shown] = useState(summary);
  return summary !== shown;
}
