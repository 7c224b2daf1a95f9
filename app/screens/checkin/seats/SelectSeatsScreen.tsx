import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useHeader } from '@/components/navigation/useHeader';
import { NameEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { getAnalyticsCheckinFlow } from '@/store/analytics';
import { pressed } from '../analytics';
import { SelectSeatsLayout } from './SelectSeatsLayout';
import { useSelectSeatsScreen } from './useSelectSeatsScreen';

/** The seats of the flight that the check-in has come to. */
export function SelectSeatsScreen() {
  const { isFirstFlight, ...seats } = useSelectSeatsScreen();
  const flow = useSelector(getAnalyticsCheckinFlow);

  useHeader(translate('checkin.select-seats'), {
    blue: true,
    onBack: isFirstFlight || !(seats.seatsMap || seats.isLoading) ? seats.handleGoBack : null,
  });
  useEffect(() => {
    trackEventAnalytics(NameEvent.CHECK_IN_SEAT_MAP, pressed, flow);
  }, [flow]);

  return <SelectSeatsLayout isCheckIn {...seats} />;
}
