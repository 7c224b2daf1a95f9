import { getPlatform } from '@/config/buildConfig';
import { theme } from '../theme';

const isIos = getPlatform() === 'ios';
const family = (name: string) => (isIos ? 'Source Sans Pro' : name);

/** The calendar takes its styles as a record of its own. */
export const generateTheme = () => ({
  monthTextColor: theme.colors.blue,
  // Android would draw the bold font bold once more.
  ...(isIos && { textMonthFontWeight: 'bold' as const }),
  textMonthFontSize: theme.sizeNumber(18),
  textMonthFontFamily: family('Bold'),
  textDayHeaderFontSize: theme.sizeNumber(14),
  textDayHeaderFontFamily: family('Regular'),
  'stylesheet.calendar.header': {
    header: { paddingLeft: 0, paddingRight: 0 },
    dayHeader: {
      fontSize: theme.sizeNumber(14),
      color: theme.colors.gray,
      ...theme.fonts.bold(false),
    },
  },
});
