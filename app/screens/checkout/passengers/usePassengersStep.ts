import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { getNetworkError, getServerError } from '@/api/failures';
import { SessionExpiredError } from '@/components/errors/sessionExpired';
import { useFeatures } from '@/components/FeatureFlags';
import { isFormEnabledByRules } from '@/components/forms/fieldRules';
import type { FormHandle } from '@/components/forms/useCheckedForm';
import { isEmpty } from '@/helpers/isEmpty';
import { getParsedPassengerData } from '@/screens/payment/documentTypes';
import { hasLooked } from '@/store/answer';
import { endMemberSession } from '@/store/postbooking/loyalty/session';
import { getCountriesAreaCodesWithIsoCode } from '@/store/shopping/catalogs/countries';
import * as documentTypes from '@/store/shopping/catalogs/documentTypes';
import {
  getSummaryMetadataLastArrivalDate,
  getSummaryMetadataShoppingId,
  getSummaryMetadataSummaryType,
} from '@/store/shopping/flightSummary/selectors';
import { getPassengersStatus, getPassengersValidationDetails } from '@/store/shopping/passengers/selectors';
import { sendPassengersData } from '@/store/shopping/passengers/slice';
import * as passengersData from '@/store/shopping/passengersData';
import {
  isSaved,
  type PassengersData,
  updateMarketingEngagementValue,
} from '@/store/shopping/passengersData';
import { getAdvancedPassengerInformationRules } from '@/store/shopping/rules/passengerDataRules';
import {
  resetServerValidationErrors,
  updateServerValidationErrors,
  type ValidationErrors,
} from '@/store/shopping/serverValidationErrors';
import type { AppDispatch, RootState } from '@/store/types';
import { advancedPassengerInformationCodes } from '../advancedPassengerInformation';
import { loadMissing, openPassengers } from './openPassengers';
import { passengersHaveMinimumAge, passengersHaveRepeatedDocuments } from './passengerChecks';

/** The form keeps the country; the airline is told its dialling code. */
function withDiallingCode(data: PassengersData, state: RootState): PassengersData {
  const contact = data.contactInformationFormValues;
  const country = getCountriesAreaCodesWithIsoCode(state).find(
    ({ code }) => code === contact.countryCode?.[0],
  );
  if (!country || !isSaved(contact)) return data;
  return { ...data, contactInformationFormValues: { ...contact, countryCode: [country.areaCode] } };
}

type Part = 'top' | 'emergency' | 'contact';

/** Where the first refused field is. */
function partOf(refused: ValidationErrors): Part {
  const isRefused = (beginning: string) => Object.keys(refused).some((field) => field.startsWith(beginning));
  if (isRefused('passengersData')) return 'top';
  if (isRefused('emergencyContact')) return 'emergency';
  return isRefused('contactInformation') ? 'contact' : 'top';
}

type NextScreen = 'Payments' | 'Ancillaries';

interface Screen {
  contact: RefObject<FormHandle<passengersData.ContactFormValues> | null>;
  /** Empty on a route that asks for no emergency contact. */
  emergency: RefObject<FormHandle<passengersData.EmergencyContactFormValues> | null>;
  showModal: (name: string) => void;
  scrollTo: (part: Part) => void;
}

/** From what was typed to the airline's answer, and on to the next step. */
export function usePassengersStep({ contact, emergency, showModal, scrollTo }: Screen) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const features = useFeatures();
  const [termsAndConditionsCheckBox, setTerms] = useState(false);
  const [marketingEngagementCheckbox, setMarketing] = useState(true);
  const [submitted, setSubmitted] = useState(false);
  const [disableLabel, setDisableLabel] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the step opens
  useEffect(() => {
    dispatch(openPassengers(features));
  }, []);
  useFocusEffect(
    useCallback(() => {
      dispatch(loadMissing());
    }, [dispatch]),
  );

  const followAnswer = (nextScreen: NextScreen) => {
    const { status, errorMessage } = getPassengersStatus(getState()) ?? {};
    dispatch(resetServerValidationErrors());
    if (status === 200) return navigation.navigate(nextScreen);
    // No answer, or that of a gateway: it doesn't go on. Offline, the screen itself says so.
    if (!hasLooked(status) && !getNetworkError(getState())) return navigation.navigate('ServerError');
    if (status !== 400) return;
    if (errorMessage === 'VALIDATION_ERROR') {
      const details = getPassengersValidationDetails(getState());
      // Where no field is named, the whole is refused.
      const refused = isEmpty(details) ? { GENERAL_REQUEST: [errorMessage] } : details;
      dispatch(updateServerValidationErrors(refused));
      scrollTo(partOf(refused));
    } else if (errorMessage === SessionExpiredError.CHECKOUT) {
      dispatch(endMemberSession());
      navigation.navigate('SessionExpiredError');
    } else {
      navigation.navigate('ServerError');
    }
  };

  /** The first dialog that stands in the way. */
  const findObstacle = (state: RootState) => {
    const { passengers } = passengersData.getPassengers(state);
    if (passengers.length === 0 || !passengers.every((entry) => isSaved(entry.passengerFormValues))) {
      setDisableLabel(true);
      return 'no-passenger-data';
    }
    if (!passengersHaveMinimumAge(getSummaryMetadataSummaryType(state), passengers)) return 'disclaimer';
    return passengersHaveRepeatedDocuments(passengers) ? 'repeated-documents' : null;
  };

  const send = async (nextScreen: NextScreen) => {
    setSubmitted(true);
    const isContactValid = contact.current?.check();
    const isEmergencyValid = emergency.current ? emergency.current.check() : true;
    if (!isContactValid || !isEmergencyValid) return scrollTo(isEmergencyValid ? 'contact' : 'emergency');

    dispatch(updateMarketingEngagementValue(marketingEngagementCheckbox));
    if (!termsAndConditionsCheckBox) return;

    const state = getState();
    const obstacle = findObstacle(state);
    if (obstacle) {
      showModal(obstacle);
      // Where the passengers are.
      scrollTo('top');
      return;
    }

    const data = getParsedPassengerData(
      withDiallingCode(passengersData.getPassengers(state), state),
      documentTypes.getDocumentTypes(state),
    );
    const marketingEngagement = { marketingEngagement: marketingEngagementCheckbox };
    const rules = getAdvancedPassengerInformationRules(state);
    await dispatch(
      sendPassengersData(
        getSummaryMetadataShoppingId(state) ?? '',
        { ...data, marketingEngagement },
        getSummaryMetadataLastArrivalDate(state),
        Boolean(isFormEnabledByRules(rules, advancedPassengerInformationCodes.DOCA)),
      ),
    );
    if (navigation.isFocused() && !getServerError(getState())) followAnswer(nextScreen);
  };

  const isSending = useRef(false);
  const sendOnce = async (nextScreen: NextScreen) => {
    if (isSending.current) return;
    isSending.current = true;
    await send(nextScreen).finally(() => {
      isSending.current = false;
    });
  };

  return {
    send: sendOnce,
    disableLabel,
    terms: {
      value: termsAndConditionsCheckBox,
      onChecked: () => setTerms(!termsAndConditionsCheckBox),
      isMissing: submitted && !termsAndConditionsCheckBox,
    },
    marketing: {
      value: marketingEngagementCheckbox,
      onChecked: () => setMarketing(!marketingEngagementCheckbox),
    },
  };
}
