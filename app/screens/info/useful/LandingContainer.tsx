import { CommonActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useHeader } from '@/components/navigation/useHeader';
import { CmsContentScreen } from '../content/CmsContentScreen';
import { getFirstLanding } from '../content/contentPage';
import type { UsefulInfoRoutes } from '../routes';

/** A page of the airline's editors, inside the app. */
export function LandingContainer({
  navigation,
  route: { params },
}: NativeStackScreenProps<UsefulInfoRoutes, 'LandingContainer'>) {
  useHeader(params.title, { blue: true });
  // The way back from the error leads to the list, not to the page that can't be had.
  const onFetchError = () =>
    navigation.dispatch(
      CommonActions.reset({ index: 1, routes: [{ name: 'UsefulInfoList' }, { name: 'ServerError' }] }),
    );
  return (
    <CmsContentScreen content={params.content} rawDataParser={getFirstLanding} onFetchError={onFetchError} />
  );
}
