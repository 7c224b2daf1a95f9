import { createSelector } from '@reduxjs/toolkit';
import type { PassengersFailure } from '@/api/types/passengers';
import { fullName } from '@/helpers/texts';
import type { RootState } from '@/store/types';

export const isFetchingPassengers = (state: RootState) => state.passengers.isFetching;
export const getPassengersData = (state: RootState) => state.passengers.data;
export const getPassengersError = (state: RootState) => state.passengers.error;

/** How the airline took the passengers: the status of its answer, with a message where it did not take them. */
export const getPassengersStatus = createSelector(
  [getPassengersData, getPassengersError],
  (data, error): (Pick<PassengersFailure, 'errorMessage'> & { status?: number }) | null => {
    if (data) return { status: data.status };
    return error?.data ? { status: error.data.statusCode, errorMessage: error.data.errorMessage } : null;
  },
);

const noDetails: NonNullable<PassengersFailure['validationDetails']> = {};
export const getPassengersValidationDetails = (state: RootState) =>
  getPassengersError(state)?.data?.validationDetails ?? noDetails;

export const getPassengersDataList = createSelector(getPassengersData, (answer) =>
  answer?.data?.passengersData?.map(({ passengerIndex, passengerType, firstName, lastName, document }) => ({
    passengerIndex,
    passengerType,
    name: fullName({ firstName, lastName }),
    document,
  })),
);

/** Nothing for a passenger who isn't there; null while nobody is. */
export const getPassengersByIndex = createSelector(
  [getPassengersDataList, (_: RootState, passengerIndex: number) => passengerIndex],
  (passengers, passengerIndex) =>
    passengers?.length ? passengers.find((passenger) => passenger.passengerIndex === passengerIndex) : null,
);
