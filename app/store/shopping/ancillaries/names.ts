import { translate } from '@/i18n/translate';

/** The names of extras that come without one, by code. */
export const ANCILLARY_NAMES: Readonly<Record<string, string>> = {
  '0GP': translate('ancillaries.name.first-additional-luggage'),
  '0GV': translate('ancillaries.name.second-additional-luggage'),
  '0LK': translate('ancillaries.name.third-additional-luggage'),
  '0F2': translate('ancillaries.name.sport-luggage'),
  '0F8': translate('ancillaries.name.musical-luggage'),
  '0FC': translate('ancillaries.name.media-luggage'),
  '0FA': translate('ancillaries.name.other-luggage'),
  '0LM': translate('ancillaries.name.vip-lounge'),
};
