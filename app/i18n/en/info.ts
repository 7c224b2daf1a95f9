import type { infoTexts as spanish } from '../es/info';
import type { Translated } from '../types';

export const infoTexts = {
  status: {
    'header-title': 'Flight status',
    message: 'Search for your flight by number or by route.',
    cancelled: 'Cancelled',
    arrived: 'Landed',
    'on-time': 'On time',
    delay: 'Delayed',
    departed: 'Departed',
    duration: (duration: string) => `Duration: ${duration}`,
    'show-detail': 'See details',
  },
  validation: { 'flight-number-numeric': 'The flight number may only have digits.' },
} satisfies Translated<typeof spanish>;
