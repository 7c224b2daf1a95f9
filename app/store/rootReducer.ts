import { combineReducers } from '@reduxjs/toolkit';
import { networkError, serverError } from '../api/failures';
import { token } from '../api/token';
import { userReviewApp } from './home/userReviewApp';
import { alerts } from './postbooking/alerts';

/** Every slice under its name. A request slice's reducer is its member `reducer`. */
export const rootReducer = combineReducers({
  token,
  networkError,
  serverError,
  alerts,
  userReviewApp,
});
