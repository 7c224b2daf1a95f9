import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getNetworkError, getServerError } from '@/api/failures';
import type { ScheduledSegment } from '@/api/types/flightStatus';
import { useHeader } from '@/components/navigation/useHeader';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { getFlightSchedules } from '@/store/flightSchedule';
import {
  fetchFlightStatus,
  getFlightStatusData,
  getFlightStatusError,
  isFetchingFlightStatus,
} from '@/store/flightStatus';
import type { AppDispatch, RootState } from '@/store/types';
import { FlightScheduleCard } from './FlightScheduleCard';
import { FlightStatusScreenContainer } from './FlightStatusScreenContainer';
import { isFailedQuery, noFlights } from './flightSearch';
import type { FlightStatusRoutes } from './routes';
import { SearchAgain } from './SearchAgain';

const keyOf = (segments: readonly ScheduledSegment[]) =>
  segments.map(({ flightNumber, departure }) => `${flightNumber} ${departure}`).join();

/** The flights of a route on a day. */
export function FlightListScreen({ navigation }: NativeStackScreenProps<FlightStatusRoutes, 'FlightList'>) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const schedules = useSelector(getFlightSchedules);
  useHeader(translate('status.header-title'), { blue: true });

  const showDetails = async (segments: readonly ScheduledSegment[]) => {
    const flights = segments.map(({ flightNumber, departure }) => ({ flightNumber, flightDate: departure }));
    await dispatch(fetchFlightStatus(flights));
    const state = getState();
    if (!navigation.isFocused() || getNetworkError(state) || getServerError(state)) return;
    const found = getFlightStatusData(state);
    const error = getFlightStatusError(state);
    if (found?.length) {
      navigation.navigate('FlightStatusDetails');
    } else if (found) {
      navigation.navigate('FlightStatusNoResults', noFlights('FlightList'));
    } else if (error) {
      navigation.navigate('FlightStatusNoResults', {
        ...noFlights('FlightList'),
        description: translate(
          isFailedQuery(error)
            ? 'errors.flight-status.description-query-failed'
            : 'errors.flight-status.description',
        ),
      });
    }
  };

  return (
    <FlightStatusScreenContainer
      color={theme.colors.concrete}
      isLoading={useSelector(isFetchingFlightStatus)}
    >
      {schedules?.map((segments) => (
        <FlightScheduleCard
          key={keyOf(segments)}
          segments={segments}
          onShowDetails={() => showDetails(segments)}
        />
      ))}
      <SearchAgain />
    </FlightStatusScreenContainer>
  );
}
