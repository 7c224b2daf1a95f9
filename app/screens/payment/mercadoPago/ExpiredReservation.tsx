import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { resetToSearchFlights } from '@/components/navigation/resets';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { text, theme } from '@/components/theme';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import type { AppDispatch } from '@/store/types';
import { clearCheckout } from '../clearCheckout';

const Wrapper = styled.View`
  flex: 1;
  justify-content: flex-end;
  row-gap: 16px;
  padding: 20px;
`;

const Picture = styled.Image.attrs({ source: images.expired_reservation, resizeMode: 'contain' })`
  align-self: center;
  width: 75%;
  height: 65%;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's17', 'astral')}
  text-align: center;
`;

const Description = styled.Text`
  ${text('regular', 's14', 'gray')}
  text-align: center;
`;

/** The time to pay is over: the seats are gone, and nothing was charged. */
export function ExpiredReservation() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  useHeader(undefined, { blue: true });
  useHardwareBack(noop);

  const searchAgain = () => {
    dispatch(clearCheckout());
    resetToSearchFlights(navigation);
  };

  return (
    <Screen color={theme.colors.white}>
      <Wrapper>
        <Picture />
        <Title>{translate('checkout.mercado-pago.expired-reservation.title')}</Title>
        <Description>{translate('checkout.mercado-pago.expired-reservation.description')}</Description>
        <Button
          primary
          text={translate('checkout.mercado-pago.expired-reservation.button')}
          onPress={searchAgain}
        />
      </Wrapper>
    </Screen>
  );
}
