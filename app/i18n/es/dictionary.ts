/*
 * Merges the Spanish text modules into one flat-topped object, so a lookup needs no knowledge of
 * which module a text came from.
 */
import { bookingsTexts } from './bookings';
import { checkinTexts } from './checkin';
import { checkoutTexts } from './checkout';
import { commonTexts } from './common';
import { errorsTexts } from './errors';
import { extrasTexts } from './extras';
import { formTexts } from './form';
import { homeTexts } from './home';
import { infoTexts } from './info';
import { loyaltyTexts } from './loyalty';
import { searchTexts } from './search';

/**
 * The spread is shallow and later modules win: a repeated outer key replaces the earlier group
 * whole, without merging its nested texts.
 */
export const spanishDictionary = {
  ...commonTexts,
  ...homeTexts,
  ...searchTexts,
  ...checkoutTexts,
  ...formTexts,
  ...extrasTexts,
  ...bookingsTexts,
  ...checkinTexts,
  ...loyaltyTexts,
  ...infoTexts,
  ...errorsTexts,
};
