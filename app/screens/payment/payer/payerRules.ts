import { array, object, string } from 'yup';
import type { DocumentType } from '@/api/types/catalogs';
import { getSelectedDocumentTypeObject } from '@/components/forms/fieldRules';
import {
  alphabeticWithAccentsAndSpecialCharacters,
  alphaNumeric,
  alphaNumericWithAccentsAndSpecialCharacters,
  alphaNumericWithSpecialCharacters,
  billingAddressZipCode,
  cuit,
  numeric,
} from '@/components/forms/patterns';
import { chosen, documentNumber, matching } from '@/components/forms/schemaRules';
import { translate } from '@/i18n/translate';
import * as documentTypes from '@/store/shopping/catalogs/documentTypes';
import { mapProvinces } from '@/store/shopping/catalogs/provinces';
import type { PayerFormValues } from '@/store/shopping/payments/slice';
import type { RootState } from '@/store/types';
import { doesCategoryNeedNumber } from './taxCategories';

export const emptyPayer: PayerFormValues = {
  document: { type: [], number: '' },
  taxPayer: { category: [], number: '' },
  billingAddress: {
    country: [],
    province: [],
    city: '',
    street: '',
    number: '',
    zipCode: '',
    floor: '',
    apartment: '',
  },
};

/** What the rules need to know beside the values that they judge. */
interface PayerContext {
  provinces: readonly unknown[];
  documentTypeObject?: DocumentType;
  taxPayerObject?: PayerFormValues['taxPayer'];
}

export const payerContext = (
  state: RootState,
  { document, taxPayer }: Partial<PayerFormValues>,
): PayerContext => ({
  provinces: mapProvinces(state),
  documentTypeObject: getSelectedDocumentTypeObject(documentTypes.getDocumentTypes(state), document?.type[0]),
  taxPayerObject: taxPayer,
});

/** Of two cards: who pays the taxes is asked in another form. */
export const holderDocumentRules = object({
  type: chosen('form.document-type-required'),
  number: documentNumber(({ options }) => options.context?.documentTypeObject),
});

/** Who lives abroad has no tax document. */
const documentRules = holderDocumentRules.shape({
  type: chosen('form.document-type-required').test(
    'documentTypeTest',
    translate('form.document-type-pattern'),
    (type, { options }) => options.context?.taxPayerObject?.category[0] !== 'NR' || type?.[0] !== 'F',
  ),
});

const taxNumber = matching(cuit, 'form.fiscal-situation-number-pattern').required(
  translate('form.fiscal-situation-number-required'),
);

export const taxPayerRules = object({
  category: chosen('form.fiscal-situation-type-required'),
  number: string().when('category', ([category], schema) =>
    doesCategoryNeedNumber(category?.[0]) ? taxNumber : schema,
  ),
});

export const billingAddressRules = object({
  country: chosen('form.country-code-required'),
  province: array().when('$provinces', ([provinces], schema) =>
    provinces?.length > 0 ? chosen('form.province-required') : schema,
  ),
  city: matching(alphabeticWithAccentsAndSpecialCharacters, 'form.city-pattern')
    .min(2, translate('form.city-name-min-length'))
    .max(30, translate('form.city-name-max-length'))
    .required(translate('form.city-required')),
  street: matching(alphaNumericWithAccentsAndSpecialCharacters, 'form.street-pattern')
    .max(25, translate('form.street-name-max-length'))
    .required(translate('form.street-required')),
  number: matching(alphaNumericWithSpecialCharacters, 'form.street-number-pattern').required(
    translate('form.street-number-required'),
  ),
  zipCode: matching(billingAddressZipCode, 'form.zip-code-pattern').required(
    translate('form.zip-code-required'),
  ),
  floor: matching(numeric, 'form.floor-pattern'),
  apartment: matching(alphaNumeric, 'form.apartment-pattern'),
});

export const payerRules = object({
  document: documentRules,
  taxPayer: taxPayerRules,
  billingAddress: billingAddressRules,
});
