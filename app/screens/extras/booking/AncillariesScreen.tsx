import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { useHeader } from '@/components/navigation/useHeader';
import { translate } from '@/i18n/translate';
import { closeOffers } from '@/store/shopping/ancillaries/trip';
import type { AppDispatch } from '@/store/types';
import { AncillariesScreen as Extras } from '../offer/AncillariesScreen';

/** The extras of the booking that my trips have opened. */
export function AncillariesScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();

  const clearAndGoBack = () => {
    dispatch(closeOffers());
    navigation.goBack();
  };
  useHeader(translate('screenNames.ancillaries'), { blue: true, onBack: clearAndGoBack });

  return <Extras />;
}
