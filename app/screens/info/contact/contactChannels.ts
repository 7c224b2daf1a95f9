import { appConstants } from '@/config/appConstants';
import { settings } from '@/config/settings';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { noop } from '@/helpers/noop';
import { type TextKey, translate } from '@/i18n/translate';
import { openAddress } from '@/platform/browser';

const channel = (title: TextKey, event: string, address: string) => ({
  title: translate(title) as string,
  action: () => {
    trackEventAnalytics(event, {
      [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION,
      [ParamsEvent.FLOW]: FlowEvent.CONTACT,
    });
    // The phone may have no app for calls or chats.
    openAddress(address).catch(noop);
  },
});

export const contactChannels = [
  channel('contactCenter.contacts.call', NameEvent.PHONE_CALL, appConstants.CALL_URL),
  channel(
    'contactCenter.contacts.whatsapp',
    NameEvent.WHATSAPP,
    `whatsapp://send?phone=${appConstants.TEL_WHATSAPP}`,
  ),
  channel('contactCenter.contacts.facebook', NameEvent.FACEBOOK, appConstants.FACEBOOK_URL),
  channel('contactCenter.contacts.airports', NameEvent.OFFICES_AIRPORTS, appConstants.OFFICES_AIRPORTS_URL),
  channel(
    'contactCenter.contacts.attention-channels',
    NameEvent.ATTENTION_CHANNELS,
    appConstants.ATTENTION_CHANNELS_URL,
  ),
];

export const NEWSLETTER_SUBSCRIPTION_PARAMS = {
  utm_source: 'App',
  utm_medium: 'App boton',
  utm_campaign: 'Newsletter APP',
  artid: settings.newsletterArticle,
};
