import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { images } from '@/components/images';
import { resetSearchFlightsNavigator } from '@/components/navigation/resets';
import { useHeader } from '@/components/navigation/useHeader';
import { translate } from '@/i18n/translate';
import { resetParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { getCheckInErrors } from '@/store/postbooking/checkin/checkInErrorSelectors';
import { getCheckinItinenaryError } from '@/store/postbooking/checkin/checkinItinerary';
import type { CheckInMachineContext } from '../machine/context';
import { errorSelector } from '../machine/selectors';
import { useCheckInMachineContext, useCheckInValue } from '../machine/service';
import { Notice } from './Notice';

/** Whatever fails before the last step names the screen that it came from, or the seat map. */
const isOfLastStep = ({ context }: { context: CheckInMachineContext }) =>
  !context.previusState?.state && !context.errorSeatmapNotFound;

/** What went wrong. Only who is refused at the last step has nothing to try again. */
export function CheckinErrorScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { goBack } = useCheckInMachineContext();
  const message = String(useCheckInValue(errorSelector)?.message);
  const texts = useSelector(getCheckInErrors) ?? {};
  const lastRefusal = useSelector(getCheckinItinenaryError);
  const refusal = useCheckInValue(isOfLastStep) ? lastRefusal : null;
  const own = Object.hasOwn(texts, message) ? texts[message] : undefined;

  useHeader('', { blue: true, onBack: null });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next check-in begins with an empty form, also after another refusal
  useEffect(() => {
    dispatch(resetParams());
  }, [dispatch, lastRefusal]);

  return (
    <Notice
      picture={images.user_review_form_error}
      title={translate('checkin.error-screen.error-form-title')}
      message={own || refusal || translate('checkin.error.message.unknown-error')}
      button={
        refusal
          ? {
              text: translate('checkin.error-screen.back-to-home'),
              onPress: () => resetSearchFlightsNavigator(navigation),
              testID: 'back-to-home',
            }
          : {
              text: translate('checkin.error-screen.error-form-button'),
              onPress: goBack,
              testID: 'try-again',
            }
      }
    />
  );
}
