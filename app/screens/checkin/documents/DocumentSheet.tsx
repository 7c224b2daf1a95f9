import type { ReactNode } from 'react';
import { Button } from '@/components/Button';
import { LostLists } from '@/components/LostLists';
import { translate } from '@/i18n/translate';
import { fetchMissingCatalogs } from '@/store/catalogs';
import { Save, Title } from '../passengerForm/MissingPassengerData.styles';

interface Props {
  title: string;
  onSave: () => void;
  children: ReactNode;
}

/** One further document: its name, its fields, and the button that sends it. */
export const DocumentSheet = ({ title, onSave, children }: Props) => (
  <>
    <Title>{title}</Title>
    <LostLists lists={['countries']} load={fetchMissingCatalogs} />
    {children}
    <Save>
      <Button primary text={translate('label.save')} onPress={onSave} testID="save-passenger-data" />
    </Save>
  </>
);
