import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { MINUTE, ONE_THOUSAND } from '@/helpers/time';
import { getAnalyticsCheckoutFlow } from '@/store/analytics';
import { getSummaryMetadataShoppingId } from '@/store/shopping/flightSummary/selectors';
import { passengerKey, updatePassengerFormValues } from '@/store/shopping/passengersData';
import {
  getServerValidationErrors,
  updateServerValidationErrors,
} from '@/store/shopping/serverValidationErrors';
import { getPassengerTimer } from '@/store/shopping/timer';
import type { AppThunk } from '@/store/types';
import type { PassengerFormParams } from '../routes';
import type { PassengerValues } from './passengerValues';
import { noMeal } from './SpecialPreferences';

export const secondsNow = () => Math.floor(Date.now() / ONE_THOUSAND);

/** Keeps what was typed of a passenger. What the airline had found wrong in it is settled. */
export const savePassenger =
  ({ index, type, typeIndex }: PassengerFormParams, typed: PassengerValues): AppThunk =>
  (dispatch, getState) => {
    const errors = Object.entries(getServerValidationErrors(getState()));
    dispatch(
      updateServerValidationErrors(
        Object.fromEntries(errors.filter(([field]) => !field.includes(passengerKey(index)))),
      ),
    );

    const preferences = typed.specialPreferences;
    const withoutMeal = preferences.mealPreference[0] === noMeal.code;
    const specialPreferences = withoutMeal ? { ...preferences, mealPreference: [] } : preferences;
    dispatch(updatePassengerFormValues({ type, typeIndex, values: { ...typed, specialPreferences } }));

    const state = getState();
    trackEventAnalytics(
      NameEvent.PASSENGER_INFO_END,
      {
        type: TypeEvent.UI_INTERACTION,
        flow: FlowEvent.BUY,
        unique_identifier: getSummaryMetadataShoppingId(state),
      },
      getAnalyticsCheckoutFlow(state),
    );
    trackEventAnalytics(NameEvent.TIME_PASSENGER_FORM, {
      minutes: Math.round((secondsNow() - getPassengerTimer(state)) / MINUTE),
    });
  };
