import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/store/types';

/** Message keys by field: "passengersData[0].document.documentNumber", "contactInformation.emails". */
export type ValidationErrors = Record<string, string[]>;

export const updateServerValidationErrors = createAction(
  'UPDATE_SERVER_VALIDATION_ERRORS',
  (validationErrors: ValidationErrors) => ({ payload: { validationErrors } }),
);
export const resetServerValidationErrors = createAction('RESET_SERVER_VALIDATION_ERRORS');

const initial: { errors: ValidationErrors } = { errors: {} };

/** What the airline found wrong in the passenger and contact forms. */
export const serverValidationErrors = createReducer(initial, (builder) =>
  builder
    .addCase(updateServerValidationErrors, (_, { payload }) => ({ errors: payload.validationErrors }))
    .addCase(resetServerValidationErrors, () => initial),
);

export const getServerValidationErrors = (state: RootState) => state.serverValidationErrors.errors;
