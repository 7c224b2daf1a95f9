import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { addParams, getParamsData } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import type { RootState } from '@/store/types';

/**
 * The screens of a flow read from the store which booking it was opened for. A check-in may have handed over another
 * one meanwhile: whoever comes back to the flow finds its own.
 */
export function useOwnHandOver() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const [opened] = useState(() => getParamsData(getState())[0]);
  useFocusEffect(
    useCallback(() => {
      if (opened) dispatch(addParams(opened));
    }, [dispatch, opened]),
  );
}
