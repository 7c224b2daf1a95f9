import { buildConfig } from './buildConfig';

/** A page of the content service and its complete address. */
export interface ContentDescriptor {
  type: string;
  url: string;
}

const terms = (name: string) => `${buildConfig.CMS_API_BASE_URL}/api/terms_conditions?url=${name}`;

/** The pages that the airline's editors write and the app shows as its own. */
export const cmsContents = {
  PET: {
    type: 'pet',
    url: `${buildConfig.CMS_API_BASE_LANDING_URL}/api/landing_pages?url=/adicionales/mascota-a-bordo`,
  },
  TERMS_ADDITIONAL_LUGGAGE: { type: 'terms_additional_luggage', url: terms('additional_luggage') },
  TERMS_VIP_LOUNGE: { type: 'terms_vip_lounge', url: terms('vip_lounge') },
  TERMS_BOOKING: { type: 'terms_booking', url: terms('booking_terms_and_conditions') },
  TERMS_CHECK_IN: { type: 'terms_check_in', url: terms('checkin_online') },
} as const satisfies Record<string, ContentDescriptor>;
