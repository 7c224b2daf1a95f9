import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SelectableListScreen } from '@/components/forms/SelectableListScreen';
import { HeaderLogo } from '@/components/HeaderLogo';
import { navigationHeaderScreen } from '@/components/navigation/headers';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { ProhibitedArticlesScreen } from './articles/ProhibitedArticlesScreen';
import { ConfirmLegSelectionScreen } from './confirmation/ConfirmLegSelectionScreen';
import { ConfirmSelectionScreen } from './confirmation/ConfirmSelectionScreen';
import { AdditionalInformationFormScreen } from './documents/AdditionalInformationFormScreen';
import { FlightStateScreen } from './hub/FlightStateScreen';
import { CheckInMachineServiceContext } from './machine/service';
import { useCheckIn } from './machine/useCheckIn';
import { CheckinErrorScreen } from './notices/CheckinErrorScreen';
import { InterlineOrCodeShareScreen } from './notices/InterlineOrCodeShareScreen';
import { SuccessfulConfirmScreen } from './notices/SuccessfulConfirmScreen';
import { CompletePassengerFormScreen } from './passengerForm/CompletePassengerFormScreen';
import type { CheckInRoutes } from './routes';
import { MainCheckInScreen } from './search/MainCheckInScreen';
import { SelectSeatsScreen } from './seats/SelectSeatsScreen';
import { SelectPassengersScreen } from './selection/SelectPassengersScreen';

const Stack = createNativeStackNavigator<CheckInRoutes>();

const searchHeader = { ...navigationHeaderScreen({ headerLeft: false }), headerTitle: () => <HeaderLogo /> };

/** The check-in tab. Only its flow machine leads from screen to screen, so no swipe does. */
export function CheckInNavigator() {
  const { machineService } = useCheckIn();

  return (
    <CheckInMachineServiceContext.Provider value={machineService}>
      <Stack.Navigator
        UNSTABLE_router={returnToOpenRoute}
        screenOptions={{ headerTitleAlign: 'center', gestureEnabled: false }}
      >
        <Stack.Screen
          name="SearchReservation"
          getComponent={() => MainCheckInScreen}
          options={searchHeader}
        />
        <Stack.Screen name="RestrictedElements" getComponent={() => ProhibitedArticlesScreen} />
        <Stack.Screen name="FlightState" getComponent={() => FlightStateScreen} />
        <Stack.Screen name="PassengerForm" getComponent={() => CompletePassengerFormScreen} />
        <Stack.Screen name="SuccessfulConfirmSelection" getComponent={() => SuccessfulConfirmScreen} />
        <Stack.Screen name="SeatSelection" getComponent={() => SelectSeatsScreen} />
        <Stack.Screen name="ErrorScreen" getComponent={() => CheckinErrorScreen} />
        <Stack.Screen
          name="SelectableList"
          getComponent={() => SelectableListScreen}
          options={{ gestureEnabled: true }}
        />
        <Stack.Screen name="ConfirmSelection" getComponent={() => ConfirmSelectionScreen} />
        <Stack.Screen name="ConfirmLegSelection" getComponent={() => ConfirmLegSelectionScreen} />
        <Stack.Screen name="SelectPassengers" getComponent={() => SelectPassengersScreen} />
        <Stack.Screen name="AdditionalInformation" getComponent={() => AdditionalInformationFormScreen} />
        <Stack.Screen name="InterlineOrCodeShareScreen" getComponent={() => InterlineOrCodeShareScreen} />
      </Stack.Navigator>
    </CheckInMachineServiceContext.Provider>
  );
}
