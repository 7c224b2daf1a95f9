import type { RootState } from '@/store/types';
import { groupSelectors } from './groupSelectors';

// The extras that were sent, as the airline has answered them.

export const isFetchingAncillariesGeneration = (state: RootState) => state.ancillariesGeneration.isFetching;
export const getAncillariesGenerationData = (state: RootState) => state.ancillariesGeneration.data;
export const getAncillariesGenerationError = (state: RootState) => state.ancillariesGeneration.error;
export const getAwardAncillaries = (state: RootState) => state.ancillariesGeneration.awardAncillaries;
export const getAncillariesAllSuccessful = (state: RootState) =>
  getAncillariesGenerationData(state)?.allSuccessful;

export const getAncillariesSummary = (state: RootState) =>
  getAncillariesGenerationData(state)?.ancillarySummary;
export const getAncillariesSummaryMetadata = (state: RootState) =>
  getAncillariesSummary(state)?.ancillariesMetadata;
export const getAncillariesSummaryTotal = (state: RootState) => getAncillariesSummary(state)?.total;
export const getAncillariesSummaryTotalMiles = (state: RootState) => getAncillariesSummary(state)?.totalMiles;
export const getMinimumFirstCardAncillariesPayment = (state: RootState) =>
  getAncillariesSummary(state)?.minimumFirstCardAncillariesPayment;

export const {
  getAncillariesGroups,
  getGroupsByCode: getAncillariesPassengersByGroups,
  getAncillariesCurrency,
  getAdditionalAncillariesPassengers,
  getSpecialAncillariesPassengers,
  getHandAncillariesPassengers,
  getVellunLoungeAncillariesPassengers,
} = groupSelectors(getAncillariesSummary);
