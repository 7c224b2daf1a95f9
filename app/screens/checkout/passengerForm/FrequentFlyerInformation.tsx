import { useSelector } from 'react-redux';
import { CheckBox } from '@/components/forms/CheckBox';
import { CheckBoxContainer } from '@/components/forms/Form.styles';
import { Input } from '@/components/forms/Input';
import { SelectableList } from '@/components/forms/SelectableList';
import { LostLists } from '@/components/LostLists';
import { translate } from '@/i18n/translate';
import { getTeamMemberAirlines } from '@/store/shopping/catalogs/airlines';
import { loadMissing } from '../passengers/openPassengers';
import { formSection } from './formSection';

interface Props {
  isChecked: boolean;
  setChecked: (isChecked: boolean) => void;
  /** A member who travels stays one. */
  isMember: boolean;
}

/** Whose member the passenger is, behind a box. */
export const FrequentFlyerInformation = formSection(
  () => ['frequentFlyerInformation'],
  ({ isChecked, setChecked, isMember }: Props, { values, setFieldValue, field }) => {
    const airlines = useSelector(getTeamMemberAirlines);
    return (
      <>
        <CheckBoxContainer>
          <CheckBox
            value={isChecked}
            disabled={isMember}
            onChecked={() => setChecked(!isChecked)}
            label={translate('form.frequent-flyer-information-checkbox-label')}
            testID="frequent-flyer-checkbox"
          />
        </CheckBoxContainer>
        {isChecked && (
          <>
            <LostLists lists={['airlines']} load={loadMissing} />
            <SelectableList
              label={translate('form.airline')}
              notShowLabelOnHeader
              isSearchable
              searchBarPlaceholder={translate('form.airline-placeholder')}
              options={airlines}
              value={values.frequentFlyerInformation.airline}
              onOptionSelected={(codes) => setFieldValue('frequentFlyerInformation.airline', codes)}
              error={field('frequentFlyerInformation.airline').error}
              testID="frequent-flyer-airline"
            />
            <Input
              {...field('frequentFlyerInformation.number')}
              label={translate('form.frequent-flyer-information-number')}
              autoCorrect={false}
              testID="frequent-flyer-number"
            />
          </>
        )}
      </>
    );
  },
);
