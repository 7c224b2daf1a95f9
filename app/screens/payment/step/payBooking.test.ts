import { storeInCheckout } from '@/screens/checkout/testCheckout';
import { type PaymentSelection, updateSelectedPaymentOptions } from '@/store/shopping/payments/slice';
import { lastRequest } from '@/store/startInTest';
import { emptyCard } from '../card/cardRules';
import { emptyPayer } from '../payer/payerRules';
import { payBooking } from './payBooking';

test('a card pays pesos beside miles, also when the loyalty programme has not said so', async () => {
  const { dispatch } = await storeInCheckout('MDZ', { ADT: 1, CHD: 0, INF: 0 }, { awardBooking: true });
  const option = { method: 'VI', currency: 'FFCURRENCY', amount: 1000 } as PaymentSelection;
  dispatch(updateSelectedPaymentOptions({ option }));
  await dispatch(payBooking({ ...emptyPayer, creditCard: emptyCard }, false));
  const { currency, creditCards } = JSON.parse(lastRequest.data);
  expect([currency, creditCards[0].currency]).toEqual(['ARS', 'ARS']);
});
