import { CommonActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useStore } from 'react-redux';
import { getNetworkError } from '@/api/failures';
import { useHeader } from '@/components/navigation/useHeader';
import type { RootState } from '@/store/types';
import { CmsContentScreen } from '../content/CmsContentScreen';
import { getFirstLanding } from '../content/contentPage';
import type { UsefulInfoRoutes } from '../routes';

/** A page of the airline's editors, inside the app. */
export function LandingContainer({
  navigation,
  route: { params },
}: NativeStackScreenProps<UsefulInfoRoutes, 'LandingContainer'>) {
  const { getState } = useStore<RootState>();
  useHeader(params.title, { blue: true });
  const onFetchError = () => {
    // A lost connection has an error of its own, and the list leads here again.
    if (getNetworkError(getState())) return navigation.goBack();
    // The way back from the error leads to the list, not to the page that can't be had.
    navigation.dispatch(
      CommonActions.reset({ index: 1, routes: [{ name: 'UsefulInfoList' }, { name: 'ServerError' }] }),
    );
  };
  return (
    <CmsContentScreen content={params.content} rawDataParser={getFirstLanding} onFetchError={onFetchError} />
  );
}
