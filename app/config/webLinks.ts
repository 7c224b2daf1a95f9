import { settings } from './settings';

const { webSite } = settings;
const taxCredit = `${webSite}/es-ar/laempresa/constanciacreditofiscal`;

/** The airline's home page. */
export const homePage = webSite;

/** Web pages that the app opens in the browser. */
export const webLinks = {
  NEWSLETTER_SUBSCRIPTION_URL: `${webSite}/es-ar/newsletter`,
  LOYVEX_SIGN_UP_URL: `${webSite}/loyvex/pre-registro`,
  LOYVEX_FORGOTTEN_PASSWORD: `${webSite}/loyvex/olvide-mi-clave`,
  LOYVEX_RECOVER_MEMBERSHIP_CODE: `${webSite}/loyvex/recuperar-numero-de-socio`,
  LOYVEX_DASHBOARD: `${webSite}/loyvex/mi-cuenta`,
  LOYVEX_LOGIN: `${webSite}/loyvex/acceso`,
  CHECKIN_CONDITIONS_URL: `${webSite}/landingsespeciales/landings/232_condiciones-checkin-online`,
  CHECKOUT_CONDITIONS_URL: `${webSite}/es-ar/reservasservicios/condiciones`,
  CHECKOUT_BAG_CONDITIONS_URL: `${webSite}/es-ar/equipaje/franquicia`,
  FAQ_URL: `${webSite}/frequently-asked-questions`,
  REFUND_URL: `${webSite}/arrepentimiento-compra`,
  REQUEST_TURN_URL: `${webSite}/atencionpresencial`,
  BANK_PROMOTIONS: `${webSite}/es-ar/reservasservicios/bancos`,
  MINORS: `${webSite}/menores`,
  TRAVELLERS_QUESTIONS: `${webSite}/frequently-asked-questions-results?subcategory=360`,
  FINANCING_CONDITIONS_URL: `${webSite}/es-ar/reservasservicios/bancos?${settings.financingCampaign}`,
  FISCAL_CREDIT_DISCLAIMER_URL: taxCredit,
  TAX_CREDIT_CERTIFICATE_URL: taxCredit,
  /** The first two open the phone's store, the two UPDATE ones its web page. */
  APP_STORE_URL: settings.appStore,
  PLAY_STORE_URL: settings.playStore,
  APP_STORE_UPDATE_URL: settings.appStorePage,
  PLAY_STORE_UPDATE_URL: settings.playStorePage,
  BUY_MILES_URL: `${webSite}/compra-de-millas`,
  ASSIST_CARD_CONDITIONS: `${settings.assistanceDocuments}/Api/DocumentHandler/GetDocument?recordId=184`,
  ASSIST_CARD_HOME: `${settings.assistancePartner}/ar/b2c/corvana`,
  LUGGAGE_ALLOWANCE: `${webSite}/franquicia-de-equipaje`,
  TERMS_BOOKING: `${webSite}/reservas-y-servicios-condiciones`,
} as const;
