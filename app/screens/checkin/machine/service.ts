import { useRoute } from '@react-navigation/native';
import { useSelector } from '@xstate/react';
import { createContext, useContext, useMemo } from 'react';
import { useIsOpen } from '@/components/navigation/useIsOpen';
import type { FailureKeys } from '@/store/postbooking/checkin/checkinFailure';
import type { MachineService, MachineSnapshot } from './checkInMachine';
import type { CheckInEvent, CheckInState } from './events';
import { routeOfState } from './routeOfState';

/** The check-in under way, for every screen of its stack. */
export const CheckInMachineServiceContext = createContext<MachineService | null>(null);

function useMachineService(): MachineService {
  const machineService = useContext(CheckInMachineServiceContext);
  if (!machineService) throw new Error('The check-in machine service context holds no value (null).');
  return machineService;
}

/**
 * How a check-in screen tells what happened on it. What comes once another screen is in front, by a second quick
 * press or a late answer, leads nowhere. The functions stay the same during the whole check-in.
 */
export function useCheckInMachineContext() {
  const machineService = useMachineService();
  const { name } = useRoute();
  const isOpen = useIsOpen();

  return useMemo(() => {
    const wasLeft = () => !isOpen() || routeOfState[machineService.getSnapshot().value] !== name;
    const send = (...events: CheckInEvent[]) => {
      if (wasLeft()) return;
      for (const event of events) machineService.send(event);
    };
    return {
      machineService,
      /** Another screen is in front, or the whole check-in is over. */
      wasLeft,
      send,
      goBack: () => send({ type: 'BACK' }),
      goNext: (state?: CheckInState) => send({ type: 'NEXT', previusState: { state } }),
      goError: (message?: FailureKeys, state?: CheckInState) =>
        send({ type: 'ERROR', error: { message }, previusState: { state } }),
    };
  }, [machineService, name, isOpen]);
}

/** What a selector of `selectors.ts` gives, now and after every change. */
export const useCheckInValue = <Value>(selector: (snapshot: MachineSnapshot) => Value): Value =>
  useSelector(useMachineService(), selector);
