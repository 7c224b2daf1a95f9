import { createSelector } from '@reduxjs/toolkit';
import {
  checkInErrorMessageKeys,
  ErrorMessageKey,
  ForbiddenSSRErrorCode,
  ServiceErrorMessage,
} from '@/i18n/checkInErrorKeys';
import { translateCode } from '@/i18n/translate';
import type { RootState } from '@/store/types';
import type { FailureKeys } from './checkinFailure';

interface Slice {
  error: FailureKeys | null;
}

const noKeys: string[] = [];

export const isFetchingCheckInErrors = (state: RootState) => state.checkInErrors.isFetching;
/** The texts by key; null until they are loaded. */
export const getCheckInErrors = (state: RootState) => state.checkInErrors.data;

export function getErrorsArray({ error }: Slice): string[] {
  if (Array.isArray(error)) return error;
  return error ? [error] : noKeys;
}

export const isForbiddenSSRError = (key: string): boolean => key.includes(ServiceErrorMessage.FORBIDDEN_SSR);

export function getSSRErrorMessageKey(key: string): string {
  const code = Object.values(ForbiddenSSRErrorCode).find((service) => key.includes(service));
  return code ? `${ErrorMessageKey.FORBIDDEN_SSR}.${code}` : ErrorMessageKey.UNKNOWN_ERROR;
}

/** The dictionary's key for what the service answered. */
export function getErrorMessageKey(key: string): string {
  if (isForbiddenSSRError(key)) return getSSRErrorMessageKey(key);
  return Object.hasOwn(checkInErrorMessageKeys, key)
    ? (checkInErrorMessageKeys[key] as string)
    : ErrorMessageKey.UNKNOWN_ERROR;
}

/** The text for the first thing that went wrong in a check-in slice; null where nothing did. */
export const selectErrorText = (slice: (state: RootState) => Slice) =>
  createSelector(slice, getCheckInErrors, (failed, texts) => {
    const [key] = getErrorsArray(failed);
    if (!key) return null;
    return (texts && Object.hasOwn(texts, key) && texts[key]) || translateCode(getErrorMessageKey(key));
  });
