import type { CheckinFlight, UpdateInfoRequest } from '@/api/types/checkin';
import { typedDay } from '@/components/forms/typedDays';
import { parseEmergencyContactRequest } from '@/helpers/checkin/emergencyContact';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import {
  getEnabledSegmentByPassengerId,
  getFirstEnabledSegment,
  type ReservationItinerary,
} from '@/helpers/checkin/reservation';
import { formatDateWithInitialFormat } from '@/helpers/dates';
import { isContactDeclined, isInfant, type PassengerFormValues } from './initialValues';

/** The day of a form as the airline writes it. */
export const toSentDay = (day: string): string => formatDateWithInitialFormat(day, typedDay, 'YYYY-MM-DD');

/** The flight that the passenger's id is of: the first one, unless that is a partner's with nobody on it. */
function getSegment(
  { object }: ReservationItinerary,
  { passengerId }: CheckinPassenger,
): UpdateInfoRequest['segment'] {
  const flights = object.map((leg) => leg.passengerDataItineraries);
  const flight: Partial<CheckinFlight> =
    getEnabledSegmentByPassengerId(object, passengerId) ?? getFirstEnabledSegment(flights) ?? {};
  const { flightNumber, airline, departure: departureDate, origin, bookingClass } = flight;
  return { flightNumber, airline, departureDate, origin, bookingClass } as UpdateInfoRequest['segment'];
}

/** The data of one passenger. A contact that is left empty goes as null; one that was declined doesn't go. */
export function getUpdateInfoRequest(
  values: PassengerFormValues,
  passenger: CheckinPassenger,
  reservation: ReservationItinerary,
): UpdateInfoRequest {
  const provideContactEmergency =
    values.provideContactEmergency && !isContactDeclined(passenger) && !isInfant(passenger);
  const { airline, number } = values.frequentFlyer;
  return {
    market: reservation.market,
    segment: getSegment(reservation, passenger),
    passengerInfo: {
      nameAssociationId: passenger.nameAssociationId || '',
      passengerType: passenger.passengerType || 'ADT',
      name: values.name,
      lastName: values.lastName,
      passengerId: passenger.passengerId,
      dateOfBirth: toSentDay(values.birthDate),
      gender: values.gender ? values.gender.value : '',
      document: {
        documentNumberType: values.documentType,
        documentNumber: values.documentNumber,
        nationality: values.nationality,
        countryOfIssue: values.countryOfIssue,
        expirationDate: toSentDay(values.expirationDate),
      },
      provideContactEmergency,
      ...(number && { frequentFlyer: { airline: airline[0] ?? '', frequentFlyerNumber: number } }),
    },
    ...(provideContactEmergency && {
      emergencyContact: parseEmergencyContactRequest(values.emergencyContact),
    }),
  };
}
