import type { Action } from '@reduxjs/toolkit';

export type Dispatch = (action: Action) => unknown;

/** What the client needs of the app's store. */
export interface ApiStore {
  dispatch: Dispatch;
  getState(): { token: { value: string | null; error: unknown; isSetting: boolean } };
}
