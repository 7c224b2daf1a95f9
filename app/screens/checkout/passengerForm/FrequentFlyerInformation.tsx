import { useSelector } from 'react-redux';
import { Input } from '@/components/forms/Input';
import { SelectableList } from '@/components/forms/SelectableList';
import { translate } from '@/i18n/translate';
import { getTeamMemberAirlines } from '@/store/shopping/catalogs/airlines';
import { formSection, passengerField, type SectionProps } from './formSection';

/** Whose member the passenger is. */
export const FrequentFlyerInformation = formSection(
  () => ['frequentFlyerInformation'],
  (section: SectionProps) => {
    const { values, setFieldValue } = section.form;
    return (
      <>
        <SelectableList
          label={translate('form.airline')}
          notShowLabelOnHeader
          isSearchable
          searchBarPlaceholder={translate('form.airline-placeholder')}
          options={useSelector(getTeamMemberAirlines)}
          value={values.frequentFlyerInformation.airline}
          onOptionSelected={(codes) => setFieldValue('frequentFlyerInformation.airline', codes)}
          error={passengerField(section, 'frequentFlyerInformation.airline').error}
          testID="frequent-flyer-airline"
        />
        <Input
          {...passengerField(section, 'frequentFlyerInformation.number')}
          label={translate('form.frequent-flyer-information-number')}
          autoCorrect={false}
          testID="frequent-flyer-number"
        />
      </>
    );
  },
);
