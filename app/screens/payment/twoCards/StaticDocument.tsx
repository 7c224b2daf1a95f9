import { useContext } from 'react';
import { useSelector } from 'react-redux';
import { Spacing } from '@/components/forms/Form.styles';
import { Input } from '@/components/forms/Input';
import { getNames } from '@/components/forms/options';
import { translate } from '@/i18n/translate';
import { getDocumentTypesForCheckout } from '@/store/shopping/catalogs/documentTypes';
import { DocumentDataContext } from '../payer/DocumentData';

/** The holder's document as it was typed for the first card. */
export function StaticDocument() {
  const [{ type, number }] = useContext(DocumentDataContext);
  const types = useSelector(getDocumentTypesForCheckout);
  return (
    <>
      <Input
        disabled
        name="document.type"
        label={translate('form.document-type')}
        value={getNames(types, type)}
      />
      <Spacing />
      <Input disabled name="document.number" label={translate('form.document-number')} value={number} />
    </>
  );
}
