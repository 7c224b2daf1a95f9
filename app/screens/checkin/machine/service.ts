import { useSelector } from '@xstate/react';
import { createContext, useContext, useMemo } from 'react';
import type { FailureKeys } from '@/store/postbooking/checkin/checkinFailure';
import type { MachineService, MachineSnapshot } from './checkInMachine';
import type { CheckInState } from './events';

/** The check-in under way, for every screen of its stack. */
export const CheckInMachineServiceContext = createContext<MachineService | null>(null);

function useMachineService(): MachineService {
  const machineService = useContext(CheckInMachineServiceContext);
  if (!machineService) throw new Error('The check-in machine service context holds no value (null).');
  return machineService;
}

/** How a check-in screen tells what happened on it. The functions stay the same during the whole check-in. */
export function useCheckInMachineContext() {
  const machineService = useMachineService();
  return useMemo(
    () => ({
      machineService,
      goBack: () => machineService.send({ type: 'BACK' }),
      goNext: (state?: CheckInState) => machineService.send({ type: 'NEXT', previusState: { state } }),
      goError: (message?: FailureKeys, state?: CheckInState) =>
        machineService.send({ type: 'ERROR', error: { message }, previusState: { state } }),
    }),
    [machineService],
  );
}

/** What a selector of `selectors.ts` gives, now and after every change. */
export const useCheckInValue = <Value>(selector: (snapshot: MachineSnapshot) => Value): Value =>
  useSelector(useMachineService(), selector);
