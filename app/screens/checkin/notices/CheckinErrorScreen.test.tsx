import { screen } from '@testing-library/react-native';
import type { AxiosError } from 'axios';
import { getCheckInErrors } from '@/store/postbooking/checkin/checkInErrors';
import { sendCheckinDataError } from '@/store/postbooking/checkin/checkinItinerary';
import { startedStore } from '@/store/startInTest';
import type { CheckInMachineContext } from '../machine/context';
import { openCheckInScreen } from '../machine/testCheckIn';
import { CheckinErrorScreen } from './CheckinErrorScreen';

const watchlist = 'checkin.error.check-in-service.passenger-in-watchlist';
const boarding = 'checkin.error.update-security-info-service.tim-not-ok-to-board';
const unknown = /Ocurrió un error/;
const again = 'Volver a intentar';
const inForm = { state: 'passengerForm' } as const;

test.each<[string, Partial<CheckInMachineContext>, string | null, RegExp, string]>([
  ['the last step', {}, watchlist, /verificar su documentación/, 'Volver al inicio'],
  ['the last step, without a reason', {}, null, unknown, again],
  ['a document', { error: { message: [boarding] }, previusState: inForm }, null, /./, again],
  ['a form, after a refused last step', { previusState: inForm }, watchlist, unknown, again],
  ['the seat map, after a refused last step', { errorSeatmapNotFound: true }, watchlist, unknown, again],
])('a failure of %s', async (_, context, refusal, text, button) => {
  const store = await startedStore();
  await store.dispatch(getCheckInErrors());
  const answer = { response: { data: { errorMessages: refusal ? [refusal] : undefined } } };
  store.dispatch(sendCheckinDataError(answer as AxiosError));
  await openCheckInScreen(CheckinErrorScreen, 'errorPassengerForm', { context, store });
  expect(screen.getByTestId('message')).toHaveTextContent(text);
  expect(screen.getByText(button)).toBeTruthy();
});
