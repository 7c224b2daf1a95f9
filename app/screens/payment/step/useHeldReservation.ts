import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { getReservedCode } from '@/store/shopping/purchaseGeneration/selectors';

/** Whether an earlier card has left a reservation that the next one pays. Without the flag each attempt books anew. */
export function useHeldReservation(): boolean {
  const { multiple_payment } = useFeatures();
  const code = useSelector(getReservedCode);
  return multiple_payment && Boolean(code);
}
