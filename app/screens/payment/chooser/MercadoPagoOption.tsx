import { useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { TextBold } from '@/components/TextBold';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Frame = styled.View`
  row-gap: 12px;
  padding: 20px 15px;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
`;

/** The way to the provider, which takes the payment on its own page. */
export function MercadoPagoOption() {
  const navigation = useNavigation();
  return (
    <Frame>
      <Title>{translate('checkout.mercado-pago.selected.title')}</Title>
      <TextBold initialText={translate('checkout.mercado-pago.selected.description')} fontSize={14} />
      <Button primary text={translate('label.next')} onPress={() => navigation.navigate('MercadoPago')} />
    </Frame>
  );
}
