import { getItem, setItem } from '@/platform/storage';
import type { AncillaryNumber } from './sums';

const key = '@tovi/ancillary-number';

/** Before any extra is chosen there is no price. */
type StoredNumber = Omit<AncillaryNumber, 'price'> & { price?: number };

/** Keeps what the analytics of a purchase tell of its extras. */
export const storeAncillaryNumber = (record: StoredNumber): Promise<void> =>
  setItem(key, JSON.stringify(record));

/** Rejects when it can't be read, and gives nothing where none was kept. */
export const getStoredAncillaryNumber = async (): Promise<StoredNumber | null> =>
  JSON.parse((await getItem(key)) ?? 'null');
