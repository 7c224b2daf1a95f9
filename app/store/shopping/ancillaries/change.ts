import type { AppThunk } from '@/store/types';
import { getAwardAncillaries } from './generationSelectors';
import { updateAncillary, updateAncillaryWithMiles } from './offers';
import type { AncillaryChange } from './quantities';

/** Changes the offer in use: the one in miles while the extras are paid so. */
export const changeAncillary =
  (change: AncillaryChange): AppThunk =>
  (dispatch, getState) => {
    const update = getAwardAncillaries(getState()) ? updateAncillaryWithMiles : updateAncillary;
    dispatch(update(change));
  };
