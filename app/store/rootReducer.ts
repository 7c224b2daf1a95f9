import { combineReducers } from '@reduxjs/toolkit';
import { networkError, serverError } from '../api/failures';
import { token } from '../api/token';
import { promotions } from './home/promotions';
import { userReviewApp } from './home/userReviewApp';
import { alerts } from './postbooking/alerts';
import { activation, keepAlive, position, profile, registration } from './postbooking/device';
import { deletion, inbox, opened } from './postbooking/inbox';
import { searchFilters } from './shopping/searchFilters';
import { version } from './version';

/** Every slice under its name. A request slice's reducer is its member `reducer`. */
export const rootReducer = combineReducers({
  token,
  networkError,
  serverError,
  alerts,
  userReviewApp,
  promotions,
  version,
  uploadTokenFirebase: registration.reducer,
  notificationActive: activation.reducer,
  sendUserInfo: profile.reducer,
  pushNotificationKeepAlive: keepAlive.reducer,
  geolocation: position.reducer,
  pushNotificationData: inbox.reducer,
  deleteNotification: deletion.reducer,
  pushNotificationOpened: opened,
  searchFilters,
});
