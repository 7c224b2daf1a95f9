import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getTokenValue } from '@/api/token';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { getFlightSeatsPurchase, isFetchingSeatsMapPurchase } from '@/store/postbooking/seatsPurchase/map';
import { clearSelectionState } from '@/store/postbooking/seatsPurchase/selection';
import { getSeatsSelection, isFetchingSeatsSelection } from '@/store/postbooking/seatsPurchase/selectors';
import type { AppDispatch, RootState } from '@/store/types';
import { useOwnBooking } from '../booking/useOwnBooking';
import type { BookingParams } from '../routes';
import { useOwnHandOver } from '../useOwnHandOver';
import { SeatsPurchaseDetailsCollapsible } from './SeatsPurchaseDetailsCollapsible';
import { SegmentDetail } from './SegmentDetail';

/** Reads the seats on sale once, when the purchase opens, and says whether that has failed. */
function useSeatsMap({ pnr, lastName }: BookingParams) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [hasFailed, setFailed] = useState(false);

  const load = useCallback(async () => {
    setFailed(false);
    // What was chosen for another booking is not for sale here.
    dispatch(clearSelectionState());
    const token = getTokenValue(getState());
    if (pnr && lastName && token) {
      const loading = dispatch(getFlightSeatsPurchase(pnr, lastName, token));
      trackEventAnalytics(NameEvent.PURCHASE_SEATS_SEGMENT_SELECTION, {
        type: TypeEvent.SCREEN_VIEW,
        flow: FlowEvent.PURCHASE_SEATS,
      });
      await loading;
    }
    setFailed(!getSeatsSelection(getState())?.some((leg) => leg.length > 0));
  }, [dispatch, getState, pnr, lastName]);

  useEffect(() => {
    load();
  }, [load]);

  return { hasFailed, load };
}

/** The first step of buying seats: every flight of the booking, and who sits where. */
export function SegmentSelection() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const opened = useOwnHandOver() ?? { pnr: '', lastName: '' };
  const isFetchingData = [
    useSelector(isFetchingSeatsMapPurchase),
    useSelector(isFetchingSeatsSelection),
  ].includes(true);
  const { hasFailed, load } = useSeatsMap(opened);
  // Its passengers are listed here.
  const booking = useOwnBooking(opened);
  const askAgain = () => {
    if (hasFailed) load();
    if (booking.hasFailed) booking.read();
  };

  const resetAndGoBack = () => {
    dispatch(clearSelectionState());
    navigation.goBack();
  };
  useHeader(translate('seats-purchase.select-seats.header'), { blue: true, onBack: resetAndGoBack });
  useHardwareBack(resetAndGoBack);

  return (
    <ScreenWithLoader bottom color={theme.colors.concrete} isLoading={isFetchingData}>
      <SeatsPurchaseDetailsCollapsible />
      <SegmentDetail
        reservationParams={opened}
        isFetchingData={isFetchingData}
        onRetry={hasFailed || booking.hasFailed ? askAgain : undefined}
      />
    </ScreenWithLoader>
  );
}
