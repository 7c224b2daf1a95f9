// By its own path: the package's other calendars, and what they need, stay out of the app.
import CalendarList from 'react-native-calendars/src/calendar-list';
import { getDefaultLocale } from 'react-native-calendars/src/services';
import { calendarLocaleEs } from './calendarLocaleEs';

Object.assign(getDefaultLocale(), calendarLocaleEs);

export { CalendarList };
