import type { RouteProp } from '@react-navigation/native';
import { BackHandler } from 'react-native';
import { ErrorMessage } from '@/components/errors/ServerErrorScreen';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { translate } from '@/i18n/translate';
import type { RootRoutes } from '@/navigation/routes';
import { openStore } from './stores';

/** The airline says that this version no longer works: there is only the way to the store, or out. */
export function UpdateAppErrorScreen({ route }: { route: RouteProp<RootRoutes, 'UpdateAppErrorScreen'> }) {
  useHardwareBack(() => BackHandler.exitApp());
  return (
    <ErrorMessage
      title={translate('errors.error-update-app.title')}
      subtitle={translate('errors.error-update-app.subtitle')}
      description={translate('errors.error-update-app.description')}
      buttonText={translate('errors.error-update-app.primary-button')}
      onPress={() => openStore(route.params?.os)}
    />
  );
}
