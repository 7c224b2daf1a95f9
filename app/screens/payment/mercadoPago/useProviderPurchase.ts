import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { useIsOpen } from '@/components/navigation/useIsOpen';
import * as documentTypes from '@/store/shopping/catalogs/documentTypes';
import { getSummaryMetadataShoppingId } from '@/store/shopping/flightSummary/selectors';
import { getAmount } from '@/store/shopping/paymentOptions/selectors';
import type { PayerFormValues } from '@/store/shopping/payments/slice';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import { sendMercadoPagoPurchase } from '@/store/shopping/purchaseGeneration/slice';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { getParsedPassengerData, replacePaymentDocumentTypeWithCodeGds } from '../documentTypes';
import { runPurchase } from '../runPurchase';
import { useFailedPayment } from '../step/usePayment';
import { tripAtProvider } from './tripAtProvider';

/** Books the trip; the answer names the page on which it is paid. */
const bookAtProvider =
  (payer: PayerFormValues): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const state = getState();
    const types = documentTypes.getDocumentTypes(state);
    const document = replacePaymentDocumentTypeWithCodeGds(payer.document, types);
    return dispatch(
      sendMercadoPagoPurchase(
        getSummaryMetadataShoppingId(state) ?? '',
        [{ ...payer, document }],
        getParsedPassengerData(state.passengersData, types),
        Number(getAmount(state)),
      ),
    );
  };

export function useProviderPurchase() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const isOpen = useIsOpen();
  const fail = useFailedPayment();
  const [isReserved, setReserved] = useState(false);

  const pay = async (payer: PayerFormValues) => {
    if (isFetchingPurchaseGeneration(getState())) return undefined;
    navigation.setParams({ errorMessage: null });
    const end = await dispatch(runPurchase(bookAtProvider(payer), tripAtProvider));
    if (!isOpen()) return end;
    if (end.to === 'form') {
      navigation.setParams({ errorMessage: end.message });
      setReserved(Boolean(end.isReserved));
    }
    if (end.to === 'instructions') navigation.navigate('InstructionsPayment');
    fail(end);
    return end;
  };

  return { pay, isReserved };
}
