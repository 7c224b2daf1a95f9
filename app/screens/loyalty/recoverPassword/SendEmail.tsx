import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { obfuscateEmail } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { Notice, Paragraph, Picture, Title, Underlined } from './recoverPassword.styles';

/** Where the code went; not known until there is a request that sends one. */
const address = '';

export function SendEmail() {
  const sender = translate('send-email.email');
  const [before, after] = translate('send-email.email-verification-text')(sender).split(sender);
  return (
    <Screen color={theme.colors.white} bottom>
      <Notice>
        <Picture source={images.forgot_password} />
        <Title>{translate('send-email.title')}</Title>
        <Paragraph $centered testID="text-part-1">
          {translate('send-email.text-email-sent')(obfuscateEmail(address))}
        </Paragraph>
        <Paragraph $centered testID="text-part-2">
          {before}
          <Underlined>{sender}</Underlined>
          {after}
        </Paragraph>
        <Button primary text={translate('send-email.button-text')} />
      </Notice>
    </Screen>
  );
}
