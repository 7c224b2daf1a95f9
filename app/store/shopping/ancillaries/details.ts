import { createSelector } from '@reduxjs/toolkit';
import type { AncillaryPassenger } from '@/api/types/ancillaries';
import { type TextKey, translate } from '@/i18n/translate';
import type { RootState } from '@/store/types';
import * as sent from './generationSelectors';
import type { groupSelectors } from './groupSelectors';
import * as offered from './offerSelectors';
import { getAncillariesDetails, getAncillariesDetailsByQuantity, type PriceBreakdown } from './sums';

type Section = { title: string; data: readonly AncillaryPassenger[] };

const breakdownOf = (
  extras: Omit<ReturnType<typeof groupSelectors>, 'getGroupsByCode'>,
  detailsOf: (currency: string | null, sections: Section[]) => PriceBreakdown,
) =>
  createSelector(
    [
      extras.getAncillariesCurrency,
      extras.getAdditionalAncillariesPassengers,
      extras.getSpecialAncillariesPassengers,
      extras.getHandAncillariesPassengers,
      extras.getVellunLoungeAncillariesPassengers,
    ],
    (currency, additional, special, hand, lounge) => {
      const section = (title: TextKey, data: readonly AncillaryPassenger[]) => ({
        title: translate(title),
        data,
      });
      return detailsOf(currency, [
        section('ANCILLARIES', additional),
        section('SPECIAL-LUGGAGE', special),
        section('HAND-LUGGAGE', hand),
        section('VELLUN-LOUNGE', lounge),
      ]);
    },
  );

/** What the extras cost that are being chosen. */
export const getAncillariesDetailsData: (state: RootState) => PriceBreakdown = breakdownOf(
  offered,
  getAncillariesDetailsByQuantity,
);

/** What the extras cost that have been sent. */
export const getAncillariesGenerationDetailsData: (state: RootState) => PriceBreakdown = breakdownOf(
  sent,
  getAncillariesDetails,
);
