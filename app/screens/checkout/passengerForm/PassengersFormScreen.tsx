import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ComponentRef, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import type { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Alert } from '@/components/Alert';
import { Button } from '@/components/Button';
import { Footer, SpacingFooter } from '@/components/forms/Form.styles';
import type { FormHandle } from '@/components/forms/useCheckedForm';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { LostLists } from '@/components/LostLists';
import { headerRight } from '@/components/navigation/headers';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import { getAnalyticsCheckoutFlow } from '@/store/analytics';
import { getSummaryMetadataShoppingId } from '@/store/shopping/flightSummary/selectors';
import { getPassengersValidationDetails } from '@/store/shopping/passengers/selectors';
import { getServerValidationErrors } from '@/store/shopping/serverValidationErrors';
import { setPassengerTimer } from '@/store/shopping/timer';
import type { RootState } from '@/store/types';
import { loadMissing, neededLists } from '../passengers/openPassengers';
import type { PassengersRoutes } from '../routes';
import { Passenger } from './Passenger';
import type { PassengerValues } from './passengerValues';
import { secondsNow } from './savePassenger';

/** The data of one passenger, opened from the list. Only a valid form is kept. */
export function PassengersFormScreen({
  navigation,
  route,
}: NativeStackScreenProps<PassengersRoutes, 'PassengersForm'>) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const form = useRef<FormHandle<PassengerValues>>(null);
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  const errors = useSelector(getServerValidationErrors);
  const refused = useSelector(getPassengersValidationDetails);

  // What was found wrong in a passenger is settled once they are saved again.
  const validationDetails = useMemo(
    () => Object.fromEntries(Object.entries(refused).filter(([field]) => field in errors)),
    [refused, errors],
  );

  useHeader(translate('booking.passengers-data'));
  useLayoutEffect(() => {
    const save = () => form.current?.check();
    navigation.setOptions({
      headerRight: () => headerRight({ headerRightText: translate('label.save'), headerRightOnPress: save }),
    });
  }, [navigation]);

  useEffect(() => {
    const state = getState();
    trackEventAnalytics(
      NameEvent.PASSENGER_INFO_START,
      {
        type: TypeEvent.SCREEN_NAME,
        flow: FlowEvent.BUY,
        unique_identifier: getSummaryMetadataShoppingId(state),
      },
      getAnalyticsCheckoutFlow(state),
    );
    dispatch(setPassengerTimer(secondsNow()));
  }, [dispatch, getState]);

  return (
    <Screen bottom color={theme.colors.white}>
      <LostLists lists={neededLists} load={loadMissing} />
      <KeyboardAvoidingViewHOC innerRef={scroll}>
        {!isEmpty(errors) && <Alert label={translate('errors.error-passenger.description')} />}
        <Passenger
          ref={form}
          passenger={route.params}
          validationDetails={validationDetails}
          scrollTo={(y) => scroll.current?.scrollTo({ y, animated: true })}
        />
        <Footer>
          <Button
            primary
            text={translate('label.continue')}
            onPress={() => form.current?.check()}
            testID={translate('label.continue')}
          />
          <SpacingFooter />
        </Footer>
      </KeyboardAvoidingViewHOC>
    </Screen>
  );
}
