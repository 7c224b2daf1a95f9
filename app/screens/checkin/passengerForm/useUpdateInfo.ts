import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { UpdateInfoRequest, UpdateInfoResponse } from '@/api/types/checkin';
import type { FailureKeys } from '@/store/postbooking/checkin/checkinFailure';
import { sendIncompletePassengerData } from '@/store/postbooking/checkin/checkinPassengerData';
import type { AppDispatch } from '@/store/types';
import { isDoneBefore, keepTrip } from '../doneBefore';
import { reservationSelector } from '../machine/selectors';
import { useCheckInMachineContext, useCheckInValue } from '../machine/service';
import { reloadPassengers } from './reloadPassengers';

type UpdateResult =
  | { status: 'complete' }
  /** The airline wants to see one more document. */
  | { status: 'asksForMore'; answer: UpdateInfoResponse }
  | { status: 'failed'; description?: FailureKeys };

type Outcome = Awaited<ReturnType<ReturnType<typeof sendIncompletePassengerData>>>;

/** Some refusals come as the bare key. Any other text is not from the airline, but from something in between. */
function descriptionOf(error: unknown): FailureKeys | undefined {
  if (typeof error === 'string') return /^[\w.-]+$/.test(error) ? error : undefined;
  return (error as Outcome['error'])?.description;
}

function readOutcome(outcome: Outcome): UpdateResult {
  if (outcome.status === 204) return { status: 'complete' };
  const answer = outcome.status === 200 && outcome.data;
  if (answer && typeof answer === 'object') return { status: 'asksForMore', answer };
  return { status: 'failed', description: descriptionOf(outcome.error) };
}

/**
 * Sends the data of one passenger, and reads again what is missing once nothing is. There is no result while
 * another request is on its way, nor for a form that was left meanwhile: what was saved still counts.
 */
export function useUpdateInfo() {
  const dispatch = useDispatch<AppDispatch>();
  const { wasLeft } = useCheckInMachineContext();
  const reservation = useCheckInValue(reservationSelector)?.data;
  const screen = useRoute().name;
  const isSending = useRef(false);

  const reload = () => {
    if (reservation) dispatch(reloadPassengers(reservation, screen));
  };

  const send = async (request: UpdateInfoRequest): Promise<UpdateResult | undefined> => {
    if (isSending.current || wasLeft()) return;
    isSending.current = true;
    const outcome = await dispatch(sendIncompletePassengerData(reservation?.pnr ?? '', request, screen));
    isSending.current = false;
    const result = readOutcome(outcome);
    if (result.status === 'complete' || (wasLeft() && result.status === 'asksForMore')) reload();
    if (wasLeft()) return;
    if (result.status === 'failed' && isDoneBefore(result.description)) {
      keepTrip(reservation?.pnr ?? '', reservation?.lastName ?? '');
    }
    return result;
  };

  return { send, reload };
}
