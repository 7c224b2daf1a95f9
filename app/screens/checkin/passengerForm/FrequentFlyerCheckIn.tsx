import { useSelector } from 'react-redux';
import { CheckBox } from '@/components/forms/CheckBox';
import { CheckBoxContainer } from '@/components/forms/Form.styles';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { SelectableList } from '@/components/forms/SelectableList';
import { LostLists } from '@/components/LostLists';
import { translate } from '@/i18n/translate';
import { fetchMissingCatalogs } from '@/store/catalogs';
import { getTeamMemberAirlines } from '@/store/shopping/catalogs/airlines';
import type { PassengerForm } from './useMissingPassengerData';

interface Props {
  form: PassengerForm;
  /** The reservation knows the membership: it can't be changed. */
  isKnown: boolean;
}

export function FrequentFlyerCheckIn({ form, isKnown }: Props) {
  const airlines = useSelector(getTeamMemberAirlines);
  const { showFrequentFlyer, frequentFlyer } = form.values;
  const isGiven = frequentFlyer.airline.length > 0 || Boolean(frequentFlyer.number);

  const toggle = () => {
    form.setFieldValue('showFrequentFlyer', !showFrequentFlyer);
    if (showFrequentFlyer) form.setFieldValue('frequentFlyer', { airline: [], number: '' });
  };

  return (
    <>
      <CheckBoxContainer>
        <CheckBox
          label={translate('form.frequent-flyer-information-checkbox-label')}
          value={showFrequentFlyer || isGiven}
          disabled={isKnown}
          onChecked={toggle}
          testID="frequent-flyer-checkbox"
        />
      </CheckBoxContainer>
      {(showFrequentFlyer || isKnown) && (
        <>
          <LostLists lists={['airlines']} load={fetchMissingCatalogs} />
          <SelectableList
            isSearchable
            notShowLabelOnHeader
            label={translate('form.airline')}
            searchBarPlaceholder={translate('form.airline-placeholder')}
            options={airlines}
            value={frequentFlyer.airline}
            onOptionSelected={(codes) => {
              form.setFieldValue('frequentFlyer.airline', codes);
            }}
            error={formField(form, 'frequentFlyer.airline').error}
            disabled={isKnown}
            testID="frequent-flyer-airline"
          />
          <Input
            {...formField(form, 'frequentFlyer.number')}
            label={translate('form.frequent-flyer-information-number')}
            keyboardType="number-pad"
            disabled={isKnown}
            testID="frequent-flyer-number"
          />
        </>
      )}
    </>
  );
}
