import type { PassengersFailure, PassengersRequest, PassengersResponse } from '@/api/types/passengers';
import { endpoints } from '@/config/endpoints';
import { type Answer, answerOf, answerOfFailure } from '@/store/answer';
import { clientFirst, requestSlice } from '@/store/requestSlice';
import type { PassengersData } from '../passengersData';
import { contactInformationFormatter, emergencyContactFormatter, passengersDataFormatter } from './format';

/** The passengers as the airline took them, or why it did not. The check-in's list is emptied with it. */
export const passengers = requestSlice<
  PassengersResponse,
  Answer<PassengersResponse>,
  Answer<PassengersFailure>
>('SEND_PASSENGERS_DATA', {
  data: answerOf,
  error: answerOfFailure<PassengersFailure>,
  reset: 'RESET_PASSENGERS',
});
export const {
  start: sendPassengersDataStart,
  success: sendPassengersDataSuccess,
  error: sendPassengersDataError,
  reset: resetPassengers,
} = passengers;

export const sendPassengersData = (
  shoppingId: string,
  forms: PassengersData,
  arrivalDate: string | null,
  withAddresses = false,
) =>
  passengers.request((api) => {
    const body: PassengersRequest = {
      shoppingId,
      ...passengersDataFormatter(forms.passengers, arrivalDate, withAddresses),
      ...contactInformationFormatter(forms.contactInformationFormValues),
      ...(forms.marketingEngagement as object),
      ...emergencyContactFormatter(forms.emergencycontactFormValues),
    };
    return api.post(endpoints.PASSENGERS, body);
  }, clientFirst);
