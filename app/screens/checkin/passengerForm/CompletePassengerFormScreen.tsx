import { useRef } from 'react';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { useSelector } from 'react-redux';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { isFetchingCheckinPassengerData } from '@/store/postbooking/checkin/checkinPassengerData';
import { passengerSelector, reservationSelector } from '../machine/selectors';
import { useCheckInMachineContext, useCheckInValue } from '../machine/service';
import { MissingPassengerData } from './MissingPassengerData';

export function CompletePassengerFormScreen() {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  const { goBack } = useCheckInMachineContext();
  const passenger = useCheckInValue(passengerSelector)?.passenger;
  const reservation = useCheckInValue(reservationSelector)?.data;
  const isFetching = useSelector(isFetchingCheckinPassengerData);
  useHeader(translate('checkin.checkin-header'), { blue: true, onBack: isFetching ? null : goBack });

  return (
    <ScreenWithLoader bottom color={theme.colors.alabaster} isLoading={isFetching}>
      <KeyboardAvoidingViewHOC innerRef={scrollView}>
        {passenger && reservation && (
          <MissingPassengerData
            passenger={passenger}
            reservation={reservation}
            scrollToTop={() => scrollView.current?.scrollTo({ y: 0, animated: false })}
          />
        )}
      </KeyboardAvoidingViewHOC>
    </ScreenWithLoader>
  );
}
