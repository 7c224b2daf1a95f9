import { useFormik } from 'formik';
import { useSelector } from 'react-redux';
import { choiceField } from '@/components/forms/choiceField';
import { dayField } from '@/components/forms/dayField';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { SelectableList } from '@/components/forms/SelectableList';
import { passportOrIdentificationInitial } from '@/helpers/checkin/documents';
import { translate } from '@/i18n/translate';
import { getCountriesFirstArg } from '@/store/shopping/catalogs/countries';
import * as documentTypes from '@/store/shopping/catalogs/documentTypes';
import { DocumentSheet } from './DocumentSheet';
import { type PassportValues, withPassport } from './pieces';
import { PassportDocumentationSchema } from './schemas';
import { documents, useDocument } from './useDocument';

export function PassportDocumentation() {
  const send = useDocument(documents.passport);
  const countries = useSelector(getCountriesFirstArg);
  const catalog = useSelector(documentTypes.getDocumentTypes);
  const form = useFormik<PassportValues>({
    initialValues: passportOrIdentificationInitial,
    validationSchema: PassportDocumentationSchema,
    onSubmit: (passport) => send((request) => withPassport(request, passport)),
  });
  return (
    <DocumentSheet title={translate('checkin.passport-documentation')} onSave={() => form.submitForm()}>
      <SelectableList
        {...choiceField(form, 'documentType')}
        label={translate('checkin.document-type')}
        options={catalog}
        disabled
        testID="documentType"
      />
      <Input
        {...formField(form, 'documentNumber')}
        label={translate('checkin.document-number')}
        autoCapitalize="characters"
        autoCorrect={false}
        testID="documentNumber"
      />
      <Input
        {...dayField(form, 'expirationDate')}
        label={translate('checkin.expiration-date')}
        testID="expirationDate"
      />
      <SelectableList
        {...choiceField(form, 'countryOfIssue')}
        label={translate('checkin.country-of-issue')}
        options={countries}
        testID="countryOfIssue"
      />
      <SelectableList
        {...choiceField(form, 'nationality')}
        label={translate('checkin.nationality')}
        options={countries}
        testID="nationality"
      />
    </DocumentSheet>
  );
}
