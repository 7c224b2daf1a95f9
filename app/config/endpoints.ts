type Id = string | number;

/**
 * Every path of the airline's API. The functions put their arguments in as they are: whoever calls one
 * encodes what came from a person or from outside with `encodePathPart`.
 */
export const endpoints = {
  // Token, catalogs and payment methods
  OAUTH: '/v1/auth/token',
  AIRLINES: '/v1/catalog/airlines',
  AIRPORTS: '/v1/catalog/airports',
  CLOSEST_AIRPORTS: '/v1/catalog/airports/closest',
  BRANDS: '/v1/catalog/brands',
  CABINS: '/v1/catalog/cabins',
  CHARGES: '/v1/catalog/charges',
  COUNTRIES: '/v1/catalog/countries',
  CITIES: '/v1/catalog/cities',
  VERSION: '/v1/catalog/devices',
  DOCUMENT_TYPES: '/v1/catalog/documentTypes',
  PASSENGER_TYPES: '/v1/catalog/passengerTypes',
  SPECIAL_SERVICE_REQUESTS: '/v1/catalog/specialServiceRequests',
  MOBILE_REVIEWS: '/v1/catalog/mobileReviews',
  PAYMENT_OPTIONS_ORDER: 'v1/catalog/paymentOption',
  PAYMENT_METHODS: '/v1/paymentMethods/data/paymentMethods/',
  PAYMENT_OPTIONS: '/v1/paymentMethods/rules/paymentOptions/evaluation',

  // Rules
  SEARCH_BOX_RULES: '/v1/rules/shopping/searchbox',
  FARE_CONDITIONS: '/v1/rules/shopping/fares',
  SEARCH_BOX_RULES_NOTIFICATIONS: '/v1/rules/notifications/evaluation',
  DOCUMENT_TYPES_RULES: '/v1/rules/checkout/documents',
  PASSENGER_DATA_RULES: '/v1/rules/checkout/passengerData',
  SPECIAL_PREFERENCES_RULES: '/v1/rules/checkout/specialServiceRequest',
  ANCILLARIES_RULES: '/v1/rules/checkout/ancillaries/evaluation',

  // Shopping, flight status and travel assistance
  SEARCH_RESULTS: '/v1/flights/offers',
  FLIGHTS_OFFERS: '/v1/flights/offers',
  ALTERNATIVE_OFFERS: '/v1/flights/offers/matrix',
  SEARCH_RESULTS_EXCHANGES: '/v1/flights/offers/exchanges',
  FLIGHTS_OFFERS_EXCHANGES: '/v1/flights/offers/exchanges',
  FLIGHTS_SUMMARY: '/v1/flights/summary',
  FLIGHTS_SCHEDULE: '/v1/flights/schedule',
  FLIGHTS_STATUS: '/v1/flights/status',
  SUGGEST_DESTINATIONS: '/v1/suggest/destinations',
  SUGGESTIONS: '/v1/suggest/suggestions/destinations',
  TRAVEL_ASSISTANCE_OFFERS: '/v1/travel-assistance/travel-quotes',

  // Checkout and bookings
  PASSENGERS: '/v1/checkout/passengers',
  ANCILLARIES: '/v1/checkout/ancillaries',
  SEATS_PURCHASE_SEATSMAP: '/v1/checkout/seats',
  SEATS_PURCHASE_SELECT: '/v1/checkout/seats',
  BOOKING: '/v2/booking/reservations',
  BOOKING_ISSUE: (reservationCode: Id) => `/v2/booking/reservations/${reservationCode}/issue`,
  BOOKING_EXCHANGES: '/v2/booking/reservations/exchanges',
  BOOKING_ANCILLARIES: '/v2/booking/ancillaries',
  BOOKING_TOKEN: '/v2/booking/auth',
  HOLD_OPTIONS: '/v2/booking/holdOptions',
  SEATS_PURCHASE_CONFIRMATION: '/v2/booking/seats/purchase',
  BOOKING_EXTERNAL_MERCADO_PAGO: (reservationCode: Id, lastName: Id) =>
    `/v2/booking/external/mercado-pago-confirmation?reservationCode=${reservationCode}&lastName=${lastName}`,
  RESERVATION_PNR: (reservationCode: Id) => `/v1/reservation/pnr/${reservationCode}/email`,

  // Loyalty programme and member identity
  LOYALTY_ACCOUNTS: (membershipNumber: Id) => `/v1/loyalty/accounts/${membershipNumber}/auth`,
  LOYALTY_ACCOUNTSV2: (membershipNumber: Id) => `/v2/loyalty/accounts/${membershipNumber}/auth`,
  LOYALTY_LOGIN_MILES: '/v1/gds-loyalty/login',
  LOYALTY_LOGIN_MILESV2: '/v2/gds-loyalty/login',
  LOYALTY_LOGIN_MILESV3: '/v3/gds-loyalty/login',
  LOYALTY_COMARCH: '/v3/gds-loyalty/accounts/login',
  LOYALTY_MEMBER: (membershipNumber: Id) => `/v3/loyalty/members/${membershipNumber}`,
  LOYALTY_PAYMENT_OPTIONS: (shoppingId: Id) => `/v3/gds-loyalty/paymentOptions?shoppingId=${shoppingId}`,
  MILES_AND_CURRENCY_COMBINATIONS: (shoppingId: Id) =>
    `/v3/gds-loyalty/paymentOptions?shoppingId=${shoppingId}`,
  SELECT_MILES_AND_CURRENCY_COMBINATION: '/v3/gds-loyalty/paymentOptions',
  LOYVEX_RESEND_EMAIL: (membershipNumber: Id) => `v3/loyalty/accounts/${membershipNumber}/validateIdentity`,
  VALIDATE_IDENTITY_OTP: (membershipNumber: Id, code: Id) =>
    `/v3/loyalty/accounts/${membershipNumber}/validateIdentityOtp?token=${code}`,
  RESEND_VALIDATION_OTP: (membershipNumber: Id) =>
    `/v3/loyalty/accounts/${membershipNumber}-OTP/forwardValidationOtp`,

  // Online check-in
  CHECKIN_PNR_MVP3: (reservationCode: Id, lastName: Id) => `/v3/checkin/pnr/${reservationCode}_${lastName}`,
  RESERVATION_AFTER_CHECKIN_MVP3: (reservationCode: Id, lastName: Id) =>
    `/v3/checkin/pnr/after-checkin/${reservationCode}_${lastName}`,
  UPDATE_INFO_MVP3: (reservationCode: Id) => `/v3/checkin/pnr/update-info/${reservationCode}`,
  SEATS_MAP_MVP3: (reservationCode: Id) => `/v3/checkin/pnr/seats/${reservationCode}`,
  SELECT_SEATS_MVP3: (reservationCode: Id) => `/v3/checkin/pnr/seats/select-seat/${reservationCode}`,
  CHANGE_SEAT_MVP3: (reservationCode: Id) => `/v3/checkin/pnr/seats/change-seats/${reservationCode}`,
  CHECKIN_CONFIRM_MVP3: (reservationCode: Id) => `/v3/checkin/pnr/checkin/${reservationCode}`,
  REPRINT_BOARDING_PASS_MVP3: (reservationCode: Id, lastName: Id) =>
    `/v3/checkin/pnr/reprint/${reservationCode}_${lastName}`,
  CHECKIN_DOWNLOAD_BOARDINGPASS_MVP3: (reservationCode: Id, lastName: Id) =>
    `/v3/checkin/pnr/boardingpass-pdf/${reservationCode}_${lastName}`,
  CHECKIN_EMAIL_SEND_MVP3: (reservationCode: Id, lastName: Id) =>
    `/v3/checkin/pnr/email/${reservationCode}_${lastName}`,
  CHECKIN_ERROR_CODES_MVP3: '/v3/checkin/data/error-codes',

  // Device, push registration and notification inbox
  UPLOAD_TOKEN_FIREBASE: '/v2/device/mobile',
  NOTIFICATION_ACTIVE: (deviceCode: Id) => `/v2/device/mobile/${deviceCode}`,
  PUSH_NOTIFICATIONS_KEEP_ALIVE: (deviceCode: Id) => `/v2/device/mobile/${deviceCode}/keep-alive`,
  UNFINISHED_SHOPPING: '/v2/device/unfinished-shopping',
  DELETE_PUSH: (deviceCode: Id) => `v2/notification/pushNotifications/${deviceCode}?logicalDelete=false`,
  PUSH_NOTIFICATIONS: (deviceCode: Id) => `/v2/device/inbox?deviceCode=${deviceCode}`,
  PUSH_NOTIFICATIONS_READ: (notificationId: Id) => `/v2/device/inbox/${notificationId}/read-status`,
  PUSH_NOTIFICATIONS_DELETE: (notificationId: Id) => `/v2/device/inbox/${notificationId}`,
} as const;

const unasked = [
  'catalog',
  'rules',
  'paymentMethods/data',
  'suggest',
  'device',
  'notification',
  'checkin/pnr/reprint',
  'checkin/pnr/after-checkin',
];
const unaskedPath = new RegExp(`^/?v\\d/(${unasked.join('|')})/`);

/**
 * Whether only the app asks for this by itself, at its start or when a screen opens. The screens open without it, and
 * offer to ask again for what they can't do without. Of a path that travellers ask for too, the request says it.
 */
export const isUnasked = (path = ''): boolean => unaskedPath.test(path);
