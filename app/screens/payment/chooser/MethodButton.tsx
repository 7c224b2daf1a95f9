import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { IconSVGName } from '@/components/Icon';
import { text, theme } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Badge = styled.View`
  position: absolute;
  top: 8px;
  right: 8px;
  padding: 2px 8px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

const BadgeText = styled.Text`
  ${text('semiBold', 's11', 'white')}
`;

/** How a payment at the provider looks, as a choice and on the screens that follow it. */
export const mercadoPagoLook = {
  text: translate('checkout.mercado-pago.payment-method.mercado-pago.label'),
  description: translate('checkout.mercado-pago.payment-method.mercado-pago.description'),
  icon: IconSVGName.MercadoPago,
  isNew: true,
};

/** A way to pay. */
export const MethodButton = ({ isNew, ...button }: ComponentProps<typeof Button> & { isNew?: boolean }) => (
  <>
    <Button {...button} fontSize={theme.sizeNumber(16)} padding="20px" transparentBackground />
    {isNew && (
      <Badge pointerEvents="none">
        <BadgeText>
          {translate('milesAndCurrency.search-results.miles-and-currency-offers.new-label')}
        </BadgeText>
      </Badge>
    )}
  </>
);
