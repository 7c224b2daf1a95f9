import { useCallback, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { appConstants } from '@/config/appConstants';
import { flightTypes } from '@/config/flightTypes';
import * as searchFlexResults from '@/store/shopping/searchFlexResults';
import {
  type CalendarDayOffer,
  getInboundCalendarOffers,
  getOutboundCalendarOffers,
} from '@/store/shopping/searchFlexResults';
import type { AppDispatch } from '@/store/types';
import { type DateValidation, preselect } from './calendarDays';
import { refreshFlexCalendar } from './daySearch';
import type { Step } from './FlexDatesItineraryDetails';

const { OUTBOUND, INBOUND } = appConstants;

type Picks = { answer: unknown } & Partial<Record<Step, CalendarDayOffer>>;

/** The calendar in front and the day chosen in each. Every new answer chooses its own days first. */
export function useChosenDays() {
  const dispatch = useDispatch<AppDispatch>();
  const answer = useSelector(searchFlexResults.getSearchResultsData);
  const outboundDays = useSelector(getOutboundCalendarOffers);
  const inboundDays = useSelector(getInboundCalendarOffers);
  const isRoundTrip = useSelector(searchFlexResults.getSearchMetadataFlightType) === flightTypes.ROUND_TRIP;

  const [activeStep, setActiveStep] = useState<Step>(OUTBOUND);
  const [picks, setPicks] = useState<Picks>({ answer: null });
  const picked = picks.answer === answer ? picks : null;
  const outbound = picked?.outbound ?? preselect(outboundDays);
  const inbound = picked?.inbound ?? preselect(inboundDays);

  const onOfferSelected = useCallback(
    (day: CalendarDayOffer) => {
      if (day.soldOut || day.empty) return;
      dispatch(refreshFlexCalendar(activeStep, day));
      setPicks((last) => ({ ...(last.answer === answer ? last : { answer }), [activeStep]: day }));
      setActiveStep(isRoundTrip ? INBOUND : OUTBOUND);
    },
    [dispatch, activeStep, answer, isRoundTrip],
  );

  const limit = activeStep === INBOUND ? outbound?.departure : inbound?.departure;
  const dateValidation = useMemo<DateValidation>(
    () => (activeStep === INBOUND ? { after: limit } : { before: limit }),
    [activeStep, limit],
  );

  return {
    outbound,
    inbound,
    activeStep,
    days: activeStep === INBOUND ? inboundDays : outboundDays,
    selected: activeStep === INBOUND ? inbound : outbound,
    dateValidation,
    onOfferSelected,
    changeActiveStep: (step: Step) => {
      if (isRoundTrip) setActiveStep(step);
    },
    canContinue: Boolean(outbound && !outbound.empty && (!isRoundTrip || (inbound && !inbound.empty))),
  };
}
