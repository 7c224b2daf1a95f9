import { useSelector } from 'react-redux';
import { Alert, AlertTypes } from '../../../components/Alert';
import { useFeatures } from '../../../components/FeatureFlags';
import { IconNames } from '../../../components/icons';
import { formatDate } from '../../../helpers/dates';
import { numberWithDot } from '../../../helpers/numbers';
import { translate } from '../../../i18n/translate';
import {
  getLoyaltyLoginMilesAccountBalance,
  getLoyaltyLoginMilesMilesExpirationDate,
  getLoyaltyLoginMilesMilesToCredit,
} from '../../../store/postbooking/loyalty/login';
import { getFilters } from '../../../store/shopping/searchFilters';
import type { RootState } from '../../../store/types';

/** In a search paid in miles: how many the member has. */
export function MilesAvailable() {
  const { login_comarch: isComarch } = useFeatures();
  const awardBooking = useSelector((state: RootState) => getFilters(state).awardBooking);
  const miles = useSelector(getLoyaltyLoginMilesMilesToCredit);
  const expiration = useSelector(getLoyaltyLoginMilesMilesExpirationDate);
  const balance = useSelector(getLoyaltyLoginMilesAccountBalance);

  // On the other platform nobody's miles are none.
  const known = isComarch ? (balance ?? 0) : miles;
  if (!awardBooking || known === undefined || !(Number(known) >= 0)) return null;
  const amount = numberWithDot(known);
  const label = isComarch
    ? translate('milesMessage.miles-available-comarch')(amount)
    : translate('milesMessage.miles-available')(amount, formatDate(expiration, 'DD/MM/YYYY'));
  return <Alert type={AlertTypes.Information} iconName={IconNames.Info} label={label} />;
}
