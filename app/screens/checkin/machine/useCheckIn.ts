import { getFocusedRouteNameFromRoute, useNavigation, useRoute } from '@react-navigation/native';
import { useActorRef } from '@xstate/react';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { setNetworkError, setServerError } from '@/api/failures';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { checkInMachine } from './checkInMachine';
import type { CheckInState } from './events';
import { routeOfState } from './routeOfState';

/** Here a step back would lose seats, or ask for them again. */
const withoutWayBack: readonly CheckInState[] = ['seatSelection', 'confirmLegSelection', 'confirmSelection'];

/** One check-in, from the opening of its tab until that is left: the screen in front follows its state. */
export function useCheckIn() {
  const navigation = useNavigation();
  const route = useRoute();
  const dispatch = useDispatch();
  const machineService = useActorRef(checkInMachine);

  useEffect(() => {
    let shown: CheckInState = machineService.getSnapshot().value;
    const subscription = machineService.subscribe(({ value }) => {
      if (value === shown) return;
      shown = value;
      // The check-in goes on, or says itself what failed: the app's own error screen, open or about to be, gives way.
      dispatch(setServerError(false));
      dispatch(setNetworkError(false));
      navigation.navigate('CheckInTab', { screen: routeOfState[value] });
    });
    return () => subscription.unsubscribe();
  }, [machineService, navigation, dispatch]);

  useHardwareBack(() => {
    const { value } = machineService.getSnapshot();
    if (getFocusedRouteNameFromRoute(route) === 'SelectableList') {
      navigation.navigate('CheckInTab', { screen: routeOfState[value] });
    } else if (!withoutWayBack.includes(value)) {
      machineService.send({ type: 'BACK' });
    }
  });

  return { machineService };
}
