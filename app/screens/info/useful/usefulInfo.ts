import { cmsContents } from '@/config/cmsContents';
import { IconNames } from '@/config/icons';
import { webLinks } from '@/config/webLinks';
import { translate } from '@/i18n/translate';

/** What travellers ask before they fly: pages of the airline's site, and one that the app shows itself. */
export const usefulInfo = [
  {
    iconName: IconNames.CreditCard,
    title: translate('usefulInformation.promotions'),
    url: webLinks.BANK_PROMOTIONS,
  },
  {
    iconName: IconNames.Luggage,
    title: translate('usefulInformation.luggage'),
    url: webLinks.CHECKOUT_BAG_CONDITIONS_URL,
  },
  { iconName: IconNames.BabyBuggy, title: translate('usefulInformation.minors'), url: webLinks.MINORS },
  { iconName: IconNames.Pet, title: translate('usefulInformation.pets'), content: cmsContents.PET },
  {
    iconName: IconNames.FormatList,
    title: translate('usefulInformation.travelers-tips'),
    url: webLinks.TRAVELLERS_QUESTIONS,
  },
];
