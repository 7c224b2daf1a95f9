// Cuts the app's icon font out of a large open one (Material Design Icons, Apache 2.0): `npm run icons`.
// Run it after a change of `IconNames` or of the table below.
import { readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';
import { IconNames } from '../app/config/icons';

/** What our glyph names are called in the open font, where that differs. */
const openNames: Record<string, string> = {
  'add-circle': 'plus-circle',
  'airplane-horizontal': 'airplane',
  child: 'human-child',
  outbound: 'airplane-takeoff',
  inbound: 'airplane-landing',
  multidestiny: 'map-marker-path',
  place: 'map-marker',
  'seat-reclined': 'seat-recline-normal',
  'seat-reclined-2': 'seat-recline-extra',
  'airplane-up': 'airplane-takeoff',
  'arrow-back': 'arrow-left',
  'arrow-forward': 'arrow-right',
  search: 'magnify',
  hamburger: 'menu',
  'airplane-ticket': 'ticket-confirmation',
  renew: 'autorenew',
  back: 'keyboard-backspace',
  checkbox: 'check-circle',
  copy: 'content-copy',
  'vellun-cup': 'coffee',
  couch: 'sofa',
  cards: 'credit-card-multiple',
  'eye-filled': 'eye',
  'format-list': 'format-list-bulleted',
  guitar: 'guitar-acoustic',
  'male-female': 'human-male-female',
  male: 'human-male',
  pregnant: 'human-pregnant',
  call: 'phone',
  question: 'help-circle',
  preferences: 'tune',
  pet: 'paw',
  info: 'information',
  'info-chat': 'message-text',
  swap: 'swap-horizontal',
  luggage: 'bag-suitcase',
  'luggage-2': 'bag-checked',
  icomoon: 'shape',
  discounted: 'sale',
  'best-offer': 'star-circle',
  star_rate: 'star-outline',
  star_rate_selected: 'star',
  favorite: 'heart',
  notification: 'bell-ring',
  help_outline: 'help-circle-outline',
  phone_wallet: 'cellphone-nfc',
  office: 'office-building',
  images: 'image-multiple',
  'coin-dollar': 'currency-usd',
  localization: 'crosshairs-gps',
  'calendar-dates': 'calendar-range',
  mobile: 'cellphone',
  users: 'account-group',
  unlocked: 'lock-open-variant',
  'aid-kit': 'medical-bag',
  'briefcase-business': 'briefcase-variant',
  'airplane-flying': 'airplane-takeoff',
  'list-numbered': 'format-list-numbered',
  'list-todo': 'format-list-checks',
  'list-bullet': 'format-list-bulleted',
  globe: 'earth',
  'cancel-circle': 'close-circle-outline',
  blocked: 'cancel',
  enter: 'login',
  'arrow-up-2': 'arrow-up-bold',
  'arrow-down-2': 'arrow-down-bold',
  'sort-amount-desc': 'sort-variant',
  'text-a': 'format-text',
  'file-pdf': 'file-pdf-box',
  eye: 'eye-outline',
  mail: 'email-outline',
  library: 'bank',
  receipt: 'receipt-text',
  clipboard: 'clipboard-text',
  food: 'food-fork-drink',
  'baby-buggy': 'baby-carriage',
  settings: 'cog',
};

const vendor = '@expo/vector-icons/build/vendor/react-native-vector-icons';
/**
 * An ES module has no `require` of its own. This one looks packages up from this script's
 * location, wherever they are installed.
 */
const find = createRequire(import.meta.url).resolve;
/**
 * Maps the open font's glyph names to their code points.
 */
const codes: Record<string, number> = JSON.parse(
  await readFile(find(`${vendor}/glyphmaps/MaterialCommunityIcons.json`), 'utf8'),
);

const glyphs: Record<string, number> = {};
// Takes the open name from the table, or the same name where the table has none: 'search' becomes
// 'magnify'. Several of our names may share a glyph, as 'outbound' and 'airplane-up' do; each
// keeps its own entry with the same code.
for (const name of Object.values(IconNames)) {
  const code = codes[openNames[name] ?? name];
  // Stops the run before anything is written, so a wrong name leaves the present font and its map
  // as they were.
  if (!code) throw new Error(`The open font has no glyph "${openNames[name] ?? name}" for "${name}"`);
  glyphs[name] = code;
}

const openFont = await readFile(find(`${vendor}/Fonts/MaterialCommunityIcons.ttf`));
/**
 * The subset is chosen by a text that holds every wanted character. `fromCodePoint` also takes
 * codes above 0xFFFF, which `fromCharCode` would cut off. A code that occurs twice does no harm.
 */
const font = await subsetFont(openFont, String.fromCodePoint(...Object.values(glyphs)), {
  targetFormat: 'truetype',
});
// The font keeps its original code points, and the JSON beside it tells which name has which, so
// the two files belong together and must come from the same run. Both paths are relative to the
// working directory, which has to be the project's root.
await writeFile('app/assets/fonts/icomoon.ttf', font);
await writeFile('app/assets/fonts/icomoon.json', `${JSON.stringify(glyphs, null, 2)}\n`);
// Counts our names, not outlines: names that share a glyph are counted separately.
console.log(`${Object.keys(glyphs).length} glyphs, ${Math.round(font.length / 1024)} kB`);
