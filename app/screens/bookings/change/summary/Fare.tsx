import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { DottedLine } from '@/components/DottedLine';
import { Link } from '@/components/Link';
import { currencyTypes } from '@/config/currencies';
import { isEmpty } from '@/helpers/isEmpty';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import {
  AirBreakdownWrapper,
  FareText,
  FareWrapper,
  LinkWrapper,
  TotalFareText,
} from '@/screens/search/summary/Fare.styles';
import { amountIn } from '@/store/shopping/flightSummary/amounts';
import {
  getFlightSummaryTotal,
  getProductBreakdown,
  getSummaryMetadataCurrency,
} from '@/store/shopping/flightSummary/selectors';
import { BaseFare } from './BaseFare';

/** What the change costs, with what is in it. */
export function Fare() {
  const navigation = useNavigation();
  const breakdown = useSelector(getProductBreakdown);
  const currency = useSelector(getSummaryMetadataCurrency);
  const total = useSelector(getFlightSummaryTotal);

  const hasNoPrice = !breakdown;
  useEffect(() => {
    if (hasNoPrice) navigation.navigate('ErrorScreen');
  }, [hasNoPrice, navigation]);
  if (!breakdown) return null;

  // As the airline says it: only the breakdown rounds.
  const difference =
    typeof breakdown.total === 'number' ? breakdown.total : amountIn(breakdown.total, currencyTypes.ARS);
  const name = 'fare-wrapper-component-exchanges-fees';
  return (
    <AirBreakdownWrapper>
      {!isEmpty(breakdown.changeFeeBreakdown?.fee) && (
        <>
          <BaseFare />
          <FareWrapper testID={name}>
            <FareText testID={`${name}-text`}>
              {translate('exchange.flight-summary.fares.exchange-fee')}
            </FareText>
            <FareText testID={`${name}-currency`}>{`${currency} ${numberWithDot(difference)}`}</FareText>
          </FareWrapper>
        </>
      )}
      <DottedLine />
      <FareWrapper testID="total-fare-text-container">
        <TotalFareText>{translate('exchange.flight-summary.total')}</TotalFareText>
        <TotalFareText testID="total-fare-text-ars-container">
          {`${currency} ${numberWithDot(total)}`}
        </TotalFareText>
      </FareWrapper>
      <LinkWrapper testID="button-navigate-FareBreakdown-screen">
        <Link onPress={() => navigation.navigate('FareBreakdown')}>
          {translate('flight-summary.flight-summary-fare-breakdown-link')}
        </Link>
      </LinkWrapper>
    </AirBreakdownWrapper>
  );
}
