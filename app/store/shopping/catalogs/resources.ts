import type { Catalog } from '@/api/types/catalogs';
import type { RequestState } from '@/store/requestSlice';

const none: never[] = [];

/** The records that a catalog holds. Without an answer it is always the same empty list. */
export const resources = <Item>({ data }: RequestState<Catalog<Item>>): Item[] => data?.resources ?? none;
