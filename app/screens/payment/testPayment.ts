import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { press } from '@/components/renderInTest';
import { paymentProducts } from '@/config/payment';
import { fetchCountries } from '@/store/shopping/catalogs/countries';
import { fetchDocumentTypes } from '@/store/shopping/catalogs/documentTypes';
import { fetchPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import {
  getFlightSummaryTotal,
  getSummaryMetadataLastArrivalDate,
  getSummaryMetadataShoppingId,
} from '@/store/shopping/flightSummary/selectors';
import { sendPassengersData } from '@/store/shopping/passengers/slice';
import {
  updateContactInformationFormValues,
  updatePassengerFormValues,
} from '@/store/shopping/passengersData';
import { fetchPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import type { AppDispatch, AppStore } from '@/store/types';
import { storeInCheckout } from '../checkout/testCheckout';

/** The ways to pay an amount, and what the forms choose from. */
export async function loadPayment(store: AppStore, amount: number) {
  const dispatch: AppDispatch = store.dispatch;
  const request = { channel: { code: 'MOBILE_QY' }, paymentData: { currency: 'ARS', amount } };
  await act(async () => {
    await Promise.all([
      dispatch(fetchPaymentMethods()),
      dispatch(fetchCountries()),
      dispatch(fetchDocumentTypes()),
      dispatch(fetchPaymentOptions(request, paymentProducts.TICKET)),
    ]);
  });
}

/** Two cards have the same fields: they are told apart by their place. */
export const type = (testID: string, text: string, card = 0) =>
  fireEvent.changeText(screen.getAllByTestId(testID)[card] as ReactTestInstance, text);

export async function choose(testID: string, option: string) {
  await press(screen.getByTestId(testID));
  await press(screen.getByText(option));
}

export async function fillHolder() {
  await choose('document-type', 'DNI');
  type('document-number', '30123456');
}

export async function fillBilling() {
  await choose('tax-payer-category', 'CUIL');
  type('tax-payer-number', '20301234563');
  await choose('country', 'Argentina');
  await choose('province', 'Catamarca');
  type('city', 'Andalgalá');
  type('street', 'San Martín');
  type('number', '1234');
  type('zip-code', '4740');
}

/** Who pays with one card. */
export async function fillPayer() {
  await fillHolder();
  await fillBilling();
}

/** The fields of a card that the sandbox knows. */
export function fillCard(form: string, number: string, cvc = '123', card = 0) {
  type(`${form}-number`, number, card);
  type(`${form}-expiration-date`, `12${new Date().getFullYear() + 3}`, card);
  type(`${form}-cvc`, cvc, card);
  type(`${form}-holder-name`, 'ANA IBARRA', card);
}

/** A store at the payment of a trip to Mendoza: the airline knows who flies. */
export async function storeAtPayment() {
  const store = await storeInCheckout('MDZ', { ADT: 1, CHD: 0, INF: 0 });
  const dispatch: AppDispatch = store.dispatch;
  const { getState } = store;
  const document = {
    documentType: ['DNI'],
    documentNumber: '30111222',
    issuingCountry: ['AR'],
    nationality: ['AR'],
    expirationDate: '',
  };
  const values = { firstName: 'Ana', lastName: 'Paz', gender: 'F', birthDate: '05/03/1990', document };
  const phone = { type: ['mobile'], number: '5550100', countryCode: ['032'], areaCode: '261' };
  await act(async () => {
    dispatch(updatePassengerFormValues({ type: 'ADT', typeIndex: 1, values }));
    dispatch(updateContactInformationFormValues({ ...phone, email: 'ana@correo.test' }));
    const shoppingId = getSummaryMetadataShoppingId(getState()) ?? '';
    const arrival = getSummaryMetadataLastArrivalDate(getState());
    await dispatch(sendPassengersData(shoppingId, getState().passengersData, arrival));
  });
  await loadPayment(store, getFlightSummaryTotal(getState()) ?? 0);
  return store;
}
