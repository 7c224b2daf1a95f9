import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NoResults } from '@/components/errors/NoResults';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { CitySuggestionsScreen } from '../search/cities/CitySuggestionsScreen';
import { DatesScreen } from './DatesScreen';
import { FlightDetailsScreen } from './FlightDetailsScreen';
import { FlightListScreen } from './FlightListScreen';
import { FlightStatusSearchScreen } from './FlightStatusSearchScreen';
import type { FlightStatusRoutes } from './routes';

const Stack = createNativeStackNavigator<FlightStatusRoutes>();

const hidden = { headerShown: false };

export const FlightStatusNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
    <Stack.Screen name="FlightStatusSearch" component={FlightStatusSearchScreen} />
    <Stack.Screen name="Dates" getComponent={() => DatesScreen} options={hidden} />
    <Stack.Screen
      name="CitySuggestionsScreen"
      getComponent={() => CitySuggestionsScreen as never}
      options={hidden}
    />
    <Stack.Screen name="FlightStatusDetails" getComponent={() => FlightDetailsScreen} />
    <Stack.Screen name="FlightList" getComponent={() => FlightListScreen} />
    <Stack.Screen name="FlightStatusNoResults" getComponent={() => NoResults} />
  </Stack.Navigator>
);
