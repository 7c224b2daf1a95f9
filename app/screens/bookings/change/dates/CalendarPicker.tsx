import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { DateData } from 'react-native-calendars';
import { useSelector } from 'react-redux';
import { Button } from '@/components/Button';
import { CalendarList } from '@/components/calendar/CalendarList';
import { Day } from '@/components/calendar/Day';
import { generateMarkers } from '@/components/calendar/markers';
import { FieldScreen } from '@/components/forms/FieldScreen';
import { theme } from '@/components/theme';
import { formatShortAndDate } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import { ButtonWrapper, CalendarWrapper, Chosen } from '@/screens/search/dates/DatesScreen.styles';
import { calendarTheme, monthHeight } from '@/screens/search/dates/monthLook';
import { getEndingValidDate, getStartingValidDate } from '@/screens/search/dates/tripDays';
import { getEarliestDate, getLatestDate } from '@/store/shopping/rules/searchBoxRules';
import type { ExchangeRoutes } from '../routes';

const monthsAround = 12;

/** One day, for one flight. */
export function CalendarPicker({
  navigation,
  route,
}: NativeStackScreenProps<ExchangeRoutes, 'CalendarPicker'>) {
  const { width } = useWindowDimensions();
  const [day, setDay] = useState('');
  const markers = useMemo(() => generateMarkers(day, '', false), [day]);
  const first = getStartingValidDate(useSelector(getEarliestDate));
  const last = getEndingValidDate(useSelector(getLatestDate));
  const drawDay = useCallback(
    (drawn: { date?: DateData }) =>
      drawn.date ? (
        <Day {...drawn} date={drawn.date} startingValidDate={first} endingValidDate={last} />
      ) : null,
    [first, last],
  );

  const apply = () => {
    const onDateSelected = route.params?.onDateSelected;
    if (!onDateSelected) return;
    onDateSelected(day);
    navigation.goBack();
  };

  return (
    <FieldScreen placeholder={translate('label.select-your-dates')}>
      <CalendarWrapper>
        <CalendarList
          pastScrollRange={monthsAround}
          futureScrollRange={monthsAround}
          calendarHeight={monthHeight}
          calendarWidth={width}
          dayComponent={drawDay}
          markedDates={markers}
          markingType="period"
          onDayPress={({ dateString }) => setDay(dateString)}
          testID="list"
          theme={calendarTheme}
        />
      </CalendarWrapper>
      <Chosen accessibilityLiveRegion="polite">{day && formatShortAndDate(day)}</Chosen>
      <ButtonWrapper>
        <Button
          primary
          text={translate('label.apply')}
          disabled={!day}
          fontSize={theme.sizeNumber(16)}
          padding="14px 0"
          onPress={apply}
          testID="apply-button"
        />
      </ButtonWrapper>
    </FieldScreen>
  );
}
