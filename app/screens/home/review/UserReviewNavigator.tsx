import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { navigationHeaderScreen } from '@/components/navigation/headers';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import type { UserReviewRoutes } from '../routes';
import { UserReviewFormErrorScreen } from './UserReviewFormErrorScreen';
import { UserReviewScreen } from './UserReviewScreen';

const Stack = createNativeStackNavigator<UserReviewRoutes>();

const header = (title: string, goBack: () => void) =>
  navigationHeaderScreen({
    title,
    backgroundColor: theme.colors.headerBlue,
    color: theme.colors.white,
    headerLeftOnPress: goBack,
  });

export const UserReviewNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
    <Stack.Screen
      name="UserReviewScreen"
      component={UserReviewScreen}
      options={({ navigation }) => header(translate('label.report'), navigation.goBack)}
    />
    <Stack.Screen
      name="UserReviewFormErrorScreen"
      component={UserReviewFormErrorScreen}
      options={({ navigation }) => header('', navigation.goBack)}
    />
  </Stack.Navigator>
);
