import { ancillaryGroupCodes } from '@/config/ancillaries';
import type { RootState } from '@/store/types';
import { groupSelectors } from './groupSelectors';

// The extras on offer: in miles while the traveller pays them so, in money otherwise.

const getOffer = (state: RootState) =>
  state.ancillariesGeneration.awardAncillaries ? state.ancillariesWithMiles : state.ancillaries;

export const isFetchingAncillaries = (state: RootState) => getOffer(state).isFetching;
export const getAncillariesData = (state: RootState) => getOffer(state).data;
export const getAncillariesMetadata = (state: RootState) =>
  getAncillariesData(state)?.ancillariesMetadata ?? null;

export const {
  getAncillariesGroups,
  getGroupsByCode: getAncillariesByGroups,
  getAncillariesCurrency,
  getAdditionalAncillariesPassengers,
  getSpecialAncillariesPassengers,
  getHandAncillariesPassengers,
  getVellunLoungeAncillariesPassengers,
} = groupSelectors(getAncillariesData);

const descriptionOf = (code: string) => (state: RootState) => {
  const group = getAncillariesByGroups(state)[code];
  const firstExtra = group?.ancillaryPassengers?.[0]?.ancillaryLegs?.[0]?.ancillaries?.[0];
  return group?.groupDescription || (firstExtra?.ancillaryName ?? null);
};
export const getAdditionalAncillariesDescription = descriptionOf(ancillaryGroupCodes.ADDITIONAL_LUGGAGE);
export const getSpecialAncillariesDescription = descriptionOf(ancillaryGroupCodes.SPECIAL_LUGGAGE);
export const getHandAncillariesDescription = descriptionOf(ancillaryGroupCodes.HAND_LUGGAGE);
export const getVellunLoungeAncillariesDescription = descriptionOf(ancillaryGroupCodes.VELLUN_LOUNGE);
