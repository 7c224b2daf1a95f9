import type { ComponentType } from 'react';
import { createActor } from 'xstate';
import { openScreens } from '@/components/openScreens';
import type { AppStore } from '@/store/types';
import { checkInMachine, type MachineService } from './checkInMachine';
import { type CheckInMachineContext, initialContext } from './context';
import type { CheckInState } from './events';
import { routeOfState } from './routeOfState';
import { CheckInMachineServiceContext } from './service';

interface Options {
  context?: Partial<CheckInMachineContext>;
  beside?: string[];
  store?: AppStore;
}

/**
 * Opens one check-in screen in a test, with the machine where the screen belongs:
 * `openCheckInScreen(PassengerForm, 'passengerForm', { context: { passenger: { passenger } } })`.
 * `machineService.getSnapshot().value` then tells where a press has led.
 */
export async function openCheckInScreen(
  Tested: ComponentType,
  state: CheckInState,
  { context, beside, store }: Options = {},
) {
  const snapshot = checkInMachine.resolveState({ value: state, context: { ...initialContext, ...context } });
  const machineService: MachineService = createActor(checkInMachine, { snapshot }).start();
  const InCheckIn = () => (
    <CheckInMachineServiceContext.Provider value={machineService}>
      <Tested />
    </CheckInMachineServiceContext.Provider>
  );
  return { ...(await openScreens({ [routeOfState[state]]: InCheckIn }, { beside, store })), machineService };
}
