import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/store/types';

export interface BookingAlert {
  code: string;
  isOpen: boolean;
}

const withPnr = (pnr: string) => ({ payload: { pnr } });

export const addAlert = createAction('ADD_ALERT', withPnr);
export const removeAlert = createAction('REMOVE_ALERT', withPnr);
/** Closes the alert for good. */
export const updateAlert = createAction('UPDATE_ALERT', withPnr);
export const resetAlerts = createAction('RESET_ALERTS');

const initial = { values: [] as BookingAlert[] };

/** Which bookings still show their status alert; kept on the device. */
export const alerts = createReducer(initial, (builder) =>
  builder
    .addCase(addAlert, ({ values }, { payload }) => ({
      values: [...values, { code: payload.pnr, isOpen: true }],
    }))
    .addCase(removeAlert, ({ values }, { payload }) => ({
      values: values.filter(({ code }) => code !== payload.pnr),
    }))
    .addCase(updateAlert, ({ values }, { payload }) => ({
      values: values.map((alert) => (alert.code === payload.pnr ? { ...alert, isOpen: false } : alert)),
    }))
    .addCase(resetAlerts, () => initial),
);

export const getAlertsData = (state: RootState) => state.alerts.values;
