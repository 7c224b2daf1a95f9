import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { DottedLine } from '@/components/DottedLine';
import { Link } from '@/components/Link';
import { isMiles } from '@/config/currencies';
import { translate } from '@/i18n/translate';
import { getProductBreakdown, getSummaryMetadataCurrency } from '@/store/shopping/flightSummary/selectors';
import { BaseFare } from './BaseFare';
import {
  AirBreakdownWrapper,
  Column,
  FareText,
  FareWrapper,
  LinkWrapper,
  TotalFareText,
} from './Fare.styles';
import { getSurcharges, getTaxes, getTotal } from './fareAmounts';

interface ChargeProps {
  name: 'taxes' | 'surcharges';
  amount: string | null;
}

const Charge = ({ name, amount }: ChargeProps) =>
  amount && (
    <FareWrapper testID={`fare-wrapper-component-${name}`}>
      <FareText testID={`fare-wrapper-component-${name}-text`}>
        {translate(`flight-summary.${name}`)}
      </FareText>
      <FareText testID={`fare-wrapper-component-${name}-currency`}>{amount}</FareText>
    </FareWrapper>
  );

/** The price of the chosen flights, with what is in it. */
export function Fare() {
  const navigation = useNavigation();
  const breakdown = useSelector(getProductBreakdown);
  const flightWithMiles = isMiles(useSelector(getSummaryMetadataCurrency));

  const hasNoPrice = !breakdown;
  useEffect(() => {
    if (hasNoPrice) navigation.navigate('ServerErrorScreen');
  }, [hasNoPrice, navigation]);
  if (!breakdown) return null;

  const { taxes, surcharges } = breakdown.airBreakdown ?? {};
  const total = getTotal(breakdown.total);
  return (
    <AirBreakdownWrapper>
      <BaseFare flightWithMiles={flightWithMiles} />
      <Charge name="taxes" amount={getTaxes(taxes, flightWithMiles)} />
      <Charge name="surcharges" amount={getSurcharges(surcharges)} />
      <DottedLine />
      <FareWrapper testID="total-fare-text-container">
        <TotalFareText>{translate('flight-summary.total')}</TotalFareText>
        {flightWithMiles ? (
          <Column testID="total-fare-text-miles-container">
            {total.miles && <TotalFareText testID="total-fare-text-miles">{total.miles}</TotalFareText>}
            {total.ars && <TotalFareText testID="total-fare-text-ars">{`+ ${total.ars}`}</TotalFareText>}
          </Column>
        ) : (
          <TotalFareText testID="total-fare-text-ars-container">{total.ars}</TotalFareText>
        )}
      </FareWrapper>
      <LinkWrapper testID="button-navigate-FareBreakdown-screen">
        <Link onPress={() => navigation.navigate('FareBreakdown')}>
          {translate('flight-summary.flight-summary-fare-breakdown-link')}
        </Link>
      </LinkWrapper>
    </AirBreakdownWrapper>
  );
}
