import { act, screen } from '@testing-library/react-native';
import type { FarePart, FlightSummaryResponse, Money } from '@/api/types/summary';
import { defaultFeatureFlagValues, setFeaturesForFunctions } from '@/config/featureFlags';
import { fetchCharges } from '@/store/shopping/catalogs/charges';
import { fetchFlightSummarySuccess } from '@/store/shopping/flightSummary/slice';
import { fetchMilesAndCurrencySelectSuccess } from '@/store/shopping/milesAndCurrency';
import type { AppDispatch } from '@/store/types';
import { openBuyTab, tripTo } from '../testStack';
import { FareBreakdownScreen } from './FareBreakdownScreen';

const miles = (amount: number): Money => ({ currency: 'FFCURRENCY', amount });
const pesos = (amount: number): Money => ({ currency: 'ARS', amount });

const part = (price: FarePart['price'], details: [string, FarePart['price']][]): FarePart => ({
  price,
  details: details.map(([detailLabel, detailPrice]) => ({ detailLabel, price: detailPrice })),
});

async function texts(summary: object, isSplit = false) {
  const { store, navigation } = await openBuyTab({ FareBreakdown: FareBreakdownScreen }, tripTo('MDZ'));
  await act(async () => {
    await (store.dispatch as AppDispatch)(fetchCharges());
    store.dispatch(fetchFlightSummarySuccess({ data: summary as FlightSummaryResponse } as never));
    if (isSplit) store.dispatch(fetchMilesAndCurrencySelectSuccess({ data: {} } as never));
    navigation.navigate('FareBreakdown');
  });
  const all = screen
    .getAllByText(/./)
    .map(({ props }) => props.children)
    .filter((text) => typeof text === 'string' && !text.startsWith('..'));
  // The header comes last.
  return all.slice(0, all.indexOf('Desglose de tarifa'));
}

test('a fare in money: by passenger and by tax, and nothing that costs nothing', async () => {
  const airBreakdown = {
    baseFare: part(300.3, [
      ['ADT', 200.2],
      ['CHD', 100.1],
    ]),
    taxes: part(20, [
      ['AR', 15],
      ['ZZ', 5],
    ]),
    discount: part(0, []),
  };
  const summary = { summaryMetadata: { currency: 'ARS' }, productBreakdown: { airBreakdown, total: 320.3 } };
  expect(await texts(summary)).toEqual([
    ...['Tarifa', 'ARS 300,3', 'Adulto', 'ARS 200,2', 'Niño', 'ARS 100,1'],
    ...['Tasas e impuestos', 'ARS 20', 'Impuesto al valor agregado', 'ARS 15', 'ZZ', 'ARS 5'],
  ]);
});

const airBreakdown = {
  baseFare: part(
    [miles(45000), pesos(700)],
    [
      ['ADT', [miles(45000), pesos(500)]],
      ['INF', [pesos(200)]],
    ],
  ),
  taxes: part([pesos(11645.678)], [['TAXES', [pesos(11645.678)]]]),
};
const inMiles = {
  summaryMetadata: { currency: 'FFCURRENCY' },
  productBreakdownMiles: { airBreakdown, total: [miles(45000), pesos(12345.678)] },
};
const total = ['Precio total final', '45.000  Millas\n+ ARS 12.345,68'];
const taxes = ['Tasas e impuestos', 'ARS 11.645,68', 'Tasas e impuestos', 'ARS 11.645,68'];

test('a fare in miles: first the whole price, and infants pay no miles', async () => {
  expect(await texts(inMiles)).toEqual([
    ...total,
    ...['Tarifa', '45.000 Millas', 'Adulto', '45.000 Millas', 'Bebe', '0 Millas'],
    ...taxes,
  ]);
});

test('a fare shared between miles and money shows both', async () => {
  setFeaturesForFunctions({ ...defaultFeatureFlagValues, miles_and_currency: true });
  expect(await texts(inMiles, true)).toEqual([
    ...total,
    ...['Tarifa base en millas', '45.000 Millas', 'Adulto', '45.000 Millas', 'Bebe', '0 Millas'],
    ...['Tarifa base en pesos', 'ARS 700', 'Adulto', 'ARS 500', 'Bebe', 'ARS 200'],
    ...taxes,
  ]);
});
