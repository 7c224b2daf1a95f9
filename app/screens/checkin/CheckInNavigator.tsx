import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SelectableListScreen } from '@/components/forms/SelectableListScreen';
import { PlainScreen } from '@/components/navigation/PlainScreen';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { translate } from '@/i18n/translate';
import { AdditionalInformationFormScreen } from './documents/AdditionalInformationFormScreen';
import { CheckInMachineServiceContext } from './machine/service';
import { useCheckIn } from './machine/useCheckIn';
import { CompletePassengerFormScreen } from './passengerForm/CompletePassengerFormScreen';
import type { CheckInRoutes } from './routes';

const Stack = createNativeStackNavigator<CheckInRoutes>();

const Plain = () => <PlainScreen title={translate('checkin.checkin-header')} />;

/** The check-in tab. Only its flow machine leads from screen to screen, so no swipe does. */
export function CheckInNavigator() {
  const { machineService } = useCheckIn();

  return (
    <CheckInMachineServiceContext.Provider value={machineService}>
      <Stack.Navigator
        UNSTABLE_router={returnToOpenRoute}
        screenOptions={{ headerTitleAlign: 'center', gestureEnabled: false }}
      >
        <Stack.Screen name="SearchReservation" getComponent={() => Plain} />
        <Stack.Screen name="RestrictedElements" getComponent={() => Plain} />
        <Stack.Screen name="FlightState" getComponent={() => Plain} />
        <Stack.Screen name="PassengerForm" getComponent={() => CompletePassengerFormScreen} />
        <Stack.Screen name="SuccessfulConfirmSelection" getComponent={() => Plain} />
        <Stack.Screen name="SeatSelection" getComponent={() => Plain} />
        <Stack.Screen name="ErrorScreen" getComponent={() => Plain} />
        <Stack.Screen
          name="SelectableList"
          getComponent={() => SelectableListScreen}
          options={{ gestureEnabled: true }}
        />
        <Stack.Screen name="ConfirmSelection" getComponent={() => Plain} />
        <Stack.Screen name="ConfirmLegSelection" getComponent={() => Plain} />
        <Stack.Screen name="SelectPassengers" getComponent={() => Plain} />
        <Stack.Screen name="AdditionalInformation" getComponent={() => AdditionalInformationFormScreen} />
        <Stack.Screen name="InterlineOrCodeShareScreen" getComponent={() => Plain} />
      </Stack.Navigator>
    </CheckInMachineServiceContext.Provider>
  );
}
