import type { ConfigType } from 'dayjs';
import { formatItineraryLegDate } from '@/helpers/dates';
import { DayValue, DayWrapper, TodayIndicator } from './Day.styles';
import { type DayMarking, dayKey } from './markers';

interface CalendarDay {
  /** YYYY-MM-DD */
  dateString: string;
  day: number;
}

interface Props<Date extends CalendarDay> {
  date: Date;
  marking?: DayMarking;
  onPress?: (date: Date) => void;
  startingValidDate: ConfigType;
  endingValidDate?: ConfigType;
}

/**
 * A day of the calendar. The days of both limits can be chosen too.
 * A calendar that gets another `dayComponent` at each drawing builds every day anew: keep yours.
 */
export function Day<Date extends CalendarDay>({
  date,
  marking = {},
  onPress,
  startingValidDate,
  endingValidDate,
}: Props<Date>) {
  const { dateString, day } = date;
  const enabled =
    dateString >= dayKey(startingValidDate) && (!endingValidDate || dateString <= dayKey(endingValidDate));
  const selected = Boolean(marking.selected);
  return (
    <DayWrapper
      $marking={marking}
      accessibilityLabel={formatItineraryLegDate(dateString)}
      accessibilityRole="button"
      accessibilityState={{ disabled: !enabled, selected }}
      disabled={!enabled}
      onPress={() => onPress?.(date)}
      testID={enabled ? 'day-enabled' : 'day-disabled'}
    >
      <DayValue $selected={selected} $enabled={enabled}>
        {day}
      </DayValue>
      {marking.marked && <TodayIndicator $selected={selected} accessibilityLabel="today-mark" />}
    </DayWrapper>
  );
}
