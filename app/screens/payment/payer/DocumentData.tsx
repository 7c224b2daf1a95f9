import { createContext, type Dispatch, type ReactNode, type SetStateAction, useState } from 'react';
import { noop } from '@/helpers/noop';
import type { PayerFormValues } from '@/store/shopping/payments/slice';

type HolderDocument = PayerFormValues['document'];

export const defaultDataContext: HolderDocument = { type: [], number: '' };

/** The document of who pays with two cards: typed for the first, shown in the other forms. */
export const DocumentDataContext = createContext<
  [document: HolderDocument, setDocument: Dispatch<SetStateAction<HolderDocument>>]
>([defaultDataContext, noop]);

export const DocumentDataProvider = ({ children }: { children: ReactNode }) => (
  <DocumentDataContext value={useState(defaultDataContext)}>{children}</DocumentDataContext>
);
