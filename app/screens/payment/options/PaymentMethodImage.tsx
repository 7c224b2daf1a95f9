import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { upright } from '@/components/theme';
import { buildConfig } from '@/config/buildConfig';
import { cdnAssetFolders } from '@/config/cdnAssetFolders';
import { getPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';

interface Props {
  method?: string;
  /** A bank: its logo stands for the card brands behind it. */
  issuer?: string | null;
  withBorder?: boolean;
}

const width = upright.width / 5;
const folder = `${buildConfig.CONTENT_CDN_BASE_URL}/${cdnAssetFolders.PAYMENT_METHODS_ASSETS}`;

const Tile = styled.View<{ $border: boolean }>`
  align-items: center;
  justify-content: center;
  width: ${width}px;
  height: ${(width * 2) / 3}px;
  margin-right: 5px;
  border: ${({ theme, $border }) => ($border ? `1px solid ${theme.colors.alto}` : '0')};
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Logo = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 80%;
  height: 60%;
`;

/** The logo of a card brand or of a bank. */
export function PaymentMethodImage({ method, issuer, withBorder = true }: Props) {
  const code = issuer || method || '';
  const entry = useSelector(getPaymentMethods).find((known) => known.code === code);
  return (
    <Tile $border={withBorder}>
      <Logo
        source={{ uri: entry?.imageLogo ?? `${folder}/${encodeURIComponent(code)}.png` }}
        accessibilityLabel={entry?.name ?? code}
        testID="payment-method-image"
      />
    </Tile>
  );
}
