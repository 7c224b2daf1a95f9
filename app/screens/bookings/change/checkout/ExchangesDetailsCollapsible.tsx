import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { DottedLine } from '@/components/DottedLine';
import { currencyTypes } from '@/config/currencies';
import { isEmpty } from '@/helpers/isEmpty';
import { Total } from '@/screens/payment/details/DetailBreakdown';
import { DetailsCollapsible } from '@/screens/payment/details/DetailsCollapsible';
import { SelectedPaymentOptionBox } from '@/screens/payment/details/SelectedPaymentOptionBox';
import { FareText, FareWrapper } from '@/screens/search/summary/Fare.styles';
import { getExchangesDetails } from '@/store/shopping/flightSummary/exchangeDetails';
import { getFlightSummaryTotal, getSummaryMetadataCurrency } from '@/store/shopping/flightSummary/selectors';
import { getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';

const Entries = styled.View`
  row-gap: 6px;
`;

const SelectedPaymentOptionBoxWrapper = styled.View`
  margin-top: 24px;
`;

/** What the change costs, and how it is going to be paid. */
export function ExchangesDetailsCollapsible() {
  const price = {
    amount: useSelector(getFlightSummaryTotal) ?? 0,
    currency: useSelector(getSummaryMetadataCurrency) ?? currencyTypes.ARS,
  };
  // The total stands above them already.
  const entries = useSelector(getExchangesDetails)[0]?.entries ?? [];
  const isChosen = useSelector(getSelectedPaymentOptions).some((selection) => !isEmpty(selection));
  return (
    <DetailsCollapsible {...price}>
      <Total {...price} />
      <DottedLine withVerticalMargin />
      <Entries>
        {entries.map(({ title, price: part }) => (
          <FareWrapper key={title}>
            <FareText>{title}</FareText>
            <FareText>{part}</FareText>
          </FareWrapper>
        ))}
      </Entries>
      <DottedLine withVerticalMargin />
      {isChosen && (
        <SelectedPaymentOptionBoxWrapper>
          <SelectedPaymentOptionBox />
        </SelectedPaymentOptionBoxWrapper>
      )}
    </DetailsCollapsible>
  );
}
