import { generateTheme } from '@/components/calendar/generateTheme';

// The six weeks of a long month fit into its height.
export const calendarTheme = { ...generateTheme(), weekVerticalMargin: 3 };
export const monthHeight = 415;
