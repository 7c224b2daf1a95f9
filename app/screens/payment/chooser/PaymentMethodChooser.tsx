import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Collapsible } from '@/components/Collapsible';
import { useFeatures } from '@/components/FeatureFlags';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { filterAndSortArrayByOrderProp } from '@/helpers/paymentOptionsOrder';
import { translate } from '@/i18n/translate';
import { resetBookings } from '@/store/postbooking/booking/slice';
import * as flightSummary from '@/store/shopping/flightSummary/selectors';
import { mercadoPagoIsEnabledAsPaymentOption } from '@/store/shopping/paymentOptions/selectors';
import { getPaymentOptionsOrderRules } from '@/store/shopping/paymentOptionsOrder';
import { getMultipleOptions, isMercadoPagoPayment } from '@/store/shopping/payments/selectors';
import {
  resetPayments,
  updateMercadoPagoOption,
  updateMultipleOptions,
} from '@/store/shopping/payments/slice';
import type { RootState } from '@/store/types';
import { DocumentDataProvider } from '../payer/DocumentData';
import { SimplePaymentOptions } from '../SimplePaymentOptions';
import { useHeldReservation } from '../step/useHeldReservation';
import { MultiplePaymentOptions } from '../twoCards/MultiplePaymentOptions';
import { MercadoPagoOption } from './MercadoPagoOption';
import { MethodButton, mercadoPagoLook } from './MethodButton';
import type { TripPaymentProps } from './PaymentScrollView';

const Content = styled.View`
  flex: 1;
  padding-bottom: 20px;
`;

const Hint = styled.Text`
  ${text('regular', 's14', 'gray')}
  margin: 15px 15px 5px;
`;

const Row = styled.View`
  margin: 5px 15px;
`;

/** The codes by which the airline orders the ways to pay. */
const ONE_CARD = 'P1T';
const TWO_CARDS = 'P2T';
const MERCADO_PAGO = 'MP';

const buttons = {
  [ONE_CARD]: {
    text: translate('label.one-card'),
    description: translate('checkout.mercado-pago.payment-method.one-card.description'),
    icon: IconNames.CreditCard,
    iconColored: true,
    testID: 'one-card-button',
  },
  [MERCADO_PAGO]: { ...mercadoPagoLook, testID: 'mercado-pago-button' },
  [TWO_CARDS]: {
    text: translate('label.two-cards'),
    description: translate('checkout.mercado-pago.payment-method.two-cards.description'),
    icon: IconNames.Cards,
    iconColored: true,
    testID: 'two-cards-button',
  },
};

type Method = keyof typeof buttons;

/** The store says it: an expired session empties it, and whoever comes back from there starts anew. */
function getMethod(state: RootState): Method {
  if (isMercadoPagoPayment(state)) return MERCADO_PAGO;
  return getMultipleOptions(state) ? TWO_CARDS : ONE_CARD;
}

/** Two cards pay a trip of adults; that of a whole family only once the airline allows it. */
function useTwoCards(): boolean {
  const { multiple_payment, multiple_payment_all_passengers } = useFeatures();
  const passengers = useSelector(flightSummary.getPassengers);
  const areAdults = !passengers?.chdCount && !passengers?.infCount;
  return multiple_payment && (multiple_payment_all_passengers || areAdults);
}

/** One card, two, or the provider: what belongs to the choice opens below. */
export function PaymentMethodChooser(block: TripPaymentProps) {
  const dispatch = useDispatch();
  const [isChosen, setChosen] = useState(false);
  const stored = useSelector(getMethod);
  const method = isChosen ? stored : undefined;
  const order = filterAndSortArrayByOrderProp(useSelector(getPaymentOptionsOrderRules));
  const isProviderEnabled = useSelector(mercadoPagoIsEnabledAsPaymentOption);
  // The provider is paid for a new reservation: one that is there already is paid by card.
  const isHeld = useHeldReservation();
  const isOffered = {
    [ONE_CARD]: true,
    [MERCADO_PAGO]: isProviderEnabled && !isHeld,
    [TWO_CARDS]: useTwoCards(),
  };

  const choose = (chosen: Method) => {
    dispatch(resetPayments());
    dispatch(updateMultipleOptions(chosen === TWO_CARDS));
    if (chosen === MERCADO_PAGO) {
      dispatch(updateMercadoPagoOption(true));
      dispatch(resetBookings());
    }
    setChosen(true);
  };

  return (
    <Collapsible title={translate('checkout.your-payment')} isExpanded isWider fullHeight>
      <Content>
        <Hint>{translate('checkout.choose-your-payment-method')}</Hint>
        {order.map(({ code }) => (
          <Row key={code}>
            {isOffered[code as Method] && (
              <MethodButton
                {...buttons[code as Method]}
                toggled={code === method}
                accessibilityState={{ selected: code === method }}
                onPress={() => choose(code as Method)}
              />
            )}
          </Row>
        ))}
        {method === ONE_CARD && <SimplePaymentOptions {...block} />}
        {method === TWO_CARDS && (
          <DocumentDataProvider>
            <MultiplePaymentOptions {...block} />
          </DocumentDataProvider>
        )}
        {method === MERCADO_PAGO && <MercadoPagoOption />}
      </Content>
    </Collapsible>
  );
}
