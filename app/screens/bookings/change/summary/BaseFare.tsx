import { useSelector } from 'react-redux';
import { currencyTypes } from '@/config/currencies';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { FareText, FareWrapper } from '@/screens/search/summary/Fare.styles';
import { getFlightSummaryChangeFeeTotal } from '@/store/shopping/flightSummary/selectors';

/** What the airline takes for the change itself: always in pesos. */
export const BaseFare = () => (
  <FareWrapper testID="fare-wrapper-baseFare">
    <FareText testID="flight-summary-exchange-base-fare">
      {translate('exchange.flight-summary.fares.charge-penaltie')}
    </FareText>
    <FareText testID="flight-summary-exchange-base-fare-ars">
      {`${currencyTypes.ARS} ${numberWithDot(useSelector(getFlightSummaryChangeFeeTotal))}`}
    </FareText>
  </FareWrapper>
);
