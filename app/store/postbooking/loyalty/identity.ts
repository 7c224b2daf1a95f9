import type { Reducer } from '@reduxjs/toolkit';
import type { ServerError } from '@/api/types/errors';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { clientFirst, failedBody, type RequestState, requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';

const check = requestSlice<unknown, unknown, ServerError>('FETCH_VALIDATE_IDENTITY_OTP', {
  error: failedBody,
  reset: 'RESET_VALIDATE_IDENTITY_OTP',
});

export const {
  start: fetchValidateIdentityOtpStart,
  success: fetchValidateIdentityOtpSuccess,
  error: fetchValidateIdentityOtpError,
  reset: resetValidateIdentityOtp,
} = check;

interface CheckState extends RequestState<unknown, ServerError> {
  /** The answer's: only 204 says that the code was right. */
  status: number | null;
}

const unchecked: CheckState = { data: null, error: null, isFetching: false, status: null };

export const identityCheck: Reducer<CheckState> = (state = unchecked, action) => {
  const request = check.reducer(state, action);
  if (request === state) return state;
  return { ...request, status: fetchValidateIdentityOtpSuccess.match(action) ? action.payload.status : null };
};

/** Checks a one-time code. The identity is the member's number with "-OTP" behind it. */
export const validateIdentityOtp = (identity: string, code: string) =>
  check.request(
    (api) => api.post(endpoints.VALIDATE_IDENTITY_OTP(encodePathPart(identity), encodePathPart(code))),
    clientFirst,
  );

const newCode = requestSlice<unknown, unknown, ServerError>('FETCH_RESEND_VERIFICATION', {
  error: failedBody,
  reset: 'RESET_RESEND_VERIFICATION_OTP',
});

export const {
  start: fetchResendVerificationStart,
  success: fetchResendVerificationSuccess,
  error: fetchResendVerificationError,
  reset: resetResendVerificationOtp,
  reducer: identityCodeSending,
} = newCode;

/** Has a new code sent to the member. */
export const resendVerification = (number: string) =>
  newCode.request((api) => api.post(endpoints.RESEND_VALIDATION_OTP(encodePathPart(number))), clientFirst);

const email = requestSlice<unknown, unknown, string | string[]>('RESEND_VERIFICATION_EMAIL_LOYVEX', {
  error: (failure) => {
    const body = failedBody(failure);
    return body?.errorMessages ?? body?.description ?? null;
  },
});

export const {
  start: resendVerificationEmailLoyvexStart,
  success: resendVerificationEmailLoyvexSuccess,
  error: resendVerificationEmailLoyvexError,
  reducer: resendVerificationEmailLoyvex,
} = email;

type EmailResult =
  { success: true; data: unknown } | ({ status: 'failed' } & { error: unknown; description: unknown });

/** Has the e-mail sent again with which a member confirms the account. */
export const fetchResendVerificationEmailLoyvex =
  (account: string): AppThunk<Promise<EmailResult>> =>
  async (dispatch) => {
    const { response, failure } = await dispatch(
      email.request((api) => api.post(endpoints.LOYVEX_RESEND_EMAIL(encodePathPart(account)))),
    );
    if (response) return { success: true, data: response.data };
    const body = failedBody(failure);
    return { status: 'failed', error: body?.errorMessage, description: body?.description };
  };

export const isFetchingValidateIdentityOtp = (state: RootState) => state.validateIdentityOtp.isFetching;
export const getValidateIdentityOtpData = (state: RootState) => state.validateIdentityOtp.data;
export const getValidateIdentityOtpStatus = (state: RootState) => state.validateIdentityOtp.status;
export const getValidateIdentityOtpError = (state: RootState) =>
  state.validateIdentityOtp.error?.errorMessage;
export const getSuccessValidateIdentityOtp = (state: RootState) =>
  getValidateIdentityOtpStatus(state) === 204;

export const isFetchingResendVerificationOtp = (state: RootState) => state.resendVerification.isFetching;
export const getResendVerificationOtpData = (state: RootState) => state.resendVerification.data;
export const getResendVerificationOtpError = (state: RootState) =>
  state.resendVerification.error?.errorMessage;
