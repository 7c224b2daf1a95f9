import { act } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { openScreens } from '@/components/openScreens';
import { CheckInNavigator } from './CheckInNavigator';
import type { MachineService } from './machine/checkInMachine';
import type { CheckInEvent } from './machine/events';

let mockService: MachineService;
jest.mock('@xstate/react', () => {
  const original = jest.requireActual('@xstate/react');
  const useActorRef = (machine: object) => {
    mockService = original.useActorRef(machine);
    return mockService;
  };
  return { ...original, useActorRef };
});

type Press = Parameters<typeof BackHandler.addEventListener>[1];

async function open() {
  const listeners: Press[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: () => listeners.splice(listeners.indexOf(listener), 1) };
  });
  const { navigation } = await openScreens(
    { CheckInTab: CheckInNavigator },
    { beside: ['HomeTab', 'ServerErrorScreen'], first: 'HomeTab' },
  );
  await act(async () => navigation.navigate('CheckInTab'));
  return {
    navigation,
    inFront: () => navigation.getCurrentRoute()?.name,
    /** One after the other, as a traveller comes along. */
    send: async (...events: CheckInEvent[]) => {
      for (const event of events) await act(async () => mockService.send(event));
    },
    /** The listener that came last is asked first. */
    pressBack: () => act(async () => void [...listeners].reverse().find((listener) => listener({} as never))),
  };
}

const NEXT = { type: 'NEXT' } as const;

test('the screen in front follows the check-in, and the back button leads one step back', async () => {
  const { inFront, send, pressBack } = await open();
  expect(inFront()).toBe('SearchReservation');
  await send(NEXT, NEXT, NEXT);
  expect(inFront()).toBe('FlightState');
  await pressBack();
  expect(inFront()).toBe('SelectPassengers');
  await send(NEXT, { type: 'GO_TO_SEAT_SELECTION' });
  await pressBack();
  expect(inFront()).toBe('SeatSelection');
});

test('the back button closes a list of choices, and the form below it stays', async () => {
  const { navigation, inFront, send, pressBack } = await open();
  await send(NEXT, NEXT, NEXT, { type: 'GO_TO_PASSENGER_FORM', passenger: {} as never });
  await act(async () => navigation.navigate('SelectableList', { options: [] }));
  expect(inFront()).toBe('SelectableList');
  await pressBack();
  expect(inFront()).toBe('PassengerForm');
  await pressBack();
  expect(inFront()).toBe('FlightState');
});

test("the check-in's own error screen takes the place of the app's", async () => {
  const { navigation, inFront, send } = await open();
  await send(NEXT, NEXT, NEXT, { type: 'GO_TO_SEAT_SELECTION' });
  await act(async () => navigation.navigate('ServerErrorScreen'));
  await send({ type: 'ERROR' });
  expect(inFront()).toBe('ErrorScreen');
  expect(navigation.getRootState()?.routes).toHaveLength(2);
});
