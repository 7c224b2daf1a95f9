import { useNavigation } from '@react-navigation/native';
import type { AxiosResponse } from 'axios';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { AncillariesSendResult } from '@/api/types/ancillaries';
import { useFeatures } from '@/components/FeatureFlags';
import { paymentProducts } from '@/config/payment';
import { sendAncillaries, sendAncillariesSuccess } from '@/store/shopping/ancillaries/generation';
import {
  getAncillariesAllSuccessful,
  getAncillariesGenerationData,
  getAncillariesSummary,
  getAwardAncillaries,
  isFetchingAncillariesGeneration,
} from '@/store/shopping/ancillaries/generationSelectors';
import { getAncillariesGroups } from '@/store/shopping/ancillaries/offerSelectors';
import { ancillariesNumber } from '@/store/shopping/ancillaries/sums';
import { dropUnsentExtras } from '@/store/shopping/ancillaries/trip';
import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import { getPaymentOptions, isFetchingPaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { fetchPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import type { AppDispatch, RootState } from '@/store/types';
import { checkChoice } from './checkChoice';
import { type ExtrasTrip, getExtrasPaymentRequest } from './extrasTrip';
import { trackExtras } from './trackExtras';

export type ExtrasQuestion =
  'noneAncillariesSelectedForPurchase' | 'noneAncillariesSelected' | 'someAncillariesSelected';

/** The offer as it came: another trip, or another visit, has another one. */
const getOffer = (state: RootState) => state.ancillaries.initialAncillariesValues;

/** The way from the chosen extras to the next step. */
export function useExtrasOrder(trip: ExtrasTrip, flow: string, ask: (question: ExtrasQuestion) => void) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const features = useFeatures();
  const [hasFailed, setFailed] = useState(false);
  const [showMilesAlert, setShowMilesAlert] = useState(false);
  const ordering = useRef(Promise.resolve());
  const { isCheckout } = trip;

  useEffect(() => {
    if (!isCheckout) return;
    return () => {
      const offer = getOffer(getState());
      // What is still on its way counts as sent. By then the next trip may have its extras in the store.
      ordering.current.then(() => {
        if (getOffer(getState()) === offer) dispatch(dropUnsentExtras());
      });
    };
  }, [isCheckout, dispatch, getState]);

  const goOn = () => {
    if (trip.isCheckout) navigation.goBack();
    else if (getAwardAncillaries(getState())) navigation.navigate('AncillariesSummary', trip.id);
    else navigation.navigate('AncillariesCheckout', { product: paymentProducts.ANCILLARIES, ...trip.id });
  };

  /**
   * The airline prices the choice, and says how that price can be paid. A purchase needs both, also when the
   * traveller has gone back meanwhile.
   */
  const order = async (inMiles: boolean) => {
    const ancillaries = getAncillariesGroups(getState());
    const earlier = getAncillariesGenerationData(getState());
    const offer = getOffer(getState());
    const sending = dispatch(sendAncillaries({ ...trip.id, ancillaries, awardAncillaries: inMiles }));
    if (!inMiles) dispatch(trackExtras(ancillariesNumber(ancillaries), flow));
    const { success } = await sending;
    // The trip was left, and its extras are forgotten.
    if (getOffer(getState()) !== offer) return;
    const summary = getAncillariesSummary(getState());
    // Without a price the payment would take them for free.
    if (!success || !summary || !Number.isFinite(summary.total)) {
      if (isCheckout && earlier) {
        dispatch(sendAncillariesSuccess({ data: earlier } as AxiosResponse<AncillariesSendResult>));
      }
      setFailed(true);
      return;
    }

    const isComplete = getAncillariesAllSuccessful(getState());
    const isDone = inMiles && isComplete;
    if (isDone && navigation.isFocused()) goOn();
    // For miles too, though nobody chooses among them: the airline's session may count on being asked.
    const request = getExtrasPaymentRequest(summary, trip.flightType);
    const ofTicket = isFareInMiles(getState()) ? paymentProducts.MILES : paymentProducts.TICKET;
    const product = isCheckout ? ofTicket : paymentProducts.ANCILLARIES;
    await dispatch(fetchPaymentOptions(request, product, isCheckout));
    if (isDone) return;
    if (!inMiles && !getPaymentOptions(getState())) {
      setFailed(true);
    } else if (navigation.isFocused()) {
      if (isComplete) goOn();
      else ask(summary.total === 0 ? 'noneAncillariesSelected' : 'someAncillariesSelected');
    }
  };

  const onSend = () => {
    if (isFetchingAncillariesGeneration(getState()) || isFetchingPaymentOptions(getState())) return;
    const check = checkChoice(getState(), isCheckout, features);
    if (check === 'empty') ask('noneAncillariesSelectedForPurchase');
    if (check === 'tooFewMiles') setShowMilesAlert(true);
    if (check !== 'ready') return;
    setFailed(false);
    ordering.current = order(getAwardAncillaries(getState()));
  };

  return { hasFailed, showMilesAlert, onSend, goOn };
}
