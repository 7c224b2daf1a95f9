import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useSelector, useStore } from 'react-redux';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { MercadoPago } from '../payer/MercadoPago';
import type { MercadoPagoRoutes } from '../routes';
import { UntilPaid } from '../UntilPaid';
import { useLeaveCheckout } from '../useCancelButton';
import { ProviderFrame } from './ProviderFrame';
import { useProviderPurchase } from './useProviderPurchase';

const Heading = styled.View`
  row-gap: 6px;
`;

const TitleWrapper = styled.View`
  flex-direction: row;
  align-items: center;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
  flex-shrink: 1;
`;

const Subtitle = styled.Text`
  ${text('regular', 's14', 'gray')}
`;

/** Who pays at the provider: the airline needs it for the invoice. */
export function FormPayment({ route }: NativeStackScreenProps<MercadoPagoRoutes, 'FormPayment'>) {
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const { pay, isReserved } = useProviderPurchase();
  const leave = useLeaveCheckout();

  // Whoever leaves while a trip is being booked never hears of it.
  const onBack = () => {
    if (isFetchingPurchaseGeneration(getState())) return;
    if (isReserved) leave();
    else navigation.goBack();
  };
  useHeader(translate('label.reserve'), {
    blue: true,
    onBack,
    icon: isReserved ? IconNames.Home : undefined,
  });
  useHardwareBack(onBack);

  return (
    <ProviderFrame
      isLoading={useSelector(isFetchingPurchaseGeneration)}
      errorMessage={route.params?.errorMessage}
      isReserved={isReserved}
      form={
        <UntilPaid isPaid={isReserved} onLeave={leave}>
          <MercadoPago onSubmit={pay} />
        </UntilPaid>
      }
    >
      {!isReserved && (
        <Heading>
          <TitleWrapper>
            <Icon name={IconNames.Receipt} size={22} right={8} />
            <Title>{translate('checkout.mercado-pago.form-payment.header.title')}</Title>
          </TitleWrapper>
          <Subtitle>{translate('checkout.mercado-pago.form-payment.header.description')}</Subtitle>
        </Heading>
      )}
    </ProviderFrame>
  );
}
