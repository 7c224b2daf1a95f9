import { useFormik } from 'formik';
import { useSelector } from 'react-redux';
import { choiceField } from '@/components/forms/choiceField';
import { SelectableList } from '@/components/forms/SelectableList';
import { residenceInitial } from '@/helpers/checkin/documents';
import { translate } from '@/i18n/translate';
import { getCountriesFirstArg } from '@/store/shopping/catalogs/countries';
import { AddressFields } from './AddressFields';
import { DocumentSheet } from './DocumentSheet';
import { type ResidenceValues, withAddress } from './pieces';
import { ResidenceAddressSchema } from './schemas';
import { documents, useDocument } from './useDocument';

export function ResidenceAddress() {
  const send = useDocument(documents.residence);
  const countries = useSelector(getCountriesFirstArg);
  const form = useFormik<ResidenceValues>({
    initialValues: residenceInitial,
    validationSchema: ResidenceAddressSchema,
    onSubmit: (address) => send((request) => withAddress(request, address)),
  });
  return (
    <DocumentSheet title={translate('checkin.residence-address')} onSave={() => form.submitForm()}>
      <SelectableList
        {...choiceField(form, 'countryCode')}
        label={translate('form.country')}
        options={countries}
        testID="countryCode"
      />
      <AddressFields form={form} isCityPatient />
    </DocumentSheet>
  );
}
