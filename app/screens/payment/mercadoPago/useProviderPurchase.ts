import { useNavigation } from '@react-navigation/native';
import { useDispatch, useStore } from 'react-redux';
import { useIsOpen } from '@/components/navigation/useIsOpen';
import { endMemberSession } from '@/store/postbooking/loyalty/session';
import * as documentTypes from '@/store/shopping/catalogs/documentTypes';
import { getSummaryMetadataShoppingId } from '@/store/shopping/flightSummary/selectors';
import { getAmount } from '@/store/shopping/paymentOptions/selectors';
import { type PayerFormValues, resetPayments } from '@/store/shopping/payments/slice';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import { resetPurchaseGeneration, sendMercadoPagoPurchase } from '@/store/shopping/purchaseGeneration/slice';
import { resetServerValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { getParsedPassengerData, replacePaymentDocumentTypeWithCodeGds } from '../documentTypes';
import { openServerError } from '../step/usePayment';
import { getProviderPurchaseEnd } from './providerPurchaseEnd';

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

  return async (payer: PayerFormValues) => {
    if (isFetchingPurchaseGeneration(getState())) return;
    navigation.setParams({ errorMessage: null });
    await dispatch(bookAtProvider(payer));
    dispatch(resetServerValidationErrors());
    if (!isOpen()) return;
    const end = getProviderPurchaseEnd(getState());
    if (end.to === 'form') navigation.setParams({ errorMessage: end.message });
    if (end.to === 'instructions') navigation.navigate('InstructionsPayment');
    if (end.to === 'refused') navigation.dispatch(openServerError());
    if (end.to === 'sessionExpired') {
      dispatch(resetPurchaseGeneration());
      dispatch(resetPayments());
      dispatch(endMemberSession());
      navigation.navigate('SessionExpiredError');
    }
  };
}
