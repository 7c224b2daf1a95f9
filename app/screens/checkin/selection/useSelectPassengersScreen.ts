import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useHeader } from '@/components/navigation/useHeader';
import { NameEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { type CheckinPassenger, doPassengerExistInArray } from '@/helpers/checkin/passengers';
import { translate } from '@/i18n/translate';
import { addAnalyticsCheckinData, getAnalyticsCheckinFlow } from '@/store/analytics';
import { isFetchingDocumentTypesRules } from '@/store/shopping/rules/documentTypesRules';
import type { RootState } from '@/store/types';
import { viewed } from '../analytics';
import { reservationSelector } from '../machine/selectors';
import { useCheckInMachineContext, useCheckInValue } from '../machine/service';
import { getFlightItinerary } from '../trip/flightItinerary';
import { getRows, toggle } from './selection';

const noContact = { contactName: '', comment: '', countryCode: '', phoneNumber: '' };

/** Who of the reservation checks in now. */
export function useSelectPassengersScreen() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { machineService, wasLeft, send, goBack } = useCheckInMachineContext();
  const legs = useCheckInValue(reservationSelector)?.data.object;
  const flightItinerary = useMemo(() => getFlightItinerary(legs), [legs]);
  const passengers = useMemo(() => getRows(legs), [legs]);
  const isFetching = useSelector(isFetchingDocumentTypesRules);
  const [selection, setSelection] = useState<readonly CheckinPassenger[]>([]);

  useHeader(translate('checkin.checkin-header'), { blue: true, onBack: goBack });
  useEffect(() => {
    machineService.send({ type: 'SET_EMERGENCY_CONTACT_FOR_ALL', emergencyContact: noContact });
  }, [machineService]);

  const onPress = () => {
    if (wasLeft()) return;
    const trip = { ...getAnalyticsCheckinFlow(getState()), passengersSelected: selection.length };
    dispatch(addAnalyticsCheckinData(trip));
    trackEventAnalytics(NameEvent.CHECK_IN_PASS_SELECT, viewed, trip);
    send({ type: 'SET_PASSENGERS', passengers: [...selection] }, { type: 'NEXT' });
  };

  return {
    flightItinerary,
    passengers,
    isFetching,
    /** By row: true while it is NOT chosen. */
    checksArrayHelper: passengers.map((passenger) => !doPassengerExistInArray(passenger, selection)),
    continueButtonEnabled: selection.length > 0,
    toggleCheckbox: (passenger: CheckinPassenger) =>
      setSelection((before) => toggle(passenger, before, passengers)),
    onPress,
  };
}
