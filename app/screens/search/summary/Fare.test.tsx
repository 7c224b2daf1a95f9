import { screen } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import type { FlightSummaryResponse, Money, ProductBreakdown } from '@/api/types/summary';
import { openScreens } from '@/components/openScreens';
import { createStore } from '@/store';
import { fetchFlightSummarySuccess } from '@/store/shopping/flightSummary/slice';
import { fetchMilesAndCurrencySelectSuccess } from '@/store/shopping/milesAndCurrency';
import { Fare } from './Fare';

const miles = (amount: number): Money => ({ currency: 'FFCURRENCY', amount });
const pesos = (amount: number): Money => ({ currency: 'ARS', amount });

/** Everything that the block says, in order. */
async function draw(
  breakdown: ProductBreakdown | undefined,
  currency: 'ARS' | 'FFCURRENCY',
  isSplit = false,
) {
  const { store } = createStore();
  const summary = {
    summaryMetadata: { currency },
    [currency === 'ARS' ? 'productBreakdown' : 'productBreakdownMiles']: breakdown,
  } as unknown as FlightSummaryResponse;
  store.dispatch(fetchFlightSummarySuccess({ data: summary } as AxiosResponse));
  if (isSplit) store.dispatch(fetchMilesAndCurrencySelectSuccess({ data: {} } as AxiosResponse));
  await openScreens({ FlightSummary: Fare }, { beside: ['ServerErrorScreen'], store });
  return screen
    .queryAllByText(/./)
    .map(({ props }) => props.children)
    .filter((text) => typeof text === 'string' && !text.startsWith('..'))
    .join(' | ');
}

const taxes = (...price: Money[]) => ({ price, details: [{ detailLabel: 'TAXES', price }] });

test.each<[string, ProductBreakdown, 'ARS' | 'FFCURRENCY', boolean, string]>([
  [
    'money to the cent',
    {
      airBreakdown: {
        baseFare: { price: 100000 },
        taxes: { price: 23456.5 },
        surcharges: { price: 1500 },
        total: 0,
      },
      total: 100.1 + 200.2,
    },
    'ARS',
    false,
    'Tarifa | ARS 100.000 | Tasas e impuestos | ARS 23.456,5 | Cargo Administrativo | ARS 1.500 | Total | ARS 300,3',
  ],
  [
    'nothing to pay is said, what is missing is not',
    { airBreakdown: { baseFare: {} as never, surcharges: { price: 0 }, total: 0 }, total: 5 },
    'ARS',
    false,
    'Cargo Administrativo | ARS 0 | Total | ARS 5',
  ],
  [
    'miles, with the taxes in pesos',
    {
      airBreakdown: {
        baseFare: { price: [miles(20000), pesos(7), miles(5000)] },
        taxes: taxes(pesos(15300)),
        surcharges: { price: [pesos(900)] },
        total: [],
      },
      total: [miles(25000), pesos(16200)],
    },
    'FFCURRENCY',
    false,
    'Tarifa | 25.000 millas | Tasas e impuestos | ARS 15.300 | Cargo Administrativo | ARS 900 | Total | 25.000 millas | + ARS 16.200',
  ],
  [
    'a fare shared between miles and pesos; taxes of an unknown amount',
    {
      airBreakdown: {
        baseFare: { price: [miles(12000), pesos(40000.1), pesos(0.2)] },
        taxes: taxes(miles(1)),
        total: [],
      },
      total: [miles(12000)],
    },
    'FFCURRENCY',
    true,
    'Tarifa base en millas | 12.000 millas | Tarifa base en pesos | ARS 40.000,3 | Total | 12.000 millas',
  ],
])('%s', async (_, breakdown, currency, isSplit, texts) => {
  expect(await draw(breakdown, currency, isSplit)).toBe(`${texts} | Ver desglose de Tarifa`);
});

test('a summary without a price leads to the error screen', async () => {
  expect(await draw(undefined, 'ARS')).toBe('ServerErrorScreen');
});
