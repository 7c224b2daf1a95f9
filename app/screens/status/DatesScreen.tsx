import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import dayjs from 'dayjs';
import { useCallback, useMemo, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { DateData } from 'react-native-calendars';
import { CalendarList } from '@/components/calendar/CalendarList';
import { Day } from '@/components/calendar/Day';
import { generateTheme } from '@/components/calendar/generateTheme';
import { dayKey, generateMarkers } from '@/components/calendar/markers';
import { FieldScreen } from '@/components/forms/FieldScreen';
import { monthDiff } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import type { FlightStatusRoutes } from './routes';

const calendarTheme = generateTheme();
const monthsAhead = 12;

/** The day of a flight: one press chooses it. */
export function DatesScreen({ navigation, route }: NativeStackScreenProps<FlightStatusRoutes, 'Dates'>) {
  const { date, validStartingDate, handleDateChange } = route.params;
  const { width } = useWindowDimensions();
  const [first] = useState(() => validStartingDate ?? new Date());
  const markers = useMemo(() => generateMarkers(date, undefined, false), [date]);

  const drawDay = useCallback(
    (day: { date?: DateData }) =>
      day.date ? <Day {...day} date={day.date} startingValidDate={first} /> : null,
    [first],
  );
  const press = ({ dateString }: DateData) => {
    if (!navigation.isFocused()) return;
    handleDateChange(dayjs(dateString).toDate());
    navigation.goBack();
  };

  return (
    <FieldScreen placeholder={translate('label.select-your-dates')}>
      <View style={{ flex: 1, marginTop: 20 }}>
        <CalendarList
          current={dayKey(date)}
          pastScrollRange={Math.max(0, monthDiff(date, first))}
          futureScrollRange={monthsAhead}
          calendarWidth={width}
          dayComponent={drawDay}
          markedDates={markers}
          markingType="period"
          onDayPress={press}
          testID="calendar-scroll"
          theme={calendarTheme}
        />
      </View>
    </FieldScreen>
  );
}
