import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useSelector } from 'react-redux';
import { ServerErrorScreen } from '@/components/errors/ServerErrorScreen';
import { useFeatures } from '@/components/FeatureFlags';
import { HeaderLogo } from '@/components/HeaderLogo';
import { navigationHeaderScreen } from '@/components/navigation/headers';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { getLoyaltyLoginMilesIsLogged } from '@/store/postbooking/loyalty/login';
import { LoyaltyLoginScreen } from './login/LoyaltyLoginScreen';
import { MaintenanceScreen } from './MaintenanceScreen';
import { LoyaltyDetailsScreen } from './member/LoyaltyDetailsScreen';
import { RecoverPasswordNavigator } from './recoverPassword/RecoverPasswordNavigator';
import type { LoyaltyRoutes } from './routes';

const Stack = createNativeStackNavigator<LoyaltyRoutes>();

const hidden = { headerShown: false };

const loginHeader = { ...navigationHeaderScreen({ headerLeft: false }), headerTitle: () => <HeaderLogo /> };

const memberHeader = navigationHeaderScreen({
  title: translate('screenNames.my-miles'),
  font: theme.fonts.semiBold(),
  backgroundColor: theme.colors.blue,
  color: theme.colors.white,
  headerLeft: false,
});

/** The members' corner: the way in, or the card of whoever is in. */
export function LoyaltyNavigator() {
  const { maintenance_loyvex_login: maintenance } = useFeatures();
  const isLogged = useSelector(getLoyaltyLoginMilesIsLogged);
  const member = (
    <Stack.Screen name="LoyaltyDetails" getComponent={() => LoyaltyDetailsScreen} options={memberHeader} />
  );

  const routes = () => {
    if (maintenance.enabled) {
      return <Stack.Screen name="Maintenance" getComponent={() => MaintenanceScreen} options={hidden} />;
    }
    if (isLogged) return member;
    return (
      <>
        <Stack.Screen name="LoyaltyLogin" getComponent={() => LoyaltyLoginScreen} options={loginHeader} />
        {member}
        <Stack.Screen
          name="RecoverPasswordNavigator"
          getComponent={() => RecoverPasswordNavigator}
          options={{ ...hidden, gestureEnabled: false }}
        />
        <Stack.Screen name="ServerError" component={ServerErrorScreen} options={hidden} />
      </>
    );
  };

  return (
    <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
      {routes()}
    </Stack.Navigator>
  );
}
