import { act, screen } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import type { FlightOffersResponse } from '@/api/types/offers';
import { fetchBrands } from '@/store/shopping/catalogs/brands';
import { fetchSearchResultsSuccess } from '@/store/shopping/searchResults';
import { openBuyTab } from '../testStack';
import { FareRulesScreen } from './FareRulesScreen';

test('fare families stand one under the other, with what each includes', async () => {
  const { store, navigation } = await openBuyTab({ FareRules: FareRulesScreen }, {});
  const bag = { icon: 'Briefcases', enabled: true, detail: 'Una valija' };
  const priority = { icon: 'StarShape', enabled: true, detail: 'Embarque', priority: 1 };
  const data = {
    fareFamilies: [{ id: 'EP' }, { id: 'XX' }, { id: 'EE' }],
    fareRules: [
      {
        brandConfigurations: {
          EE: { fareOptionConfiguration: { BAG: { ...bag, enabled: false, detail: 'Sin valija' } } },
          EP: {
            fareOptionConfiguration: { SKY_PRIORITY: priority, BAG: bag },
            skyPriority: true,
            brandConfigurationDetail: { skyPriorityDetails: 'Check-in' },
          },
        },
      },
    ],
  } as unknown as FlightOffersResponse;
  await act(async () => {
    await store.dispatch(fetchBrands());
    store.dispatch(fetchSearchResultsSuccess({ data } as AxiosResponse));
    navigation.navigate('FareRules');
  });

  const words = /^(Plus|XX|Promo|Una valija|Sin valija|Embarque|Check-in|No se encuentran .*)$/;
  expect(screen.getAllByText(words).map(({ props }) => props.children)).toEqual([
    ...['Plus', 'Una valija', 'Embarque', 'Check-in'],
    // Neither the catalog nor the rules know it.
    ...['XX', 'No se encuentran disponibles las condiciones de tu vuelo.'],
    ...['Promo', 'Sin valija'],
  ]);
});
