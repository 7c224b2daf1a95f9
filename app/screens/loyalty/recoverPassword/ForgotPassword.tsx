import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { openUrl } from '@/components/openUrl';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { LawLine } from './LawLine';
import { LoyaltyUserNumberForm } from './LoyaltyUserNumberForm';
import { Paragraph, Underlined, Wrapper } from './recoverPassword.styles';

export const ForgotPassword = () => (
  <Screen color={theme.colors.white} bottom>
    <KeyboardAvoidingViewHOC>
      <Wrapper testID="wrapper">
        <Paragraph testID="key">
          {translate('recover-password.temporary-key')}
          <Underlined
            accessibilityRole="link"
            onPress={() => openUrl(webLinks.LOYVEX_FORGOTTEN_PASSWORD).catch(noop)}
            testID="link"
          >
            {translate('recover-password.entry-link')}
          </Underlined>
        </Paragraph>
        <LoyaltyUserNumberForm
          initialData={{ userNumber: '' }}
          onSubmit={noop}
          testID="loyalty-user-number-form"
        />
        <LawLine />
      </Wrapper>
    </KeyboardAvoidingViewHOC>
  </Screen>
);
