import { createSelector } from '@reduxjs/toolkit';
import type { DocumentTypesRules, RuleDocumentType } from '@/api/types/rules';
import { endpoints } from '@/config/endpoints';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { getDocumentTypesByCode } from '../catalogs/documentTypes';

/** The documents that the routes accept. */
export const documentTypesRules = requestSlice<DocumentTypesRules>('FETCH_DOCUMENTS');
export const {
  start: fetchDocumentsStart,
  success: fetchDocumentsSuccess,
  error: fetchDocumentsError,
} = documentTypesRules;

/** The query names the routes; the check-in's comes without its "?". */
export const fetchDocuments = (query?: string | null) =>
  documentTypesRules.request((api) => {
    const text = query ?? '';
    return api.get(`${endpoints.DOCUMENT_TYPES_RULES}${text.includes('?') ? '' : '?'}${text}`);
  });

const none: RuleDocumentType[] = [];

export const isFetchingDocumentTypesRules = (state: RootState) => state.documentTypesRules.isFetching;
export const getDocumentTypesRulesData = (state: RootState) => state.documentTypesRules.data;
export const getDocumentTypes = (state: RootState) => getDocumentTypesRulesData(state)?.documentTypes ?? none;

/** Of the accepted documents, those that the catalog knows as active and doesn't keep out of this form. */
export const getDocumentTypesForPassengerData = createSelector(
  [getDocumentTypes, getDocumentTypesByCode],
  (accepted, catalog) =>
    accepted.filter(({ code }) => {
      const type = catalog[code];
      return type?.active && (type.showInPassengerData ?? true);
    }),
);
