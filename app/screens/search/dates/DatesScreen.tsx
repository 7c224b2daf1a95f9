import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { DateData } from 'react-native-calendars';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/Button';
import { CalendarList } from '@/components/calendar/CalendarList';
import { Day } from '@/components/calendar/Day';
import { generateMarkers } from '@/components/calendar/markers';
import { FieldScreen } from '@/components/forms/FieldScreen';
import { theme } from '@/components/theme';
import { flightTypes } from '@/config/flightTypes';
import { formatShortAndDate } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import { getEarliestDate, getLatestDate } from '@/store/shopping/rules/searchBoxRules';
import { getFilters, selectDates } from '@/store/shopping/searchFilters';
import type { SearchRoutes } from '../routes';
import { ButtonWrapper, CalendarWrapper, Chosen } from './DatesScreen.styles';
import { calendarTheme, monthHeight } from './monthLook';
import {
  chooseDay,
  getEndingValidDate,
  getStartingValidDate,
  monthsAround,
  neighbours,
  type TripDays,
} from './tripDays';

/** The chosen days, or the one that is missing: the month of the other may be out of sight. */
function writeDays({ departure, arrival }: TripDays, isRoundTrip: boolean): string {
  if (!departure) return translate('calendar-flight-bar.select-outbound');
  if (!isRoundTrip) return formatShortAndDate(departure);
  if (!arrival) return translate('calendar-flight-bar.select-inbound');
  return `${formatShortAndDate(departure)}  →  ${formatShortAndDate(arrival)}`;
}

/** The days of a leg, picked in two presses. The search changes with "Aplicar" only. */
export function DatesScreen({ route }: { route: RouteProp<SearchRoutes, 'Dates'> }) {
  const { leg: index } = route.params;
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const { legs, flightType } = useSelector(getFilters);
  const isRoundTrip = flightType === flightTypes.ROUND_TRIP;
  const { previous, next } = neighbours(legs, index, flightType);
  const first = getStartingValidDate(useSelector(getEarliestDate), previous);
  const last = getEndingValidDate(useSelector(getLatestDate), next);

  const [days, setDays] = useState<TripDays>(() => ({
    departure: legs[index]?.departure ?? '',
    arrival: legs[index]?.arrival ?? '',
  }));
  const { departure, arrival } = days;
  const [months] = useState(() => monthsAround(departure, previous));
  const markers = useMemo(
    () => generateMarkers(departure, arrival, isRoundTrip),
    [departure, arrival, isRoundTrip],
  );

  const press = useCallback(
    ({ dateString }: DateData) => setDays((held) => chooseDay(held, dateString, isRoundTrip)),
    [isRoundTrip],
  );
  const drawDay = useCallback(
    (day: { date?: DateData }) =>
      day.date ? <Day {...day} date={day.date} startingValidDate={first} endingValidDate={last} /> : null,
    [first, last],
  );

  const apply = () => {
    dispatch(selectDates(index, departure, arrival));
    navigation.goBack();
  };

  return (
    <FieldScreen placeholder={translate('label.select-your-dates')}>
      <CalendarWrapper>
        <CalendarList
          {...months}
          calendarHeight={monthHeight}
          calendarWidth={width}
          dayComponent={drawDay}
          markedDates={markers}
          markingType="period"
          onDayPress={press}
          testID="calendar-scroll"
          theme={calendarTheme}
        />
      </CalendarWrapper>
      <Chosen accessibilityLiveRegion="polite">{writeDays(days, isRoundTrip)}</Chosen>
      <ButtonWrapper>
        <Button
          primary
          text={translate('label.apply')}
          disabled={!departure || (isRoundTrip && !arrival)}
          fontSize={theme.sizeNumber(16)}
          padding="14px 0"
          onPress={apply}
          testID="apply-button"
        />
      </ButtonWrapper>
    </FieldScreen>
  );
}
