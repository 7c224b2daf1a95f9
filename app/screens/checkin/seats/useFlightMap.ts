import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { CheckinFlight, SeatsMap } from '@/api/types/checkin';
import { getFlightSeatsParams } from '@/helpers/checkin/confirmation';
import { getFlightSeats, getSeatsMapError } from '@/store/postbooking/checkin/seatsMap';
import type { AppDispatch, RootState } from '@/store/types';

/** Without rows there is nothing to choose from, unless it says that the flight is full. */
const isMap = (answer: SeatsMap | null) =>
  Boolean(answer?.seatMapDetail?.rows?.length) || answer?.seatMapDetail?.seatsAvailable === false;

interface Ended {
  flight: CheckinFlight;
  seatsMap?: SeatsMap;
}

interface Asked {
  pnr?: string;
  flight?: CheckinFlight;
  /** Else another screen is in front: it is no concern of this one which flight comes next. */
  isInFront: boolean;
  /** The airline says why there is no map. */
  onRefused: () => void;
}

/**
 * The seats of one flight, asked for each time that its screen comes to the front. The store keeps the map that
 * was asked for last, whoever did: nothing of an earlier one is looked at.
 */
export function useFlightMap({ pnr, flight, isInFront, onRefused }: Asked) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [ended, setEnded] = useState<Ended | null>(null);
  const lastAsked = useRef(0);
  const refused = useRef(onRefused);
  refused.current = onRefused;

  const ask = useCallback(async () => {
    if (!pnr || !flight) return;
    lastAsked.current += 1;
    const question = lastAsked.current;
    setEnded(null);
    const answer = await dispatch(getFlightSeats(pnr, getFlightSeatsParams(flight), 'useSelectSeatsScreen'));
    if (question !== lastAsked.current) return;
    const isRefused = answer.status === 'failed' && getSeatsMapError(getState()) !== null;
    setEnded({
      flight,
      seatsMap: answer.status === 'success' && isMap(answer.data) ? answer.data : undefined,
    });
    if (isRefused) refused.current();
  }, [dispatch, getState, pnr, flight]);

  useEffect(() => {
    if (isInFront) ask();
  }, [isInFront, ask]);

  return {
    seatsMap: ended?.flight === flight ? ended?.seatsMap : undefined,
    isLoading: isInFront && ended?.flight !== flight,
    ask,
  };
}
