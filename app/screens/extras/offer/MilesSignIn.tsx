import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { useRequestEnd } from '@/components/navigation/useRequestEnd';
import { noop } from '@/helpers/noop';
import { LoginModal } from '@/screens/loyalty/miles/LoginModal';
import { SecurityDialogs } from '@/screens/loyalty/security/SecurityDialogs';
import { getRefusal } from '@/screens/loyalty/security/securityRules';
import { useSecurityDialogs } from '@/screens/loyalty/security/useSecurityDialogs';
import { isFetchingLoyaltyLoginMiles } from '@/store/postbooking/loyalty/login';
import type { RootState } from '@/store/types';
import type { BookingId } from './extrasTrip';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  booking: BookingId;
}

/** Signs a member in who wants to pay a booking's extras with miles, and explains a refusal. */
export function MilesSignIn({ isOpen, onClose, booking }: Props) {
  const { login_comarch: isComarch } = useFeatures();
  const security = useSecurityDialogs();
  // The dialog of the sign-in empties the answer: what it said is taken from the drawing before.
  const refusal = useSelector((state: RootState) => getRefusal(state.loyaltyLoginMiles, isComarch));
  useRequestEnd(useSelector(isFetchingLoyaltyLoginMiles), () => security.explain(refusal));

  return (
    <>
      <LoginModal
        key={String(isOpen)}
        visible={isOpen}
        hideModalShow={onClose}
        loginData={noop}
        {...booking}
      />
      <SecurityDialogs {...security} />
    </>
  );
}
