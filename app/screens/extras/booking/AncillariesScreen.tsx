import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { useHeader } from '@/components/navigation/useHeader';
import { translate } from '@/i18n/translate';
import { setAwardAncillaries } from '@/store/shopping/ancillaries/generation';
import { clearAncillaries, clearAncillariesWithMiles } from '@/store/shopping/ancillaries/offers';
import { AncillariesScreen as Extras } from '../offer/AncillariesScreen';

/** The extras of the booking that my trips have opened. */
export function AncillariesScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();

  const clearAndGoBack = () => {
    dispatch(clearAncillaries());
    dispatch(clearAncillariesWithMiles());
    dispatch(setAwardAncillaries(false));
    navigation.goBack();
  };
  useHeader(translate('screenNames.ancillaries'), { blue: true, onBack: clearAndGoBack });

  return <Extras />;
}
