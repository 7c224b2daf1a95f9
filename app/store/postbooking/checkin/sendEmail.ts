import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { isEmpty } from '@/helpers/isEmpty';
import { requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import { type FailureKeys, failureKeys, inWords, reportCheckinFailure, serverWords } from './checkinFailure';

interface Sent {
  status?: string;
}

type Result = { status: 'success' } | { status: 'failed'; error?: string };

const notSent = 'Notification not sent';

const sending = requestSlice<Sent, Sent, FailureKeys>('SEND_BOARDING_PASS_EMAIL', {
  // The window takes an empty failure for a success.
  error: (failure) => {
    const keys = failureKeys(failure);
    return isEmpty(keys) ? notSent : keys;
  },
});

/** The boarding passes by e-mail. */
export const {
  start: sendBoardingPassEmailStart,
  success: sendBoardingPassEmailSuccess,
  error: sendBoardingPassEmailError,
  reducer: sendEmail,
} = sending;

interface Request {
  pnr: string;
  lastName: string;
  recipients: string[];
  screen: string;
}

export const sendBoardingPassEmail =
  ({ pnr, lastName, recipients, screen }: Request): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    const path = endpoints.CHECKIN_EMAIL_SEND_MVP3(
      encodePathPart(pnr.toUpperCase()),
      encodePathPart(lastName),
    );
    const { response, failure } = await dispatch(
      sending.request(async (api) => {
        const reply = await api.post<Sent>(path, { recipients });
        if (reply.data?.status !== 'NOTIFICATION_SENT') throw new Error(notSent);
        return reply;
      }),
    );
    if (response) return { status: 'success' };
    dispatch(
      reportCheckinFailure(failure, {
        endpoint: '/v3/checkin/pnr/email/',
        screen,
        words: inWords.messages,
      }),
    );
    return { status: 'failed', error: serverWords(failure).errorMessage };
  };

export const isFetchingSendEmail = (state: RootState) => state.sendEmail.isFetching;
export const getSendEmailData = (state: RootState) => state.sendEmail.data;
export const getSendEmailError = (state: RootState) => state.sendEmail.error;
