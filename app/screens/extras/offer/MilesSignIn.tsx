import { useIsFocused } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { noop } from '@/helpers/noop';
import { LoginModal } from '@/screens/loyalty/miles/LoginModal';
import { SecurityDialogs } from '@/screens/loyalty/security/SecurityDialogs';
import { getRefusal } from '@/screens/loyalty/security/securityRules';
import { useSecurityDialogs } from '@/screens/loyalty/security/useSecurityDialogs';
import { useChange } from '@/screens/loyalty/useChange';
import { getLoyaltyLoginMilesData, getLoyaltyLoginMilesError } from '@/store/postbooking/loyalty/login';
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
  const isInFront = useIsFocused();
  const data = useSelector(getLoyaltyLoginMilesData);
  const error = useSelector(getLoyaltyLoginMilesError);
  // The dialog of the sign-in may have emptied the store by now: what was drawn still says why.
  useChange(data ?? error, () => {
    if (isInFront) security.explain(getRefusal({ data, error }, isComarch));
  });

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
