import { useNavigation } from '@react-navigation/native';
import { useSelector, useStore } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { isPage } from '@/components/openUrl';
import { TextBold } from '@/components/TextBold';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { ONE_THOUSAND } from '@/helpers/time';
import { translate } from '@/i18n/translate';
import { isInAppBrowserAvailable, openInAppBrowser } from '@/platform/browser';
import { ifConnected } from '@/platform/network';
import { isFetchingBooking } from '@/store/postbooking/booking/selectors';
import {
  getMercadoPagoEpochExpirationDateReserve,
  getMercadoPagoRedirectUrl,
  getMercadoPagoTimeToCompleteReserve,
} from '@/store/shopping/purchaseGeneration/selectors';
import { isFetchingPurchaseMercadoPago } from '@/store/shopping/purchaseMercadoPago';
import type { RootState } from '@/store/types';
import { ProviderFrame } from './ProviderFrame';
import { usePaymentReturn } from './usePaymentReturn';

const bullet = theme.sizeNumber(22);

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's18', 'blue')}
`;

const BoxWrapper = styled.View`
  row-gap: 14px;
  padding: 16px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.zumthor};
`;

const Subtitle = styled.Text`
  ${text('semiBold', 's16', 'astral')}
`;

const InstructionWrapper = styled.View`
  flex-direction: row;
  column-gap: 10px;
`;

const InstructionBullet = styled.View`
  align-items: center;
  justify-content: center;
  width: ${bullet}px;
  height: ${bullet}px;
  border-radius: ${bullet / 2}px;
  background-color: ${({ theme }) => theme.colors.astral};
`;

const InstructionNumber = styled.Text.attrs({ maxFontSizeMultiplier: 1.1 })`
  ${text('semiBold', 's12', 'white')}
`;

const InstructionTextWrapper = styled.View`
  flex: 1;
`;

const instructions = [
  translate('checkout.mercado-pago.instructions-screen.instructions.first'),
  translate('checkout.mercado-pago.instructions-screen.instructions.second'),
  translate('checkout.mercado-pago.instructions-screen.instructions.third'),
];

/** The seats are kept for a while. Without a deadline nobody knows for how long, and nobody pays. */
const reserveIsAvailable = (state: RootState) =>
  (getMercadoPagoEpochExpirationDateReserve(state) || 0) >
  Math.floor(Date.now() / ONE_THOUSAND) * ONE_THOUSAND;

/** The trip is booked and waits for its payment on the provider's page. */
export function InstructionsPayment() {
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const minutes = useSelector(getMercadoPagoTimeToCompleteReserve);
  const isLoading = [useSelector(isFetchingBooking), useSelector(isFetchingPurchaseMercadoPago)].some(
    Boolean,
  );
  const refresh = usePaymentReturn();

  useHeader(translate('label.reserve'), { blue: true, onBack: null });
  useHardwareBack(noop);

  const openProvider = async (url: string) => {
    if (!(await isInAppBrowserAvailable())) return;
    const { blue, white, black } = theme.colors;
    const { wasClosed } = await openInAppBrowser(url, { bar: blue, buttons: white, secondaryBar: black });
    if (wasClosed) refresh();
  };

  const pay = () => {
    const url = getMercadoPagoRedirectUrl(getState());
    if (reserveIsAvailable(getState())) {
      if (isPage(url)) openProvider(url).catch(noop);
      return;
    }
    navigation.navigate('ExpiredReservation');
    // A payment of the last minute may be confirmed by now: nobody buys the trip a second time.
    ifConnected(refresh);
  };

  return (
    <ProviderFrame isLoading={isLoading}>
      <Title>{translate('checkout.mercado-pago.instructions-screen.title')}</Title>
      {minutes !== null && (
        <Alert
          type={AlertTypes.Warning}
          iconName={IconNames.Alert}
          label={translate('checkout.mercado-pago.selected.warning-alert')(Math.floor(minutes))}
        />
      )}
      <BoxWrapper>
        <Subtitle>{translate('checkout.mercado-pago.instructions-screen.subtitle')}</Subtitle>
        {instructions.map((instruction, index) => (
          <InstructionWrapper key={instruction}>
            <InstructionBullet>
              <InstructionNumber>{index + 1}</InstructionNumber>
            </InstructionBullet>
            <InstructionTextWrapper>
              <TextBold initialText={instruction} fontSize={14} />
            </InstructionTextWrapper>
          </InstructionWrapper>
        ))}
      </BoxWrapper>
      <Button primary text={translate('checkout.mercado-pago.instructions-screen.button')} onPress={pay} />
    </ProviderFrame>
  );
}
