import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { failuresOf } from '@/components/forms/failuresOf';
import { useCheckedForm } from '@/components/forms/useCheckedForm';
import { MARKETS } from '@/config/markets';
import { NameEvent } from '@/helpers/analytics/events';
import { includeResidentAddress } from '@/helpers/checkin/documents';
import { parseEmergencyContactToSetFiledValue } from '@/helpers/checkin/emergencyContact';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { getFirstPassengers, type ReservationItinerary } from '@/helpers/checkin/reservation';
import { isEmpty } from '@/helpers/isEmpty';
import { fetchMissingCatalogs } from '@/store/catalogs';
import type { FailureKeys } from '@/store/postbooking/checkin/checkinFailure';
import {
  fetchDocuments,
  getDocumentTypesRulesData,
  isFetchingDocumentTypesRules,
} from '@/store/shopping/rules/documentTypesRules';
import type { AppDispatch, AppThunk } from '@/store/types';
import { getDocumentTypeRulesParams } from '../hub/useFlightStateScreen';
import { emergencyContactSelector } from '../machine/selectors';
import { useCheckInMachineContext, useCheckInValue } from '../machine/service';
import { askForDocument } from './askForDocument';
import { getInitialValues, isInfant } from './initialValues';
import { getUpdateInfoRequest } from './updateInfoRequest';
import { useFormEvents } from './useFormEvents';
import { useUpdateInfo } from './useUpdateInfo';
import { ValidationSchema } from './ValidationSchema';

/** The app and the hub have asked for them. Where no answer came there would be nothing to choose from. */
export const loadLists =
  ({ object: [leg] }: ReservationItinerary): AppThunk =>
  (dispatch, getState) => {
    dispatch(fetchMissingCatalogs());
    if (getDocumentTypesRulesData(getState()) || isFetchingDocumentTypesRules(getState())) return;
    dispatch(fetchDocuments(getDocumentTypeRulesParams(leg?.passengerDataItineraries)));
  };

/** The form with one passenger's data, and where its answer leads. */
export function useMissingPassengerData(
  passenger: CheckinPassenger,
  reservation: ReservationItinerary,
  scrollToTop: () => void,
) {
  const dispatch = useDispatch<AppDispatch>();
  const { machineService, goNext, goError } = useCheckInMachineContext();
  const sharedContact = useCheckInValue(emergencyContactSelector)?.emergencyContact;
  const { send } = useUpdateInfo();
  const tellSaved = useFormEvents(
    NameEvent.CHECK_IN_PASSENGER_INFO_START,
    NameEvent.CHECK_IN_PASSENGER_INFO_END,
  );
  const [submitPassengerFormError, setSubmitPassengerFormError] = useState<FailureKeys>();
  const [isSameContactAssigned, setSameContactAssigned] = useState(false);
  // Taken once: what the reservation says later changes nothing that was typed.
  const [initialValues] = useState(() => getInitialValues(passenger, sharedContact));
  const [validationSchema] = useState(() => ValidationSchema(initialValues, isInfant(passenger)));

  useEffect(() => {
    dispatch(loadLists(reservation));
  }, [dispatch, reservation]);

  const { form, check } = useCheckedForm({
    initialValues,
    validate: (values) => failuresOf(validationSchema, values),
    // What is missing further up can't be seen from the button.
    onRefused: ({ frequentFlyer, emergencyContact, ...identity }) => {
      if (!isEmpty(identity)) scrollToTop();
    },
  });

  const save = async () => {
    const values = check();
    if (!values) return;
    const request = getUpdateInfoRequest(values, passenger, reservation);
    const result = await send(request);
    if (!result) return;
    if (result.status === 'failed') {
      setSubmitPassengerFormError(result.description);
      // Why it was refused stands there.
      if (result.description) scrollToTop();
      goError(result.description, 'passengerForm');
      return;
    }

    setSubmitPassengerFormError(undefined);
    const asked = result.status === 'asksForMore' && askForDocument(result.answer);
    if (asked) machineService.send(asked);
    tellSaved();
    machineService.send({ type: 'UPDATE_RESERVATION', statusReservation: true });
    if (result.status === 'asksForMore') {
      machineService.send({ type: 'GO_TO_ADDITIONAL_PASSENGER_FORM', requestDocs: request });
    } else if (isSameContactAssigned) {
      const emergencyContact = parseEmergencyContactToSetFiledValue(values.emergencyContact);
      machineService.send({ type: 'SET_EMERGENCY_CONTACT_FOR_ALL', emergencyContact });
    } else {
      goNext();
    }
  };

  return {
    form,
    save,
    submitPassengerFormError,
    isSameContactAssigned,
    handleToggleSameContact: () => setSameContactAssigned((isAssigned) => !isAssigned),
    numberOfPassengers: getFirstPassengers(reservation.object)?.length ?? 0,
    /** The airline will ask for more than this form. */
    isAbleToNextForm:
      reservation.market !== MARKETS.CABOTAGE && includeResidentAddress(reservation.requiredDocumentation),
  };
}

export type PassengerForm = ReturnType<typeof useMissingPassengerData>['form'];
