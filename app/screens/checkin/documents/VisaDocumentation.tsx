import { useFormik } from 'formik';
import { useSelector } from 'react-redux';
import { choiceField } from '@/components/forms/choiceField';
import { dayField } from '@/components/forms/dayField';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { getNames } from '@/components/forms/options';
import { SelectableList } from '@/components/forms/SelectableList';
import { visaDocumentationInitial } from '@/helpers/checkin/documents';
import { translate } from '@/i18n/translate';
import { getCountriesFirstArg } from '@/store/shopping/catalogs/countries';
import { DocumentSheet } from './DocumentSheet';
import { type VisaValues, withVisa } from './pieces';
import { VisaSchema } from './schemas';
import { documents, useDocument } from './useDocument';

/** A visa for the country that the airline names. */
export function VisaDocumentation({ country }: { country: string }) {
  const send = useDocument(documents.visa);
  const countries = useSelector(getCountriesFirstArg);
  const form = useFormik<VisaValues>({
    initialValues: { ...visaDocumentationInitial, nationality: country },
    validationSchema: VisaSchema,
    onSubmit: (visa) => send((request) => withVisa(request, visa)),
  });
  return (
    <DocumentSheet
      title={`${translate('checkin.visa-documentation')}${getNames(countries, [country])}`}
      onSave={() => form.submitForm()}
    >
      <Input
        {...formField(form, 'documentNumber')}
        label={translate('checkin.visa-number')}
        autoCapitalize="characters"
        autoCorrect={false}
        testID="documentNumber"
      />
      <SelectableList
        {...choiceField(form, 'nationality')}
        label={translate('form.visa-issued-for-country')}
        customHeaderTitle={translate('form.issuing-country')}
        options={countries}
        testID="nationality"
      />
      <SelectableList
        {...choiceField(form, 'issueCity')}
        label={translate('checkin.place-of-issue')}
        options={countries}
        testID="issueCity"
      />
      <Input {...dayField(form, 'issueDate')} label={translate('checkin.date-of-issue')} testID="issueDate" />
      <Input
        {...dayField(form, 'expirationDate')}
        label={translate('checkin.expiration-date')}
        testID="expirationDate"
      />
    </DocumentSheet>
  );
}
