import { checkoutTexts } from './checkout';
import { commonTexts } from './common';
import { errorsTexts } from './errors';
import { homeTexts } from './home';
import { infoTexts } from './info';
import { searchTexts } from './search';

/** Search, fares and flight status; the later steps exist in Spanish only. */
export const englishDictionary = {
  ...commonTexts,
  ...homeTexts,
  ...searchTexts,
  ...checkoutTexts,
  ...infoTexts,
  ...errorsTexts,
};
