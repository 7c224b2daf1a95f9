import { buildConfig } from '@/config/buildConfig';
import { localFeatureFlags } from '@/config/featureFlags';
import { IconNames } from '@/config/icons';
import { NameEvent } from '@/helpers/analytics/events';
import { translate } from '@/i18n/translate';

/** The two sections of the booking screen that hold buttons. */
export const PostBookingOptionSection = { YOUR_FLIGHT: 'YOUR_FLIGHT', ANCILLARIES: 'ANCILLARIES' } as const;

export const BookingFlightStatus = {
  /** A leg is not confirmed. */
  DELAYED: 'DELAYED',
  CONFIRMED: 'CONFIRMED',
  NOT_ISSUED: 'NOT_ISSUED',
  /** Something has to be completed before it can be issued. */
  MISSING_INFO: 'MISSING_INFO',
  UNTICKETED: 'UNTICKETED',
} as const;

/** A page that is always the same, or one made from values of the booking, encoded. */
type Page = { static: string; dynamic?: undefined } | { static?: undefined; dynamic: PageOfBooking };
type PageOfBooking = (first: string, second: string) => string;

/** A button of the booking screen; without a label it is not shown. */
interface Button {
  icon: string;
  label?: string;
  section?: keyof typeof PostBookingOptionSection;
  /** A screen of the app to open, which is given the booking. */
  screen?: 'Ancillaries' | 'CheckIn';
  /** A page of the web site to open. */
  url?: Page;
}

export interface PostBookingOption extends Button {
  option: string;
  enabled: boolean;
}

const { YOUR_FLIGHT, ANCILLARIES } = PostBookingOptionSection;

const extras: Partial<Button> = localFeatureFlags.ANCILLARIES.enabled
  ? { section: ANCILLARIES, screen: 'Ancillaries' }
  : { section: ANCILLARIES, url: { static: buildConfig.EXTRA_BAG_URL } };

export const BookingOptions = {
  SEAT_SELECTION: 'SEAT_SELECTION',
  EXCHANGE: 'EXCHANGE',
  CHECK_IN: 'CHECK_IN',
  REFUND: 'REFUND',
} as const;

/** What the airline may offer for a booking, by the name it gives it. A line here is a button on the booking. */
export const postBookingOptions: Partial<Record<string, Button>> = {
  ANCILLARIES: { icon: IconNames.Briefcase, label: translate('ANCILLARIES'), ...extras },
  ADDITIONAL_BAGS: { icon: IconNames.Luggage2, label: translate('ANCILLARIES'), ...extras },
  SPECIAL_BAGS: { icon: IconNames.Guitar, label: translate('SPECIAL-LUGGAGE'), ...extras },
  VIP_LOUNGE: { icon: IconNames.VellunCup, label: translate('VELLUN-LOUNGE'), ...extras },
  REFUND: {
    icon: IconNames.Refresh,
    label: translate('REFUND'),
    section: YOUR_FLIGHT,
    url: { static: buildConfig.REFUND_URL },
  },
  CHECK_IN: { icon: IconNames.Laptop, label: translate('CHECK_IN'), section: ANCILLARIES, screen: 'CheckIn' },
  EXCHANGE: {
    icon: IconNames.Renew,
    label: translate('EXCHANGE'),
    section: YOUR_FLIGHT,
    url: { dynamic: buildConfig.EXCHANGES_URL },
  },
  SEAT_SELECTION: {
    icon: IconNames.SeatReclined2,
    label: translate('SEAT_SELECTION'),
    section: ANCILLARIES,
    url: { dynamic: buildConfig.SEATS_SELECTION_URL },
  },
  PASSENGER: {
    icon: IconNames.InfoChat,
    label: translate('PASSENGER'),
    section: ANCILLARIES,
    url: { dynamic: buildConfig.SPECIAL_REQUESTS_URL },
  },
};

/** The options whose press is reported. */
export const PostBooking: Partial<Record<string, string>> = {
  EXCHANGE: NameEvent.BOOKING_EXCHANGES,
  REFUND: NameEvent.BOOKING_REFUND_SERVICES,
  PASSENGER: NameEvent.BOOKING_SPECIAL_REQUESTS,
};

const unknownOption: Button = { icon: IconNames.Clipboard };

export const mapBookingOptions = (options: { option: string; enabled: boolean }[]): PostBookingOption[] =>
  options.map(({ option, enabled }) => ({
    ...((Object.hasOwn(postBookingOptions, option) && postBookingOptions[option]) || unknownOption),
    option,
    enabled,
  }));

const cashNetworks: Partial<Record<string, string>> = {
  'OP-102': 'Pago Facil',
  'OP-104': 'Pago Mis Cuentas',
  'OP-106': 'Red Link',
};

/** The network where a booking is paid in cash. */
export const getAFOPNameByCode = (code: string): string => cashNetworks[code] ?? '';
