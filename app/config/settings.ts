/**
 * The settings of a build, each read by its full name: they are written into the code when it is built.
 * `app.config.ts` takes the names it checks from this file.
 */
export const settings = {
  environment: process.env.EXPO_PUBLIC_ENV as string,
  /** "true" in a build that is walked through by a program: nothing in it moves for ever. */
  automatedRun: process.env.EXPO_PUBLIC_AUTOMATED_RUN as string,

  api: process.env.EXPO_PUBLIC_API_BASE_URL as string,
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID as string,
  clientSecret: process.env.EXPO_PUBLIC_CLIENT_SECRET as string,

  content: process.env.EXPO_PUBLIC_CMS_API_BASE_URL as string,
  contentLandings: process.env.EXPO_PUBLIC_CMS_API_BASE_LANDING_URL as string,
  pictures: process.env.EXPO_PUBLIC_CONTENT_CDN_BASE_URL as string,

  webSite: process.env.EXPO_PUBLIC_WEB_SITE_URL as string,
  webCheckIn: process.env.EXPO_PUBLIC_WEB_CHECKIN_URL as string,
  extraBagPartner: process.env.EXPO_PUBLIC_EXTRA_BAG_PARTNER_URL as string,
  assistanceDocuments: process.env.EXPO_PUBLIC_ASSISTANCE_DOCUMENTS_URL as string,
  assistancePartner: process.env.EXPO_PUBLIC_ASSISTANCE_PARTNER_URL as string,
  loyaltyPlatform: process.env.EXPO_PUBLIC_COMARCH_URL as string,
  socialPage: process.env.EXPO_PUBLIC_FACEBOOK_URL as string,

  appStore: process.env.EXPO_PUBLIC_APP_STORE_URL as string,
  appStorePage: process.env.EXPO_PUBLIC_APP_STORE_UPDATE_URL as string,
  playStore: process.env.EXPO_PUBLIC_PLAY_STORE_URL as string,
  playStorePage: process.env.EXPO_PUBLIC_PLAY_STORE_UPDATE_URL as string,

  supportWhatsApp: process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP as string,
  supportPhone: process.env.EXPO_PUBLIC_SUPPORT_PHONE as string,
  loyaltyWhatsApp: process.env.EXPO_PUBLIC_LOYALTY_WHATSAPP as string,
  identityWhatsApp: process.env.EXPO_PUBLIC_IDENTITY_WHATSAPP as string,
  loyaltyEmail: process.env.EXPO_PUBLIC_LOYALTY_EMAIL as string,
  assistancePhone: process.env.EXPO_PUBLIC_ASSISTANCE_PHONE as string,
  assistanceEmail: process.env.EXPO_PUBLIC_ASSISTANCE_EMAIL as string,

  financingCampaign: process.env.EXPO_PUBLIC_FINANCING_CAMPAIGN as string,
  newsletterArticle: process.env.EXPO_PUBLIC_NEWSLETTER_ARTICLE as string,
  campaignArticlePrefix: process.env.EXPO_PUBLIC_CAMPAIGN_ARTICLE_PREFIX as string,

  fingerprintHost: process.env.EXPO_PUBLIC_FINGERPRINT_HOST as string,
  fingerprintMerchant: process.env.EXPO_PUBLIC_FINGERPRINT_MERCHANT as string,
  fingerprintOrganisation: process.env.EXPO_PUBLIC_FINGERPRINT_ORGANISATION as string,
} as const;
