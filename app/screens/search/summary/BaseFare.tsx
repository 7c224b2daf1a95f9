import { useSelector } from 'react-redux';
import { translate } from '@/i18n/translate';
import { getProductBreakdown } from '@/store/shopping/flightSummary/selectors';
import { getMilesAndCurrencySelectData } from '@/store/shopping/milesAndCurrency';
import { FareText, FareWrapper } from './Fare.styles';
import { getBaseFareRows } from './fareAmounts';

/** The fare before taxes and charges. */
export function BaseFare({ flightWithMiles }: { flightWithMiles: boolean }) {
  const baseFare = useSelector(getProductBreakdown)?.airBreakdown?.baseFare;
  const isSplit = Boolean(useSelector(getMilesAndCurrencySelectData));
  const kind = isSplit ? '-miles-and-currency' : '';

  return getBaseFareRows(baseFare, flightWithMiles, isSplit).map(({ currency, label, amount }) => (
    <FareWrapper key={currency} testID={`fare-wrapper-baseFare${kind}`}>
      <FareText testID="flight-summary-base-fare">{translate(label)}</FareText>
      <FareText testID={`flight-summary-base-fare${kind}-${currency}`}>{amount}</FareText>
    </FareWrapper>
  ));
}
