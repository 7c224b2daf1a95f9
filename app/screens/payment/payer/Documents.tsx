import { memo, useContext } from 'react';
import { useSelector } from 'react-redux';
import { DropdownComponent } from '@/components/forms/DropdownComponent';
import { Spacing } from '@/components/forms/Form.styles';
import { Input } from '@/components/forms/Input';
import { LostLists } from '@/components/LostLists';
import { translate } from '@/i18n/translate';
import { fetchMissingCatalogs } from '@/store/catalogs';
import { getDocumentTypesForCheckout } from '@/store/shopping/catalogs/documentTypes';
import type { PayerFormValues } from '@/store/shopping/payments/slice';
import { DocumentDataContext } from './DocumentData';
import { fieldsOf, type SectionProps } from './section';

/** Who pays can't be entered without these. */
const neededLists = ['documentTypes', 'countries'] as const;

/** The identity document of the card's holder. */
export const Documents = memo(function Documents(section: SectionProps<PayerFormValues['document']>) {
  const options = useSelector(getDocumentTypesForCheckout);
  const [, setDocument] = useContext(DocumentDataContext);
  const { values, touched, errors, setFieldValue, baseValidationKey } = section;
  const field = fieldsOf(section);
  const number = field('number');
  const label = translate('form.document-type');
  return (
    <>
      <LostLists lists={neededLists} load={fetchMissingCatalogs} />
      <DropdownComponent
        label={label}
        placeholder={label}
        options={options}
        value={values.type}
        onOptionSelected={(type) => {
          setFieldValue(`${baseValidationKey}.type`, type);
          setDocument((document) => ({ ...document, type }));
        }}
        error={(touched && (errors?.type as string | undefined)) || field('type').error}
        testID="document-type"
      />
      <Spacing />
      <Input
        {...number}
        onChangeText={(typed) => {
          number.onChangeText(typed);
          setDocument((document) => ({ ...document, number: typed }));
        }}
        label={translate('form.document-number')}
        testID="document-number"
      />
    </>
  );
});
