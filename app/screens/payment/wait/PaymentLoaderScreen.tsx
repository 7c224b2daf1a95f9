import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { LoadingBar } from '@/animations/LoadingBar';
import { images } from '@/components/images';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { text, theme } from '@/components/theme';
import { settings } from '@/config/settings';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { closeInAppBrowser } from '@/platform/browser';
import type { PaymentRoutes } from '../routes';
import { useProviderPayment } from './useProviderPayment';

const TITLES_CHECKOUT = [
  translate('checkout.loader-1'),
  translate('checkout.loader-2'),
  translate('checkout.loader-3'),
  translate('checkout.loader-4'),
  translate('checkout.loader-5'),
];

const TITLES_EXCHANGE_WITHOUT_CHARGE = [
  translate('exchange.loader.loader-1'),
  translate('exchange.loader.loader-2'),
  translate('exchange.loader.loader-3'),
  translate('exchange.loader.loader-4'),
  translate('exchange.loader.loader-5'),
];

const pictures = [
  images.payment_loader1,
  images.payment_loader2,
  images.payment_loader3,
  images.payment_loader4,
  images.payment_loader5,
];

const stepDuration = 12_000;

const LoaderWrapper = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: 0 24px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Background = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 100%;
  height: 45%;
  margin-bottom: 20px;
`;

const Title = styled.Text.attrs({ accessibilityLiveRegion: 'polite' })`
  ${text('bold', 's18', 'blue')}
  margin-top: 14px;
  text-align: center;
`;

const SubTitle = styled.Text`
  ${text('regular', 's14', 'gray')}
  margin-top: 8px;
  text-align: center;
`;

/** A purchase is under way. Nobody leaves this screen: whoever sent the purchase closes it. */
export function PaymentLoaderScreen({ route }: { route: RouteProp<PaymentRoutes, 'PaymentLoader'> }) {
  const navigation = useNavigation();
  const [step, setStep] = useState(0);
  const isFree = route.params?.exchangesWithoutCharge ?? false;
  const titles = isFree ? TITLES_EXCHANGE_WITHOUT_CHARGE : TITLES_CHECKOUT;

  useHeader('', { blue: true, onBack: null });
  useLayoutEffect(() => {
    const headerStyle = { backgroundColor: theme.colors.headerBlue };
    navigation.setOptions({ gestureEnabled: false, headerStyle });
  }, [navigation]);
  useHardwareBack(noop);

  useEffect(() => {
    const rotation = setInterval(
      () => setStep((current) => Math.min(current + 1, pictures.length - 1)),
      stepDuration,
    );
    return () => clearInterval(rotation);
  }, []);

  useEffect(() => {
    closeInAppBrowser().catch(noop);
  }, []);
  useProviderPayment();

  return (
    <SafeAreaView
      edges={['bottom', 'left', 'right']}
      style={{ flex: 1, backgroundColor: theme.colors.white }}
    >
      <LoaderWrapper testID="payment-loader">
        <Background source={pictures[step]} />
        <LoadingBar still={settings.automatedRun === 'true'} />
        <Title>{titles[step]}</Title>
        <SubTitle>{translate('checkout.loader-subtitle')}</SubTitle>
      </LoaderWrapper>
    </SafeAreaView>
  );
}
