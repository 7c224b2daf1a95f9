import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { NameEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { getAnalyticsCheckinFlow } from '@/store/analytics';
import { pressed } from '../analytics';

type Name = (typeof NameEvent)[keyof typeof NameEvent];

/** Tells analytics that a form has opened, and gives what tells that the airline took it. */
export function useFormEvents(start: Name, end: Name) {
  const flow = useSelector(getAnalyticsCheckinFlow);
  useEffect(() => {
    trackEventAnalytics(start, pressed, flow);
  }, [start, flow]);
  return () => trackEventAnalytics(end, pressed, flow);
}
