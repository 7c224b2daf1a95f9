import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { Link } from '@/components/Link';
import { openUrl } from '@/components/openUrl';
import { text, theme } from '@/components/theme';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';

const PaymentInfoLabelWrapper = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  column-gap: 5px;
`;

const Label = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const Value = styled(Label)`
  ${({ theme }) => theme.fonts.semiBold()}
`;

interface Props {
  label?: string | null;
  value?: string | null;
  icon?: string | null;
}

/** "Número: XXXX-1111" */
export const PaymentInfoLabel = ({ label, value, icon }: Props) => (
  <PaymentInfoLabelWrapper>
    {icon ? <Icon name={icon} size={12} /> : null}
    {label ? <Label>{`${label}:`}</Label> : null}
    <Value>{value}</Value>
  </PaymentInfoLabelWrapper>
);

const LinkWrapper = styled.View`
  align-items: flex-start;
  margin-top: 8px;
`;

/** Where who needs it asks for the tax credit. */
export const TaxCreditCertificate = () => (
  <LinkWrapper>
    <Link
      size={theme.sizes.s14}
      onPress={() => {
        openUrl(webLinks.TAX_CREDIT_CERTIFICATE_URL).catch(noop);
      }}
    >
      {translate('my-bookings.booking.payment-info.tax-credit-certificate')}
    </Link>
  </LinkWrapper>
);
