import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { returnToOpenRoute } from '@/components/navigation/returnToOpenRoute';
import type { RecoverPasswordRoutes } from '../routes';
import { ForgotPassword } from './ForgotPassword';
import { NewPasswordScreen } from './NewPasswordScreen';
import { header } from './recoverHeader';
import { SendEmail } from './SendEmail';
import { SuccessScreen } from './SuccessScreen';

const Stack = createNativeStackNavigator<RecoverPasswordRoutes>();

/** A new password without leaving the app. Nothing leads from one step to the next yet: the programme has no requests for it. */
export const RecoverPasswordNavigator = () => (
  <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerTitleAlign: 'center' }}>
    <Stack.Screen
      name="ForgotPassword"
      component={ForgotPassword}
      options={({ navigation }) => header('recover-password.header', navigation.goBack)}
    />
    <Stack.Screen name="SendEmail" component={SendEmail} options={header('send-email.header')} />
    <Stack.Screen
      name="NewPasswordScreen"
      component={NewPasswordScreen}
      options={({ navigation }) => header('new-password.header', navigation.goBack)}
    />
    <Stack.Screen
      name="SuccessScreen"
      component={SuccessScreen}
      options={header('success-password.header')}
    />
  </Stack.Navigator>
);
