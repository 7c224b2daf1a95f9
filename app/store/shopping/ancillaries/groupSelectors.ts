import { createSelector } from '@reduxjs/toolkit';
import type { AncillariesOffer, AncillaryGroup, AncillaryPassenger } from '@/api/types/ancillaries';
import { ancillaryGroupCodes } from '@/config/ancillaries';
import { currencyTitles, isMiles } from '@/config/currencies';
import { getArrayByField } from '@/helpers/lists';
import type { RootState } from '@/store/types';

const noGroups: AncillaryGroup[] = [];
const noPassengers: AncillaryPassenger[] = [];

/** How extras are read, whether they are on offer or have been sent: both sets have the same names. */
export function groupSelectors(getTree: (state: RootState) => Partial<AncillariesOffer> | null | undefined) {
  const getAncillariesGroups = (state: RootState) => getTree(state)?.ancillaryGroups ?? noGroups;
  const getGroupsByCode = createSelector(getAncillariesGroups, (groups) =>
    getArrayByField(groups, 'groupCode'),
  );
  const passengersOf = (code: string) => (state: RootState) =>
    getGroupsByCode(state)[code]?.ancillaryPassengers ?? noPassengers;

  return {
    getAncillariesGroups,
    getGroupsByCode,
    /** "millas", or the code of the currency. */
    getAncillariesCurrency: (state: RootState): string | null => {
      const currency = getTree(state)?.ancillariesMetadata?.currency;
      return isMiles(currency) ? currencyTitles.MILES : (currency ?? null);
    },
    getAdditionalAncillariesPassengers: passengersOf(ancillaryGroupCodes.ADDITIONAL_LUGGAGE),
    getSpecialAncillariesPassengers: passengersOf(ancillaryGroupCodes.SPECIAL_LUGGAGE),
    getHandAncillariesPassengers: passengersOf(ancillaryGroupCodes.HAND_LUGGAGE),
    getVellunLoungeAncillariesPassengers: passengersOf(ancillaryGroupCodes.VELLUN_LOUNGE),
  };
}
