import { ancillaryGroupCodes } from '@/config/ancillaries';
import { cmsContents } from '@/config/cmsContents';
import { translate } from '@/i18n/translate';
import * as offer from '@/store/shopping/ancillaries/offerSelectors';

const { ADDITIONAL_LUGGAGE, SPECIAL_LUGGAGE, HAND_LUGGAGE, VELLUN_LOUNGE } = ancillaryGroupCodes;

/** The kinds of extras in the order in which they are shown, whatever the offer's is. */
export const sectionCodes = [ADDITIONAL_LUGGAGE, SPECIAL_LUGGAGE, HAND_LUGGAGE, VELLUN_LOUNGE] as const;
export type SectionCode = (typeof sectionCodes)[number];

/** What the offer says of a kind of extras goes before the fixed description, whose first piece is bold. */
export const ANCILLARY_SECTIONS = {
  [ADDITIONAL_LUGGAGE]: {
    title: translate('ANCILLARIES'),
    fixedDescription: ['', translate('ancillaries.description.additional')],
    getPassengers: offer.getAdditionalAncillariesPassengers,
    getDescription: offer.getAdditionalAncillariesDescription,
    terms: cmsContents.TERMS_ADDITIONAL_LUGGAGE,
  },
  [SPECIAL_LUGGAGE]: {
    title: translate('SPECIAL-LUGGAGE'),
    fixedDescription: [
      translate('ancillaries.description.special-luggage[0]'),
      translate('ancillaries.description.special-luggage[1]'),
    ],
    getPassengers: offer.getSpecialAncillariesPassengers,
    getDescription: offer.getSpecialAncillariesDescription,
    terms: undefined,
  },
  [HAND_LUGGAGE]: {
    title: translate('HAND-LUGGAGE'),
    fixedDescription: ['', translate('ancillaries.description.hand-luggage')],
    getPassengers: offer.getHandAncillariesPassengers,
    getDescription: offer.getHandAncillariesDescription,
    terms: undefined,
  },
  [VELLUN_LOUNGE]: {
    title: translate('VELLUN-LOUNGE'),
    fixedDescription: ['', translate('ancillaries.description.vellun-lounge')],
    getPassengers: offer.getVellunLoungeAncillariesPassengers,
    getDescription: offer.getVellunLoungeAncillariesDescription,
    terms: cmsContents.TERMS_VIP_LOUNGE,
  },
} as const;
