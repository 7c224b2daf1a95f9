import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { getFilters, toggleField } from '@/store/shopping/searchFilters';
import type { AppThunk } from '@/store/types';

/** Turns one of the two over; where miles can't be searched for over several days, the other one goes off. */
const toggle =
  (field: 'flexDates' | 'awardBooking', canHaveBoth: boolean): AppThunk =>
  (dispatch, getState) => {
    const other = field === 'flexDates' ? 'awardBooking' : 'flexDates';
    if (!canHaveBoth && getFilters(getState())[other]) dispatch(toggleField(other));
    dispatch(toggleField(field));
  };

export const toggleFlexDates = (canHaveBoth: boolean) => toggle('flexDates', canHaveBoth);

export const toggleAwardBooking =
  (canHaveBoth: boolean): AppThunk =>
  (dispatch) => {
    dispatch(toggle('awardBooking', canHaveBoth));
    trackEventAnalytics(NameEvent.TOGGLE_SEARCH_WITH_MILES, {
      type: TypeEvent.UI_INTERACTION,
      flow: FlowEvent.MILES_EXCHANGE,
    });
  };
