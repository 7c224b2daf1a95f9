import { isConnected } from '@/platform/network';
import { resetCreditCardValues } from '@/store/shopping/payments/slice';
import { resetServerValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { AppThunk } from '@/store/types';

/** Sends a purchase and waits for its end. Gives whether the phone had a connection at the press. */
export const runPurchase =
  (send: AppThunk<Promise<unknown>>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const wasConnected = isConnected().catch(() => false);
    await dispatch(send);
    // Nobody reads the card again, however it ended.
    dispatch(resetCreditCardValues());
    dispatch(resetServerValidationErrors());
    return wasConnected;
  };
