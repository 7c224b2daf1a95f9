import { useNavigation } from '@react-navigation/native';
import { type Ref, useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { failuresOf } from '@/components/forms/failuresOf';
import { isFormEnabledByRules } from '@/components/forms/fieldRules';
import { type FormHandle, useCheckedForm } from '@/components/forms/useCheckedForm';
import {
  getLoyaltyLoginMilesLastName,
  getLoyaltyLoginMilesName,
  getLoyaltyLoginMilesNumber,
} from '@/store/postbooking/loyalty/login';
import {
  getLoyaltyMemberCode,
  getLoyaltyMemberFirstName,
  getLoyaltyMemberLastName,
} from '@/store/postbooking/loyalty/member';
import * as documentTypes from '@/store/shopping/catalogs/documentTypes';
import { getActivePassengerTypes } from '@/store/shopping/catalogs/passengerTypes';
import { isSaved, passengerKey } from '@/store/shopping/passengersData';
import { getDocumentTypesForPassengerData } from '@/store/shopping/rules/documentTypesRules';
import { getAdvancedPassengerInformationRules } from '@/store/shopping/rules/passengerDataRules';
import type { ValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { AppDispatch, RootState } from '@/store/types';
import { advancedPassengerInformationCodes } from '../advancedPassengerInformation';
import type { PassengerFormParams } from '../routes';
import { emptyPassenger, type PassengerValues } from './passengerValues';
import { savePassenger } from './savePassenger';
import { ValidationSchema } from './ValidationSchema';

const getMember = (state: RootState, isComarch: boolean) =>
  isComarch
    ? {
        firstName: getLoyaltyLoginMilesName(state),
        lastName: getLoyaltyLoginMilesLastName(state),
        number: getLoyaltyLoginMilesNumber(state),
      }
    : {
        firstName: getLoyaltyMemberFirstName(state),
        lastName: getLoyaltyMemberLastName(state),
        number: getLoyaltyMemberCode(state),
      };

/** The form of one passenger, and the boxes that open its sections. */
export function usePassengerForm(
  passenger: PassengerFormParams,
  validationDetails: ValidationErrors,
  scrollTo: (top: number) => void,
  ref?: Ref<FormHandle<PassengerValues>>,
) {
  const { index, type, passengerFormValues: stored } = passenger;
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { login_comarch } = useFeatures();
  const documentTypesCatalog = useSelector(documentTypes.getDocumentTypes);
  const rules = useSelector(getAdvancedPassengerInformationRules);
  const passengerTypeObject = useSelector(getActivePassengerTypes).find(({ code }) => code === type);
  const doca = Boolean(isFormEnabledByRules(rules, advancedPassengerInformationCodes.DOCA));

  const [initialValues] = useState(() =>
    isSaved(stored)
      ? (stored as PassengerValues)
      : emptyPassenger(getDocumentTypesForPassengerData(getState()), documentTypesCatalog),
  );
  const { mealPreference, specialServiceRequests } = initialValues.specialPreferences;
  // What was refused can only be put right where it shows.
  const isRefused = (section: keyof PassengerValues) =>
    Object.keys(validationDetails).some((field) => field.startsWith(`${passengerKey(index)}.${section}`));
  const neededAssistance = mealPreference.length + specialServiceRequests.length > 0;
  const [isSpecialAssistanceChecked, setSpecialAssistance] = useState(
    () => neededAssistance || isRefused('specialPreferences'),
  );
  const [isFrequentFlyerChecked, setFrequentFlyer] = useState(() => isRefused('frequentFlyerInformation'));
  const [isMemberPassenger, setMemberPassenger] = useState(false);
  const [haveRedressNumber, setHaveRedressNumber] = useState(
    () => initialValues.redressNumber !== '' || isRefused('redressNumber'),
  );

  const schema = useMemo(
    () => ValidationSchema({ passengerTypeObject, documentTypesCatalog, doca, isFrequentFlyerChecked }),
    [passengerTypeObject, documentTypesCatalog, doca, isFrequentFlyerChecked],
  );
  const [tops] = useState(() => new Map<string, number>());
  const { form } = useCheckedForm({
    initialValues,
    validate: (values) => failuresOf(schema, values),
    ref,
    store: (values) => {
      dispatch(savePassenger(passenger, values));
      navigation.goBack();
    },
    onRefused: (errors) => {
      // Half a number under an unticked box would hold up the passenger without a word.
      if (errors.redressNumber) setHaveRedressNumber(true);
      scrollTo(Math.min(...Object.keys(errors).map((field) => tops.get(field) ?? 0)));
    },
  });
  const { validateForm, setValues } = form;

  // Other rules hold for the same values.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the rules change
  useEffect(() => {
    validateForm();
  }, [schema, validateForm]);

  const toggleMemberPassenger = () => {
    const isMember = !isMemberPassenger;
    const member = getMember(getState(), login_comarch);
    setMemberPassenger(isMember);
    setFrequentFlyer(isMember);
    // The boxes go with the values, or a meal would be ordered under an unticked one.
    setSpecialAssistance(neededAssistance);
    setValues(
      isMember
        ? {
            ...initialValues,
            firstName: member.firstName ?? '',
            lastName: member.lastName ?? '',
            frequentFlyerInformation: { airline: ['QY'], number: String(member.number ?? '') },
          }
        : initialValues,
    );
  };

  return {
    form,
    tops,
    rules,
    passengerTypeObject,
    isMemberPassenger,
    toggleMemberPassenger,
    isFrequentFlyerChecked,
    setFrequentFlyer,
    isSpecialAssistanceChecked,
    setSpecialAssistance,
    haveRedressNumber,
    setHaveRedressNumber,
  };
}
