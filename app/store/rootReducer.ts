import { combineReducers } from '@reduxjs/toolkit';
import { networkError, serverError } from '@/api/failures';
import { token } from '@/api/token';
import { analytics } from './analytics';
import { content } from './content';
import { flightSchedule } from './flightSchedule';
import { flightStatus } from './flightStatus';
import { promotions } from './home/promotions';
import { userReviewApp } from './home/userReviewApp';
import { reviewSending } from './home/userReviewAppData';
import { inMyTrips, unlessInMyTrips } from './myTrips';
import { alerts } from './postbooking/alerts';
import { booking, emailAddition } from './postbooking/booking/slice';
import { reprint } from './postbooking/checkin/boardingPass';
import { bookingsToCheckinParams } from './postbooking/checkin/bookingsToCheckinParams';
import { changeSeat } from './postbooking/checkin/changeSeat';
import { checkInErrors } from './postbooking/checkin/checkInErrors';
import { checkinItinerary } from './postbooking/checkin/checkinItinerary';
import { checkinPassengerData } from './postbooking/checkin/checkinPassengerData';
import { downloadBoardingPassPDF } from './postbooking/checkin/downloadBoardingPass';
import { prohibitedItems } from './postbooking/checkin/prohibitedItems';
import { reservationAfterCheckin } from './postbooking/checkin/reservationAfterCheckin';
import { reservationItinerary } from './postbooking/checkin/reservationItinerary';
import { seatsMap } from './postbooking/checkin/seatsMap';
import { selectSeat } from './postbooking/checkin/selectSeat';
import { sendEmail } from './postbooking/checkin/sendEmail';
import { checkinPassengers } from './postbooking/checkin/setPassengers';
import { deeplink } from './postbooking/deeplink';
import { activation, keepAlive, position, profile, registration } from './postbooking/device';
import { deletion, inbox, opened } from './postbooking/inbox';
import { loyaltyLogin } from './postbooking/loyalty/account';
import {
  identityCheck,
  identityCodeSending,
  resendVerificationEmailLoyvex,
} from './postbooking/loyalty/identity';
import { loyaltyLoginMiles } from './postbooking/loyalty/login';
import { loyaltyMember } from './postbooking/loyalty/member';
import { seatsMapPurchase } from './postbooking/seatsPurchase/map';
import { seatsPurchaseSelection } from './postbooking/seatsPurchase/selection';
import { alternativeOffers } from './shopping/alternativeOffers';
import { ancillariesGeneration } from './shopping/ancillaries/generation';
import { ancillaries, ancillariesWithMiles } from './shopping/ancillaries/offers';
import { airlines } from './shopping/catalogs/airlines';
import { airports } from './shopping/catalogs/airports';
import { brands } from './shopping/catalogs/brands';
import { cabins } from './shopping/catalogs/cabins';
import { charges } from './shopping/catalogs/charges';
import { cities } from './shopping/catalogs/cities';
import { countries } from './shopping/catalogs/countries';
import { documentTypes } from './shopping/catalogs/documentTypes';
import { passengerTypes } from './shopping/catalogs/passengerTypes';
import { paymentMethods } from './shopping/catalogs/paymentMethods';
import { provinces } from './shopping/catalogs/provinces';
import { specialServiceRequests } from './shopping/catalogs/specialServiceRequests';
import { flightSummary } from './shopping/flightSummary/slice';
import { holdBookingOptions } from './shopping/holdBookingOptions';
import { loyaltyPaymentOptions } from './shopping/loyaltyPaymentOptions';
import { milesAndCurrencyCombinations, milesAndCurrencySelect } from './shopping/milesAndCurrency';
import { passengers } from './shopping/passengers/slice';
import { passengersData } from './shopping/passengersData';
import { paymentOptions } from './shopping/paymentOptions/slice';
import { paymentOptionsOrder } from './shopping/paymentOptionsOrder';
import { payments } from './shopping/payments/slice';
import { purchaseGeneration } from './shopping/purchaseGeneration/slice';
import { purchaseMercadoPago } from './shopping/purchaseMercadoPago';
import { ancillariesRules } from './shopping/rules/ancillariesRules';
import { documentTypesRules } from './shopping/rules/documentTypesRules';
import { passengerDataRules } from './shopping/rules/passengerDataRules';
import { searchBoxRules } from './shopping/rules/searchBoxRules';
import { specialPreferencesRules } from './shopping/rules/specialPreferencesRules';
import { searchFilters } from './shopping/searchFilters';
import { searchFlexResults } from './shopping/searchFlexResults';
import { searchResults } from './shopping/searchResults';
import { searchResultsNotifications } from './shopping/searchResultsNotifications';
import { serverValidationErrors } from './shopping/serverValidationErrors';
import { suggestions } from './shopping/suggestions';
import { timer } from './shopping/timer';
import { travelAssistanceOffers, travelAssistancePaymentLink } from './shopping/travelAssistance';
import { version } from './version';

/**
 * What a purchase is made of: from its search to its end, with the booking that it is for. My trips and the check-in
 * have all of this once more, of their own.
 */
const purchase = {
  booking,
  searchFilters,
  searchResults,
  searchResultsNotifications: searchResultsNotifications.reducer,
  milesAndCurrencySelect: milesAndCurrencySelect.reducer,
  flightSummary,
  paymentOptions,
  loyaltyPaymentOptions: loyaltyPaymentOptions.reducer,
  payments,
  // Those of the country that the payer has chosen.
  provinces: provinces.reducer,
  passengersData,
  passengers: passengers.reducer,
  serverValidationErrors,
  documentTypesRules: documentTypesRules.reducer,
  purchaseGeneration: purchaseGeneration.reducer,
  purchaseMercadoPago: purchaseMercadoPago.reducer,
  ancillaries,
  ancillariesWithMiles,
  ancillariesGeneration,
  ancillariesRules: ancillariesRules.reducer,
  travelAssistanceOffers: travelAssistanceOffers.reducer,
  travelAssistancePaymentLink: travelAssistancePaymentLink.reducer,
};

/** Every slice under its name. A request slice's reducer is its member `reducer`. */
export const rootReducer = combineReducers({
  ...unlessInMyTrips(purchase),
  myTrips: inMyTrips(combineReducers(purchase)),
  token,
  networkError,
  serverError,
  alerts,
  userReviewApp,
  analytics,
  promotions,
  content: content.reducer,
  userReviewAppData: reviewSending.reducer,
  version,
  emailAddition,
  loyaltyLogin,
  loyaltyLoginMiles,
  loyaltyMember,
  validateIdentityOtp: identityCheck,
  resendVerification: identityCodeSending,
  resendVerificationEmailLoyvex,
  seatsMapPurchase,
  seatsPurchaseSelection,
  bookingsToCheckinParams,
  setPassengers: checkinPassengers,
  checkInErrors,
  prohibitedItems,
  reservationItinerary,
  checkinPassengerData,
  seatsMap,
  selectSeat,
  checkinItinerary,
  reprint,
  downloadBoardingPassPDF,
  sendEmail,
  reservationAfterCheckin,
  changeSeat,
  deeplink,
  uploadTokenFirebase: registration.reducer,
  notificationActive: activation.reducer,
  sendUserInfo: profile.reducer,
  pushNotificationKeepAlive: keepAlive.reducer,
  geolocation: position.reducer,
  pushNotificationData: inbox.reducer,
  deleteNotification: deletion.reducer,
  pushNotificationOpened: opened,
  airlines: airlines.reducer,
  flightSchedule: flightSchedule.reducer,
  flightStatus: flightStatus.reducer,
  airports: airports.reducer,
  brands: brands.reducer,
  cabins: cabins.reducer,
  charges: charges.reducer,
  cities: cities.reducer,
  countries: countries.reducer,
  documentTypes: documentTypes.reducer,
  passengerTypes: passengerTypes.reducer,
  paymentMethods: paymentMethods.reducer,
  specialServiceRequests: specialServiceRequests.reducer,
  passengerDataRules: passengerDataRules.reducer,
  searchBoxRules: searchBoxRules.reducer,
  specialPreferencesRules: specialPreferencesRules.reducer,
  suggestions,
  searchFlexResults: searchFlexResults.reducer,
  alternativeOffers: alternativeOffers.reducer,
  milesAndCurrencyCombinations: milesAndCurrencyCombinations.reducer,
  paymentOptionsOrder: paymentOptionsOrder.reducer,
  timer,
  holdBookingOptions: holdBookingOptions.reducer,
});
