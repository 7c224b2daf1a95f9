import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import dayjs from 'dayjs';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getNetworkError, getServerError } from '@/api/failures';
import { Button } from '@/components/Button';
import { Input } from '@/components/forms/Input';
import { RadioGroup } from '@/components/forms/RadioGroup';
import { TouchableInput } from '@/components/forms/TouchableInput';
import { useHeader } from '@/components/navigation/useHeader';
import { theme } from '@/components/theme';
import { formatDateShort } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import {
  fetchFlightSchedule,
  getFlightSchedules,
  isFetchingFlightSchedule,
  resetFlightSchedule,
} from '@/store/flightSchedule';
import {
  fetchFlightStatus,
  getFlightStatusData,
  isFetchingFlightStatus,
  resetFlightStatus,
} from '@/store/flightStatus';
import { fetchAirports, getAirports } from '@/store/shopping/catalogs/airports';
import type { AppDispatch, RootState } from '@/store/types';
import { FlightStatusScreenContainer } from './FlightStatusScreenContainer';
import { Form, Message } from './FlightStatusSearchScreen.styles';
import {
  type FlightSearch,
  getNumberError,
  isFailedQuery,
  isSearchPossible,
  noFlights,
  numberLength,
  searchFlightMethods,
} from './flightSearch';
import type { FlightStatusRoutes } from './routes';

const fields = { from: 'SEARCH_from', to: 'SEARCH_to' } as const;

/** Which flight: by its number, or by where it goes. */
export function FlightStatusSearchScreen({
  navigation,
}: NativeStackScreenProps<FlightStatusRoutes, 'FlightStatusSearch'>) {
  const rootNavigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [search, setSearch] = useState<FlightSearch>(() => ({
    searchFlightMethod: 'FLIGHT_NUMBER',
    flightDate: new Date(),
  }));
  const [isLoadingAirports, setLoadingAirports] = useState(false);
  const isFetching = [useSelector(isFetchingFlightStatus), useSelector(isFetchingFlightSchedule)];
  const { searchFlightMethod, flightNumber, flightDate, from, to } = search;
  const byRoute = searchFlightMethod === 'ROUTE';

  useHeader(translate('status.header-title'), {
    blue: true,
    onBack: () =>
      rootNavigation.navigate('HomeTab', { screen: 'DrawerNavigator', params: { screen: 'Home' } }),
  });

  useFocusEffect(
    useCallback(() => {
      dispatch(resetFlightStatus());
      dispatch(resetFlightSchedule());
    }, [dispatch]),
  );

  const set = (change: Partial<FlightSearch>) => setSearch((held) => ({ ...held, ...change }));

  const loadAirports = async () => {
    if (getAirports(getState()).length > 0) return;
    setLoadingAirports(true);
    await dispatch(fetchAirports());
    setLoadingAirports(false);
  };

  const find = async () => {
    const isRoute = byRoute && from && to;
    await Promise.all([
      isRoute
        ? dispatch(fetchFlightSchedule({ flightDate, from, to, requestType: 'DAY' }))
        : dispatch(fetchFlightStatus({ flightNumber: flightNumber ?? '', flightDate })),
      loadAirports(),
    ]);
    const state = getState();
    if (!navigation.isFocused() || getNetworkError(state) || getServerError(state)) return;

    const found = isRoute ? getFlightSchedules(state) : getFlightStatusData(state);
    const { error } = isRoute ? state.flightSchedule : state.flightStatus;
    if (found?.length) {
      navigation.navigate(isRoute ? 'FlightList' : 'FlightStatusDetails');
    } else if (found) {
      navigation.navigate('FlightStatusNoResults', noFlights('FlightStatusSearch'));
    } else if (error) {
      // Nobody knows whether there are such flights. Without an error the search was given up meanwhile.
      const texts = 'errors.flight-status';
      navigation.navigate('FlightStatusNoResults', {
        headerTitle: translate('status.header-title'),
        title: translate(`${texts}.title`),
        description: translate(
          isFailedQuery(error) ? `${texts}.description-query-failed` : `${texts}.subtitle`,
        ),
        fromScreen: 'FlightStatusSearch',
      });
    }
  };

  const openCities = (field: 'from' | 'to') =>
    navigation.navigate('CitySuggestionsScreen', {
      field,
      filterItem: (field === 'from' ? to : from)?.id ?? null,
      value: search[field],
      handleLocationChange: (place) => set({ [field]: place }),
    });

  const openDates = () =>
    navigation.navigate('Dates', {
      date: flightDate,
      validStartingDate: dayjs().subtract(1, 'day').toDate(),
      handleDateChange: (day) => set({ flightDate: day }),
    });

  return (
    <FlightStatusScreenContainer
      color={theme.colors.white}
      isLoading={isLoadingAirports || isFetching.some(Boolean)}
    >
      <Message>{translate('status.message')}</Message>
      <Form>
        <RadioGroup
          options={searchFlightMethods}
          selected={searchFlightMethods.find(({ value }) => value === searchFlightMethod)}
          onOptionSelected={({ value }) => set({ searchFlightMethod: value })}
        />
        {byRoute ? (
          (['from', 'to'] as const).map((field) => (
            <TouchableInput
              key={field}
              name={field}
              label={translate(fields[field])}
              placeHolder={translate(fields[field])}
              value={search[field]?.display}
              onPress={() => openCities(field)}
            />
          ))
        ) : (
          <Input
            name="flightNumber"
            label={translate('SEARCH_flightNumber')}
            keyboardType="numeric"
            maxLength={numberLength}
            value={flightNumber ?? ''}
            error={getNumberError(flightNumber)}
            onChangeText={(typed) => set({ flightNumber: typed })}
            testID="flight-number"
          />
        )}
        <TouchableInput
          name="flightDate"
          label={translate('SEARCH_flightDate')}
          value={formatDateShort(flightDate, true)}
          onPress={openDates}
        />
        <Button
          primary
          text={translate('SEARCH_search')}
          fontSize={theme.sizeNumber(16)}
          disabled={!isSearchPossible(search)}
          onPress={find}
        />
      </Form>
    </FlightStatusScreenContainer>
  );
}
