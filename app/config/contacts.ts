/** How travellers reach people. Each build may bring its own values. */
export const supportWhatsApp = process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP ?? '+54 9 11 5555 0148';
export const supportWhatsAppDigits = supportWhatsApp.replace(/\D/g, '');
export const callCentrePhone = process.env.EXPO_PUBLIC_CALL_CENTRE_PHONE ?? '0810-555-0148';
export const travelAssistancePhone = process.env.EXPO_PUBLIC_TRAVEL_ASSISTANCE_PHONE ?? '0800-555-0162';
export const travelAssistanceEmail =
  process.env.EXPO_PUBLIC_TRAVEL_ASSISTANCE_EMAIL ?? 'clientes@assistcard.example';
export const loyaltySenderEmail = process.env.EXPO_PUBLIC_LOYALTY_SENDER_EMAIL ?? 'loyvex@corvana.example';
export const attentionChannelsUrl =
  process.env.EXPO_PUBLIC_ATTENTION_CHANNELS_URL ?? 'https://www.corvana.example/canales-de-atencion';
