import type { PurchaseResponse } from '@/api/types/purchase';
import { sendPurchaseSuccess } from '@/store/shopping/purchaseGeneration/slice';
import { startedStore } from '@/store/startInTest';
import { purchased } from '../../../sandbox/routes/purchaseAnswer';
import { findBookingByCode } from '../../../sandbox/world/bookings';

/** A started store in which one of the sandbox's bookings has just been bought. */
export async function storeWithPurchase(code: string, said: Partial<PurchaseResponse> = {}) {
  const store = await startedStore();
  const booking = findBookingByCode(code);
  if (!booking) throw new Error(`The sandbox has no booking ${code}`);
  const { status, body } = structuredClone(purchased(booking, said));
  store.dispatch(sendPurchaseSuccess({ status, data: body } as Parameters<typeof sendPurchaseSuccess>[0]));
  return { store, booking };
}
