import { useDispatch, useSelector } from 'react-redux';
import { CheckBox } from '@/components/forms/CheckBox';
import { CheckBoxContainer } from '@/components/forms/Form.styles';
import { SelectableList } from '@/components/forms/SelectableList';
import { LostLists } from '@/components/LostLists';
import { translate } from '@/i18n/translate';
import {
  clearMealPreferencesFormValues,
  clearSpecialServicesFormValues,
} from '@/store/shopping/passengersData';
import {
  getMealPreferences,
  getSpecialServiceRequests,
} from '@/store/shopping/rules/specialPreferencesRules';
import { loadMissing } from '../passengers/openPassengers';
import { formSection } from './formSection';

/** Offered to whoever wants no special meal after all; never sent. */
export const noMeal = { code: 'NS', name: 'No Selecciona' };

interface Props {
  index: number;
  isChecked: boolean;
  setChecked: (isChecked: boolean) => void;
}

/** A special meal, and help on the way, behind a box. What is taken back here is no longer stored either. */
export const SpecialPreferences = formSection(
  () => ['specialPreferences'],
  ({ isChecked, setChecked, index }: Props, { values, setFieldValue, field }) => {
    const dispatch = useDispatch();
    const { mealPreference, specialServiceRequests } = values.specialPreferences;
    const meals = useSelector(getMealPreferences);
    const services = useSelector(getSpecialServiceRequests);

    const toggle = () => {
      setChecked(!isChecked);
      if (!isChecked) return;
      setFieldValue('specialPreferences', { mealPreference: [], specialServiceRequests: [] });
      dispatch(clearSpecialServicesFormValues({ index }));
    };
    const chooseMeal = (codes: string[]) => {
      setFieldValue('specialPreferences.mealPreference', codes);
      if (codes[0] === noMeal.code) dispatch(clearMealPreferencesFormValues({ index }));
    };

    return (
      <>
        <CheckBoxContainer>
          <CheckBox
            value={isChecked}
            onChecked={toggle}
            label={translate('form.special-preferences-checkbox-label')}
            testID="special-assistance-checkbox"
          />
        </CheckBoxContainer>
        {isChecked && (
          <>
            <LostLists lists={['specialPreferencesRules']} load={loadMissing} />
            <SelectableList
              label={translate('form.meal-preference')}
              notShowLabelOnHeader
              isSearchable
              searchBarPlaceholder={translate('form.meal-preference-placeholder')}
              options={meals.some(({ code }) => code === noMeal.code) ? meals : [noMeal, ...meals]}
              value={mealPreference}
              onOptionSelected={chooseMeal}
              error={field('specialPreferences.mealPreference').error}
              testID="meal-preference"
            />
            <SelectableList
              label={translate('form.special-service-requests')}
              notShowLabelOnHeader
              isSearchable
              isMulti
              searchBarPlaceholder={translate('form.special-service-requests-placeholder')}
              options={services}
              value={specialServiceRequests}
              onOptionSelected={(codes) => setFieldValue('specialPreferences.specialServiceRequests', codes)}
              error={field('specialPreferences.specialServiceRequests').error}
              testID="special-service-requests"
            />
          </>
        )}
      </>
    );
  },
);
