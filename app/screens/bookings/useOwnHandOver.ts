import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { addParams, getParamsData } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import type { RootState } from '@/store/types';

/** The booking that was handed over when the screen opened: a check-in may hand over another one meanwhile. */
export function useHandedOver() {
  const { getState } = useStore<RootState>();
  return useState(() => getParamsData(getState())[0])[0];
}

/**
 * Which booking a flow was opened for, known to its first screen. Those above it read it from the store, where a
 * check-in may have handed over another one meanwhile: whoever comes back to the flow finds its own.
 */
export function useOwnHandOver() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const opened = useHandedOver();
  useEffect(() => {
    const handOver = () => opened && dispatch(addParams(opened));
    return navigation.getParent()?.addListener('focus', handOver);
  }, [navigation, dispatch, opened]);
  return opened;
}
