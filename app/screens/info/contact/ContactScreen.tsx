import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { HeaderImage } from '@/components/HeaderImage';
import { Icon } from '@/components/Icon';
import { images } from '@/components/images';
import { openUrl } from '@/components/openUrl';
import { Screen } from '@/components/Screen';
import { ShadowBox } from '@/components/ShadowBox';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { contactChannels, NEWSLETTER_SUBSCRIPTION_PARAMS } from './contactChannels';

const Content = styled.View`
  padding: 20px 16px 32px;
`;

const TitleRow = styled.View<{ $centered: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: ${({ $centered }) => ($centered ? 'center' : 'flex-start')};
  column-gap: 12px;
  margin-bottom: 12px;
`;

const Heading = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'astral')}
  flex-shrink: 1;
`;

const Channels = styled.View`
  row-gap: 12px;
`;

const Card = styled(ShadowBox)`
  margin-top: 28px;
  padding: 16px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.white};
`;

interface Props {
  icon: string;
  title: string;
  centered?: boolean;
  children?: ReactNode;
}

const ContactBox = ({ icon, title, centered = true, children }: Props) => (
  <>
    <TitleRow $centered={centered}>
      <Icon name={icon} size={30} color={theme.colors.astral} testID="icon" />
      <Heading>{title}</Heading>
    </TitleRow>
    {children}
  </>
);

const ContactCard = (props: Props) => (
  <Card>
    <ContactBox {...props} centered={false} />
  </Card>
);

/** Every way to reach the airline. The menu and the logo above it are the home stack's. */
export function ContactScreen() {
  const onOpenNewsletterPressed = () =>
    openUrl(webLinks.NEWSLETTER_SUBSCRIPTION_URL, NEWSLETTER_SUBSCRIPTION_PARAMS).catch(noop);
  return (
    <Screen color={theme.colors.white}>
      <ScrollView>
        <HeaderImage asset={images.contact_header} />
        <Content>
          <ContactBox icon={IconNames.CallCenter} title={translate('contactCenter.header')}>
            <Channels>
              {contactChannels.map(({ title, action }) => (
                <Button key={title} primary text={title} onPress={action} />
              ))}
            </Channels>
          </ContactBox>
          <ContactCard icon={IconNames.Mail} title={translate('contactCenter.subscribe.title')}>
            <Button text={translate('contactCenter.subscribe.button')} onPress={onOpenNewsletterPressed} />
          </ContactCard>
        </Content>
      </ScrollView>
    </Screen>
  );
}
