import { translate } from '@/i18n/translate';
import { GenericErrorScreen } from '../extras/assistance/GenericErrorScreen';

const texts = 'my-bookings.error-screen';

const params = {
  headerTitle: '',
  errorTitle: translate(`${texts}.title`),
  errorDescription: translate(`${texts}.subtitle`),
  buttonText: translate(`${texts}.button`),
};

/** Something about a booking can't be shown; both ways out lead back to it. */
export const MyBookingsErrorScreen = () => (
  <GenericErrorScreen route={{ key: 'error', name: 'AssistCardErrorScreen', params }} />
);
