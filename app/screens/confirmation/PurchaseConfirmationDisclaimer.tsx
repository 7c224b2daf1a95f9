import styled from 'styled-components/native';
import { openUrl } from '@/components/openUrl';
import { text } from '@/components/theme';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';

const Disclaimer = styled.View`
  background-color: ${({ theme }) => theme.colors.zumthor};
`;

const DisclaimerText = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  margin: 20px;
  text-align: justify;
`;

const DisclaimerLink = styled.Text.attrs({ accessibilityRole: 'link' })`
  color: ${({ theme }) => theme.colors.blue};
  text-decoration: underline;
  text-decoration-color: ${({ theme }) => theme.colors.blue};
`;

/** Which receipt counts as an invoice, and where to ask for the certificate. */
export const PurchaseConfirmationDisclaimer = () => (
  <Disclaimer>
    <DisclaimerText>
      {translate('purchase-confirmation.disclaimer[0]')}
      <DisclaimerLink onPress={() => openUrl(webLinks.FISCAL_CREDIT_DISCLAIMER_URL).catch(noop)}>
        {translate('purchase-confirmation.disclaimer[1]')}
      </DisclaimerLink>
    </DisclaimerText>
  </Disclaimer>
);
