import { Platform } from 'react-native';
import { version } from '../../package.json';
import { settings } from './settings';

const { webSite } = settings;

/** What differs between builds. A page built from a booking's values takes them encoded. */
export const buildConfig = {
  ENV: settings.environment,
  MODE: 'PROD',
  API_BASE_URL: settings.api,
  CLIENT_ID: settings.clientId,
  CLIENT_SECRET: settings.clientSecret,
  CMS_API_BASE_URL: settings.content,
  CMS_API_BASE_LANDING_URL: settings.contentLandings,
  CONTENT_CDN_BASE_URL: settings.pictures,
  DEFAULT_LOCALE: 'es-AR',
  CUSTOMER_SUPPORT_URL: `${webSite}/es-ar/contacto/contactoatencioncliente`,
  EXTRA_BAG_URL: `${settings.extraBagPartner}/offer/extrabag/corvana?lang=es`,
  REFUND_URL: `${webSite}/es-ar/reservas_servicios/devolucion`,
  EXCHANGES_URL: (query: string) => `${webSite}/mobile/exchanges?${query}`,
  SEATS_SELECTION_URL: (query: string) => `${webSite}/booking/seats-selection?${query}`,
  SPECIAL_REQUESTS_URL: (reservationCode: string, lastName: string) =>
    `${webSite}/booking/special-requests?reservationCode=${reservationCode}&lastName=${lastName}`,
  WEB_CHECKIN_URL: `${settings.webCheckIn}/#/check-in/deep-link`,
  ORG_ID: settings.fingerprintOrganisation,
  TERMS_AND_CONDITIONS: `${webSite}/legales`,
  PRIVACY_POLICY: `${webSite}/legales?tab=politica-de-privacidad`,
  CHECKIN_TERMS_AND_CONDITIONS: `${webSite}/condiciones-checkin-online`,
  LOYVEX_CHANGE_PASSWORD: `${webSite}/loyvex/cambiar-clave`,
  COMARCH_URL: settings.loyaltyPlatform,
} as const;

/** The app's channel, and the web site's, which only orders payment options. */
export const channelId = { MOBILE_QY: 'MOBILE_QY', WEB_QY: 'WEB_QY' } as const;

export const localeCodes = { spanish: 'es-AR', english: 'en' } as const;

export const CS_SERVER_URL = settings.fingerprintHost;
export const CS_MERCHANT_ID = settings.fingerprintMerchant;
export const ERRORS = { SDK_INITIALIZED_ALREADY: 'SDK has been initialized already' } as const;

export const getVersion = (): string => version;

/** "android" or "ios"; "web" in the browser. */
export const getPlatform = (): string => Platform.OS;
