import { createSelector } from '@reduxjs/toolkit';
import type { Catalog, DocumentType } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { getArrayByField } from '@/helpers/lists';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const documentTypes = requestSlice<Catalog<DocumentType>>('FETCH_DOCUMENT_TYPES');
export const {
  start: fetchDocumentTypesStart,
  success: fetchDocumentTypesSuccess,
  error: fetchDocumentTypesError,
} = documentTypes;

export const fetchDocumentTypes = (params?: QueryParams) =>
  documentTypes.request((api) => api.get(withQuery(endpoints.DOCUMENT_TYPES, params)));

export const isFetchingDocumentTypes = (state: RootState) => state.documentTypes.isFetching;
export const getDocumentTypes = (state: RootState) => resources(state.documentTypes);

export const getDocumentTypesByCode = createSelector(getDocumentTypes, (types) =>
  getArrayByField(types, 'code'),
);

/** Those for who pays: active, and not kept out of the checkout. */
export const getDocumentTypesForCheckout = createSelector(getDocumentTypes, (types) =>
  types.filter(({ active, showInCheckout = true }) => active && showInCheckout),
);
