import { useSelector } from 'react-redux';
import { DropdownComponent } from '@/components/forms/DropdownComponent';
import { getSelectedDocumentTypeObject } from '@/components/forms/fieldRules';
import { Input } from '@/components/forms/Input';
import { dateMask } from '@/components/forms/mask';
import { translate } from '@/i18n/translate';
import { getCountriesFirstArg } from '@/store/shopping/catalogs/countries';
import * as documentTypes from '@/store/shopping/catalogs/documentTypes';
import { getDocumentTypesForPassengerData } from '@/store/shopping/rules/documentTypesRules';
import { formSection } from './formSection';

/** The identity document. Its drop-downs only colour their label when something is wrong. */
export const Document = formSection(
  () => ['document'],
  (_, { values, setFieldValue, field }) => {
    const { documentType, issuingCountry, nationality } = values.document;
    const accepted = useSelector(getDocumentTypesForPassengerData);
    const countries = useSelector(getCountriesFirstArg);
    const type = getSelectedDocumentTypeObject(useSelector(documentTypes.getDocumentTypes), documentType[0]);
    const expirationDate = field('document.expirationDate');

    return (
      <>
        <DropdownComponent
          label={translate('form.document-type')}
          placeholder={translate('form.document-type')}
          options={accepted}
          value={documentType}
          onOptionSelected={(codes) => setFieldValue('document.documentType', codes)}
          error={field('document.documentType').error}
          testID="document-type"
        />
        <Input
          {...field('document.documentNumber')}
          label={translate('form.document-number')}
          autoCapitalize="characters"
          autoCorrect={false}
          testID="document-number"
        />
        {/* A date left over from another document can hold up the passenger: then it shows again. */}
        {(type?.expires || expirationDate.error) && (
          <Input
            {...expirationDate}
            label={translate('form.document-expiration-date')}
            mask={dateMask}
            testID="document-expiration-date"
          />
        )}
        <DropdownComponent
          label={translate('form.issuing-country')}
          placeholder={translate('form.issuing-country')}
          isSearchable
          searchPlaceholder={translate('form.issuing-country-placeholder')}
          options={countries}
          value={issuingCountry}
          onOptionSelected={(codes) => setFieldValue('document.issuingCountry', codes)}
          error={field('document.issuingCountry').error}
          testID="document-issuing-country"
        />
        <DropdownComponent
          label={translate('form.nationality')}
          placeholder={translate('form.nationality')}
          isSearchable
          searchPlaceholder={translate('form.nationality-placeholder')}
          options={countries}
          value={nationality}
          onOptionSelected={(codes) => setFieldValue('document.nationality', codes)}
          error={field('document.nationality').error}
          testID="document-nationality"
        />
      </>
    );
  },
);
