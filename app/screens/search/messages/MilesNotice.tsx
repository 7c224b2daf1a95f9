import { useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { useFeatures } from '@/components/FeatureFlags';
import { IconNames } from '@/config/icons';
import { formatDate } from '@/helpers/dates';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import {
  getAvailableMiles,
  getLoyaltyLoginMilesMilesExpirationDate,
} from '@/store/postbooking/loyalty/login';
import { getLoyaltyMemberMilesExpirationDate } from '@/store/postbooking/loyalty/member';

/** How many miles the member has, with the day on which they expire where it is known. */
export function MilesNotice() {
  const { login_comarch: isComarch } = useFeatures();
  const miles = numberWithDot(useSelector(getAvailableMiles(isComarch)));
  const ofMember = useSelector(getLoyaltyMemberMilesExpirationDate);
  const ofSignIn = useSelector(getLoyaltyLoginMilesMilesExpirationDate);
  const expiration = isComarch ? '' : formatDate(ofMember || ofSignIn, 'DD/MM/YYYY');
  const label = expiration
    ? translate('milesMessage.miles-available')(miles, expiration)
    : translate('milesMessage.miles-available-comarch')(miles);
  return <Alert type={AlertTypes.Information} iconName={IconNames.Info} label={label} />;
}
