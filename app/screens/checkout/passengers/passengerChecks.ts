import { typedDay } from '@/components/forms/typedDays';
import { MARKETS, type Market } from '@/config/markets';
import { birthdayToAge } from '@/helpers/dates';
import { arrayWithoutDuplicates } from '@/helpers/lists';
import { resultTypes } from '@/screens/search/results/offerGroups';
import type { PassengerEntry } from '@/store/shopping/passengersData';

type Passengers = readonly Pick<PassengerEntry, 'passengerFormValues'>[];

/** Whoever flies with a partner and without an adult has to ask the partner first. */
export const INTERLINE_MINIMUM_AGE = 17;

export const passengersHaveMinimumAge = (summaryType: string | null, passengers: Passengers): boolean =>
  summaryType !== resultTypes.INTERLINE ||
  passengers.some(
    ({ passengerFormValues: { birthDate = '' } }) =>
      birthdayToAge(birthDate, typedDay) >= INTERLINE_MINIMUM_AGE,
  );

const documentOf = ({ passengerFormValues: { document } }: Passengers[number]) =>
  [document?.documentType[0], document?.documentNumber, document?.issuingCountry[0]].join('/');

export const passengersHaveRepeatedDocuments = (passengers: Passengers): boolean =>
  arrayWithoutDuplicates(passengers, (kept, other) => documentOf(kept) === documentOf(other)).length <
  passengers.length;

export const shouldShowTaxDisclaimer = (market: Market): boolean => market !== MARKETS.CABOTAGE;
