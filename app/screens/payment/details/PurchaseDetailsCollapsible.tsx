import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { currencyTitles } from '@/config/currencies';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import {
  getAncillariesDetailsData,
  getAncillariesGenerationDetailsData,
} from '@/store/shopping/ancillaries/details';
import { getFareDetailsData } from '@/store/shopping/flightSummary/fareDetails';
import { getInterestDetailsData } from '@/store/shopping/payments/interest';
import { getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import { DetailBreakdown } from './DetailBreakdown';
import { DetailsCollapsible } from './DetailsCollapsible';
import { purchaseTotal } from './purchaseTotal';
import { SelectedPaymentOptionBox } from './SelectedPaymentOptionBox';

interface Props {
  /** The extras: those that have been sent, or with `temporal` those that are being chosen. */
  ancillaries?: boolean;
  temporal?: boolean;
  fares?: boolean;
  /** What paying in months adds, and how it is paid. */
  paymentOption?: boolean;
  /** The extras are paid in miles, without a fare. */
  isAwardAncillaries?: boolean;
}

const OptionArea = styled.View`
  margin-top: 24px;
`;

/** The price of a purchase, with everything that is in it. */
export function PurchaseDetailsCollapsible({
  ancillaries,
  temporal,
  fares,
  paymentOption,
  isAwardAncillaries,
}: Props) {
  const extras = useSelector(temporal ? getAncillariesDetailsData : getAncillariesGenerationDetailsData);
  const fare = useSelector(getFareDetailsData);
  const interest = useSelector(getInterestDetailsData);
  const isChosen = useSelector(getSelectedPaymentOptions).some((selection) => !isEmpty(selection));

  const breakdowns = [ancillaries && extras, fares && fare, paymentOption && interest].filter(
    (breakdown) => !!breakdown,
  );
  const total = purchaseTotal(breakdowns);
  const price = isAwardAncillaries
    ? {
        currency: currencyTitles.MILES,
        amount: translate('ancillaries-and-miles.purchase-details-miles')(total.amount),
      }
    : total;

  return (
    <DetailsCollapsible {...price}>
      <DetailBreakdown {...price} listData={breakdowns.map(({ details }) => details)} />
      {paymentOption && isChosen && (
        <OptionArea>
          <SelectedPaymentOptionBox />
        </OptionArea>
      )}
    </DetailsCollapsible>
  );
}
