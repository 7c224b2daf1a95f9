import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { navigationHeaderScreen } from '@/components/headers';
import { translate } from '@/i18n/translate';
import { MessageScreen } from './MessageScreen';

/** Who lives abroad doesn't pay every tax. */
export function TaxDisclaimerScreen() {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions(navigationHeaderScreen({ headerLeftOnPress: navigation.goBack }));
  }, [navigation]);
  return <MessageScreen messages={translate('tax-disclaimer.content')} />;
}
