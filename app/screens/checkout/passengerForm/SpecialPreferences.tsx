import { useDispatch, useSelector } from 'react-redux';
import { SelectableList } from '@/components/forms/SelectableList';
import { translate } from '@/i18n/translate';
import { clearMealPreferencesFormValues } from '@/store/shopping/passengersData';
import {
  getMealPreferences,
  getSpecialServiceRequests,
} from '@/store/shopping/rules/specialPreferencesRules';
import { formSection, passengerField, type SectionProps } from './formSection';

/** Offered to whoever wants no special meal after all; never sent. */
export const noMeal = { code: 'NS', name: 'No Selecciona' };

/** A special meal, and help on the way. */
export const SpecialPreferences = formSection(
  () => ['specialPreferences'],
  (section: SectionProps) => {
    const dispatch = useDispatch();
    const { values, setFieldValue } = section.form;
    const { mealPreference, specialServiceRequests } = values.specialPreferences;
    const meals = useSelector(getMealPreferences);

    const chooseMeal = (codes: string[]) => {
      setFieldValue('specialPreferences.mealPreference', codes);
      if (codes[0] === noMeal.code) dispatch(clearMealPreferencesFormValues({ index: section.index }));
    };

    return (
      <>
        <SelectableList
          label={translate('form.meal-preference')}
          notShowLabelOnHeader
          isSearchable
          searchBarPlaceholder={translate('form.meal-preference-placeholder')}
          options={meals.some(({ code }) => code === noMeal.code) ? meals : [noMeal, ...meals]}
          value={mealPreference}
          onOptionSelected={chooseMeal}
          error={passengerField(section, 'specialPreferences.mealPreference').error}
          testID="meal-preference"
        />
        <SelectableList
          label={translate('form.special-service-requests')}
          notShowLabelOnHeader
          isSearchable
          isMulti
          searchBarPlaceholder={translate('form.special-service-requests-placeholder')}
          options={useSelector(getSpecialServiceRequests)}
          value={specialServiceRequests}
          onOptionSelected={(codes) => setFieldValue('specialPreferences.specialServiceRequests', codes)}
          error={passengerField(section, 'specialPreferences.specialServiceRequests').error}
          testID="special-service-requests"
        />
      </>
    );
  },
);
