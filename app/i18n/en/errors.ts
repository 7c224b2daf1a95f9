import type { errorsTexts as spanish } from '../es/errors';
import type { Translated } from '../types';

export const errorsTexts = {
  errors: {
    'network-error': "We couldn't connect. Check your connection and try again.",
    'no-results': {
      title: "We're sorry!",
      subtitle: 'We have no results for you.',
      description: 'We found no flights for what you entered. Try again with other details.',
      'button-text': 'Search again',
    },
  },
} satisfies Translated<typeof spanish>;
