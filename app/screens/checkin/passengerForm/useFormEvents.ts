import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { FlowEvent, type NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { getAnalyticsCheckinFlow } from '@/store/analytics';

type Name = (typeof NameEvent)[keyof typeof NameEvent];

const parameters = {
  [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION,
  [ParamsEvent.FLOW]: FlowEvent.CHECK_IN,
};

/** Tells analytics that a form has opened, and gives what tells that the airline took it. */
export function useFormEvents(start: Name, end: Name) {
  const flow = useSelector(getAnalyticsCheckinFlow);
  useEffect(() => {
    trackEventAnalytics(start, parameters, flow);
  }, [start, flow]);
  return () => trackEventAnalytics(end, parameters, flow);
}
