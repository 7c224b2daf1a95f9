import { settings } from './settings';

const { webSite } = settings;
const digits = (phone: string) => phone.replace(/\D/g, '');

export const appConstants = {
  INBOUND: 'inbound',
  OUTBOUND: 'outbound',
  FLIGHT_SUMMARY: 'flightSummary',
  /** While enabled, flight status and schedules show this airline whatever the answer names. */
  FLIGHT_STATUS_AIRLINE_CODES_HARDCODE: { enabled: true, value: 'QY' },
  ASSISTANCE_URL: `${webSite}/asistencia/asistencias`,
  FACEBOOK_URL: settings.socialPage,
  OFFICES_AIRPORTS_URL: `${webSite}/es-ar/contacto/sucursalesaeropuertos`,
  ATTENTION_CHANNELS_URL: `${webSite}/canales-de-atencion`,
  /** The WhatsApp numbers are digits only, as its links want them. */
  TEL_WHATSAPP: digits(settings.supportWhatsApp),
  TEL_PHONE: settings.supportPhone,
  /** The number is written as people read it; the phone dials digits only. */
  CALL_URL: `tel:${settings.supportPhone.replace(/[^\d+]/g, '')}`,
  WHATSAPP_LOYVEX: digits(settings.loyaltyWhatsApp),
  WHATSAPP_OTP: digits(settings.identityWhatsApp),
} as const;
