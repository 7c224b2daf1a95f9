import type { RouteProp } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { getPurchaseMercadoPagoPaymentId } from '@/store/shopping/purchaseMercadoPago';
import type { PaymentRoutes } from '../routes';
import { useLeaveCheckout } from '../useCancelButton';
import { MP_ERROR_MESSAGE, MP_PAYMENT_ERRORS } from './paymentErrors';

const Wrapper = styled.View`
  flex: 1;
  justify-content: space-between;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Picture = styled.Image.attrs({ source: images.user_review_form_error, resizeMode: 'contain' })`
  flex: 1;
  width: 100%;
`;

const Texts = styled.View`
  align-items: center;
  row-gap: 12px;
  padding: 0 20px;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'astral')}
  text-align: center;
`;

const Message = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  text-align: center;
`;

const Operation = styled.Text.attrs({ selectable: true })`
  ${text('bold', 's14', 'doveGray')}
  text-align: center;
`;

const ButtonArea = styled.View`
  margin: 40px 20px;
`;

/** The provider's payment has failed for good: whether the money comes back, and the way home. */
export function ErrorMercadoPagoPayment({
  route,
}: {
  route: RouteProp<PaymentRoutes, 'ErrorMercadoPagoPayment'>;
}) {
  const description = route.params?.errorDescription;
  const operations = useSelector(getPurchaseMercadoPagoPaymentId) ?? [];
  const leave = useLeaveCheckout();
  useHeader('', { blue: true, onBack: null });
  // Below lies the payment: nobody pays a second time while the first money is on its way.
  useHardwareBack(leave);

  return (
    <Wrapper>
      <Picture />
      <Texts>
        <Title>{translate('checkout.mercado-pago.error-screen.title')}</Title>
        <Message>
          {description
            ? MP_ERROR_MESSAGE[description]
            : translate('checkout.mercado-pago.error-screen.description.default')}
        </Message>
        {description === MP_PAYMENT_ERRORS.WITHOUT_REFUND &&
          operations.map((operation, index) => (
            <Operation key={operation}>
              {operations.length < 2
                ? translate('checkout.mercado-pago.error-screen.number-operation')(operation)
                : translate('checkout.mercado-pago.error-screen.numbers-operation')(operation, index + 1)}
            </Operation>
          ))}
      </Texts>
      <ButtonArea>
        <Button primary text={translate('label.accept')} onPress={leave} />
      </ButtonArea>
    </Wrapper>
  );
}
