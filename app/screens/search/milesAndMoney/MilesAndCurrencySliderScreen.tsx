import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useLayoutEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { Box } from '@/components/Box';
import { Button } from '@/components/Button';
import { headerRight } from '@/components/navigation/headers';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { isFetchingFlightSummary } from '@/store/shopping/flightSummary/selectors';
import { fetchFlightSummaryMilesAndCurrency } from '@/store/shopping/flightSummary/slice';
import {
  fetchMilesAndCurrencyCombinations,
  fetchMilesAndCurrencySelect,
  getAwardMoneyTicks,
  isFetchingMilesAndCurrencyCombinations,
  isFetchingMilesAndCurrencySelect,
} from '@/store/shopping/milesAndCurrency';
import type { AppDispatch } from '@/store/types';
import { MilesNotice } from '../messages/MilesNotice';
import type { SearchRoutes } from '../routes';
import { SingleSlider } from './SingleSlider';

const Content = styled.View`
  padding: 15px 10px;
  row-gap: 15px;
`;

const Description = styled.Text`
  ${text('italic', 's16', 'gray')}
`;

const ButtonArea = styled.View`
  padding: 10px;
`;

type Props = NativeStackScreenProps<SearchRoutes, 'MilesAndCurrencySliderScreen'>;

/** How much of a fare in miles is paid in money instead. */
export function MilesAndCurrencySliderScreen({ navigation, route }: Props) {
  const { shoppingId } = route.params;
  const dispatch = useDispatch<AppDispatch>();
  const [valueMiles, setValueMiles] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const hasTicks = useSelector(getAwardMoneyTicks).length > 0;
  const isFetchingTicks = useSelector(isFetchingMilesAndCurrencyCombinations);
  const isFetchingChoice = useSelector(isFetchingMilesAndCurrencySelect);
  const isFetchingSummary = useSelector(isFetchingFlightSummary);

  useHeader(translate('milesAndCurrency.combinable.header'), { blue: true });
  // A swipe would take the slider for the way back.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  const load = useCallback(() => {
    dispatch(fetchMilesAndCurrencyCombinations(shoppingId));
  }, [dispatch, shoppingId]);
  // Before the first drawing: the stored ones may be those of another search.
  useLayoutEffect(load, [load]);

  const confirm = async () => {
    setHasFailed(false);
    const choice = await dispatch(fetchMilesAndCurrencySelect(shoppingId, valueMiles));
    setHasFailed(!choice.success);
    if (!choice.success) return;
    // The earlier price is gone, and the way to it. When this one fails, the results below say so.
    navigation.setOptions({ headerRight: () => null });
    const summary = await dispatch(fetchFlightSummaryMilesAndCurrency(shoppingId));
    if (!summary.success) return;
    const openSummary = () => navigation.navigate('FlightSummary');
    navigation.setOptions({
      headerRight: () =>
        headerRight({
          headerRightText: translate('screenNames.flight-summary'),
          headerRightIcon: IconNames.ChevronRight,
          headerRightOnPress: openSummary,
          color: theme.colors.white,
        }),
    });
    if (navigation.isFocused()) openSummary();
  };

  return (
    <ScreenWithLoader bottom isLoading={isFetchingTicks || isFetchingChoice || isFetchingSummary}>
      <ScrollView>
        <MilesNotice />
        <Content>
          <Description>{translate('milesAndCurrency.combinable.description')}</Description>
          {hasTicks && (
            <Box title={translate('milesAndCurrency.combinable.title')}>
              <SingleSlider valueMiles={valueMiles} setValueMiles={setValueMiles} />
            </Box>
          )}
          {!hasTicks && !isFetchingTicks && (
            <Alert
              type={AlertTypes.Warning}
              label={translate('milesAndCurrency.combinable.no-options')}
              button={translate('errors.retry')}
              onButtonPress={load}
            />
          )}
          {hasFailed && (
            <Alert type={AlertTypes.Error} label={translate('milesAndCurrency.combinable.not-applied')} />
          )}
        </Content>
      </ScrollView>
      <ButtonArea>
        <Button primary text={translate('label.next')} disabled={!hasTicks} onPress={confirm} />
      </ButtonArea>
    </ScreenWithLoader>
  );
}
