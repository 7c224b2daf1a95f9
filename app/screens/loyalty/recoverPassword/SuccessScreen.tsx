import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { Notice, Paragraph, Picture, Texts, Title } from './recoverPassword.styles';

export const SuccessScreen = () => (
  <Screen color={theme.colors.white} bottom>
    <Notice testID="wrapper">
      <Picture source={images.success_password} />
      <Texts testID="wrapper-text">
        <Title testID="title">{translate('success-password.title')}</Title>
        <Paragraph $centered testID="text">
          {translate('success-password.message')}
        </Paragraph>
      </Texts>
      <Button primary text={translate('success-password.button')} />
    </Notice>
  </Screen>
);
