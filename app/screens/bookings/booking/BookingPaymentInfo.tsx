import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Box } from '@/components/Box';
import { text } from '@/components/theme';
import { currencyTitles, isMiles } from '@/config/currencies';
import { IconNames } from '@/config/icons';
import { paymentTypes } from '@/config/payment';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { PaymentInfoLabel, TaxCreditCertificate } from '@/screens/confirmation/PaymentInfo';
import { PaymentMethodImage } from '@/screens/payment/options/PaymentMethodImage';
import * as payments from '@/store/postbooking/booking/payments';
import type { RootState } from '@/store/types';

const Content = styled.View`
  align-items: center;
  row-gap: 4px;
`;

const TransactionIdDisclaimer = styled.Text`
  ${text('italic', 's14', 'gray')}
  text-align: center;
`;

interface Props {
  /** The position of the payment in the booking. */
  index: number;
}

type Selector<Value> = (state: RootState, index: number) => Value;
const usePayment = <Value,>(selector: Selector<Value>, index: number) =>
  useSelector((state: RootState) => selector(state, index));

function Total({ index }: Props) {
  const currency = usePayment(payments.getBookingPaymentCurrencyByIndex, index);
  const total = usePayment(payments.getBookingPaymentTotalByIndex, index);
  return (
    <PaymentInfoLabel
      label={translate('my-bookings.booking.payment-info.total')}
      value={`${currency} ${total}`}
    />
  );
}

/** In cash, at a payment network: until it is paid, the code to pay it with. */
export function AFOPSInfo({ index }: Props) {
  const status = usePayment(payments.getBookingPaymentStatus, index);
  const code = usePayment(payments.getBookingPaymentTransactionId, index);
  if (status !== 'PENDING') {
    return (
      <>
        <Total index={index} />
        <TaxCreditCertificate />
      </>
    );
  }
  return (
    <>
      <PaymentInfoLabel icon={IconNames.Wallet} value={code} />
      <TransactionIdDisclaimer>
        {translate('my-bookings.booking.payment-info.afops.transaction-id')}
      </TransactionIdDisclaimer>
      <Total index={index} />
    </>
  );
}

export const CreditCardInfo = ({ index }: Props) => (
  <>
    <PaymentInfoLabel
      label={translate('my-bookings.booking.payment-info.card')}
      value={usePayment(payments.getPaymentCardMaskByIndex, index)}
    />
    <Total index={index} />
    <TaxCreditCertificate />
  </>
);

export const MercadoPagoInfo = ({ index }: Props) => (
  <>
    <PaymentInfoLabel
      label={translate('purchase-confirmation.mercado-pago.operation-number')}
      value={usePayment(payments.getBookingPaymentsAuthorizationCode, index)}
    />
    <Total index={index} />
    <TaxCreditCertificate />
  </>
);

const details: Partial<Record<string, typeof CreditCardInfo>> = {
  [paymentTypes.ALTERNATIVE_FORM_OF_PAYMENTS]: AFOPSInfo,
  [paymentTypes.EXTERNAL]: MercadoPagoInfo,
};

/** Miles come out of the member's account: there is no card, and nothing to deduct from taxes. */
const MilesInfo = ({ index }: Props) => (
  <Box title={translate('my-bookings.booking.payment-info.paid-with')(translate('label.award'))}>
    <Content>
      <PaymentInfoLabel
        label={translate('my-bookings.booking.payment-info.total')}
        value={`${numberWithDot(usePayment(payments.getBookingPaymentTotalByIndex, index))} ${currencyTitles.MILES}`}
      />
    </Content>
  </Box>
);

function MoneyInfo({ index }: Props) {
  const typeName = usePayment(payments.getPaymentTypeName, index);
  const Details = details[usePayment(payments.getPaymentType, index)] ?? CreditCardInfo;
  return (
    <Box title={translate('my-bookings.booking.payment-info.paid-with')(typeName)}>
      <Content>
        <PaymentMethodImage
          method={usePayment(payments.getBookingPaymentCode, index) ?? undefined}
          withBorder={false}
        />
        <PaymentInfoLabel value={usePayment(payments.getPaymentCodeName, index)} />
        <Details index={index} />
      </Content>
    </Box>
  );
}

/** How one part of the booking was paid, or waits to be. */
export const BookingPaymentInfo = ({ index }: Props) =>
  isMiles(usePayment(payments.getBookingPaymentCurrencyByIndex, index)) ? (
    <MilesInfo index={index} />
  ) : (
    <MoneyInfo index={index} />
  );
