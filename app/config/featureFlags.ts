interface Notice {
  enabled: boolean;
  description: string;
}

/** What the airline switches from afar, with the values that hold until it says otherwise. */
export const defaultFeatureFlagValues = {
  checkin_cabotage: true,
  checkin_internacional: true,
  checkin_regional: true,
  device_fingerprint: true,
  flight_exchanges: false,
  geolocated_offers: true,
  login_comarch: false,
  maintenance_loyvex_login: { enabled: false, description: '' } as Notice,
  miles_and_currency: false,
  miles_exchange: true,
  miles_exchange_with_flex_dates: true,
  multiple_payment: false,
  multiple_payment_all_passengers: false,
  password_recovery: false,
  push_notification: true,
  push_notification_v2: true,
  seats_purchase: false,
  show_alert_login_maintenance_upcoming: { enabled: false, description: '' } as Notice,
  unfinished_shopping: true,
  user_review_app: true,
  version_control_update: { ltsRelease: '2.8.9', support: '2.8.9' } as {
    ltsRelease?: unknown;
    support?: unknown;
  },
  ancillaries_with_miles: { checkout: false, post_booking: false },
};

export type Features = typeof defaultFeatureFlagValues;

export const FeatureFlagsNames = {
  CHECKIN_CABOTAGE: 'checkin_cabotage',
  CHECKIN_INTERNACIONAL: 'checkin_internacional',
  CHECKIN_REGIONAL: 'checkin_regional',
  DEVICE_FINGERPRINT: 'device_fingerprint',
  EXCHANGES: 'flight_exchanges',
  GEOLOCATED_OFFERS: 'geolocated_offers',
  LOGIN_COMARCH: 'login_comarch',
  MAINTENANCE_LOYVEX_LOGIN: 'maintenance_loyvex_login',
  MILES_AND_CURRENCY: 'miles_and_currency',
  MILES_EXCHANGE: 'miles_exchange',
  MILES_EXCHANGE_WITH_FLEX_DATES: 'miles_exchange_with_flex_dates',
  MULTIPLE_PAYMENT: 'multiple_payment',
  MULTIPLE_PAYMENT_ALL_PASSENGERS: 'multiple_payment_all_passengers',
  PASSWORD_RECOVERY: 'password_recovery',
  PUSH_NOTIFICATION: 'push_notification',
  PUSH_NOTIFICATION_V2: 'push_notification_v2',
  SEATS_PURCHASE: 'seats_purchase',
  SHOW_ALERT_LOGIN_MAINTENANCE_UPCOMING: 'show_alert_login_maintenance_upcoming',
  UNFINISHED_SHOPPING: 'unfinished_shopping',
  USER_REVIEW_APP: 'user_review_app',
  VERSION_CONTROL_UPDATE: 'version_control_update',
  ANCILLARIES_WITH_MILES: 'ancillaries_with_miles',
} as const satisfies Record<string, keyof Features>;

/** The flags for code outside the screens. Replaced whole when the airline's values arrive: read it each time. */
export let FeatureFlagsProviderForFunctions: Features = defaultFeatureFlagValues;

export function setFeaturesForFunctions(features: Features): void {
  FeatureFlagsProviderForFunctions = features;
}

/** Switched by the build: extras are offered in the app, not on the partner's page. */
export const localFeatureFlags = { ANCILLARIES: { enabled: true } };

/** The values of the texts that the service holds. One that can't be read spoils them all. */
export const getFeatures = (texts: Record<string, string>): Features =>
  Object.fromEntries(Object.entries(texts).map(([name, text]) => [name, JSON.parse(text)])) as Features;
