import type { homeTexts as spanish } from '../es/home';
import type { Translated } from '../types';

export const homeTexts = {
  HOME_enjoyLoyvex: 'Enjoy Loyvex!',
  HOME_loginOrRegister: 'Sign in or sign up',
} satisfies Translated<typeof spanish>;
