import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { headerRight } from '@/components/navigation/headers';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { changeMyBookings, getMyBookings, type StoredBooking } from '@/helpers/myBookings';
import { translate } from '@/i18n/translate';
import { removeAlert } from '@/store/postbooking/alerts';
import { isFetchingBooking } from '@/store/postbooking/booking/selectors';
import type { RootState } from '@/store/types';
import type { MyBookingsRoutes } from '../routes';
import { BookingsList } from './BookingsList';
import { fillGaps, filterUniqueBookings, sortBookings } from './bookingsOrder';
import { EmptyBookingsList } from './EmptyBookingsList';

/** The trips that this phone knows. */
export function BookingsListScreen({
  navigation,
  route,
}: NativeStackScreenProps<MyBookingsRoutes, 'BookingsList'>) {
  const rootNavigation = useNavigation();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  /** Each load is drawn afresh. Without bookings, the phone's list can't be read. */
  const [list, setList] = useState<{ load: number; bookings: StoredBooking[] | null }>();
  const [hasFailed, setFailed] = useState(false);
  const params = useRef(route.params);
  params.current = route.params;

  useHeader(translate('screenNames.my-bookings'), {
    blue: true,
    onBack: () =>
      rootNavigation.navigate('HomeTab', { screen: 'DrawerNavigator', params: { screen: 'Home' } }),
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () =>
        headerRight({
          headerRightText: translate('screenNames.add-booking'),
          headerRightIcon: IconNames.Plus,
          headerRightOnPress: () => {
            if (!isFetchingBooking(getState())) navigation.navigate('AddBooking');
          },
          color: theme.colors.white,
        }),
    });
  }, [navigation, getState]);

  const arrange = useCallback(
    (stored: StoredBooking[]) => sortBookings(filterUniqueBookings(fillGaps(stored, params.current))),
    [],
  );
  /** Says whether the change was kept: if not, the list is shown as the phone has it. */
  const change = useCallback(
    async (changed: (stored: StoredBooking[]) => StoredBooking[]) => {
      const kept = await changeMyBookings(changed).catch(() => null);
      const bookings = kept ?? (await getMyBookings().then(arrange, () => null));
      setList((before) => ({ load: (before?.load ?? 0) + 1, bookings }));
      setFailed(!kept);
      return Boolean(kept);
    },
    [arrange],
  );

  useEffect(() => {
    trackEventAnalytics(NameEvent.MY_RESERVATION, {
      [ParamsEvent.TYPE]: TypeEvent.SCREEN_VIEW,
      [ParamsEvent.FLOW]: FlowEvent.BOOKING,
    });
  }, []);

  useFocusEffect(
    useCallback(() => {
      change(arrange);
    }, [change, arrange]),
  );

  const onRemoveBooking = async (code: string) => {
    const isRemoved = await change((stored) => stored.filter(({ pnr }) => pnr !== code));
    if (isRemoved) dispatch(removeAlert(code));
  };

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={!list}>
      <ScrollView>
        {hasFailed && (
          <Alert
            type={AlertTypes.Error}
            iconName={IconNames.Alert}
            label={translate('errors.server.description')}
          />
        )}
        {list?.bookings?.length === 0 && <EmptyBookingsList />}
        {Boolean(list?.bookings?.length) && (
          <BookingsList key={list?.load} bookings={list?.bookings ?? []} onRemoveBooking={onRemoveBooking} />
        )}
      </ScrollView>
    </ScreenWithLoader>
  );
}
