import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { getAvailableMiles } from '@/store/postbooking/loyalty/login';
import { getFilters } from '@/store/shopping/searchFilters';
import type { RootState } from '@/store/types';
import { MilesNotice } from '../messages/MilesNotice';

/** In a search paid in miles: how many the member has. */
export function MilesAvailable() {
  const { login_comarch: isComarch } = useFeatures();
  const awardBooking = useSelector((state: RootState) => getFilters(state).awardBooking);
  const miles = useSelector(getAvailableMiles(isComarch));
  // On the other platform nobody's miles are none.
  const isKnown = isComarch || Number(miles) >= 0;
  return awardBooking && isKnown ? <MilesNotice /> : null;
}
