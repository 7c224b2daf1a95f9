import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { EventOrigin } from '@/helpers/analytics/events';
import { translate } from '@/i18n/translate';
import { trackSearchBox } from '@/store/analytics';
import type { AppDispatch } from '@/store/types';
import {
  HeaderFrame,
  HeaderPicture,
  HeaderShade,
  HeaderSubtitle,
  HeaderTexts,
  HeaderTitle,
} from './HomeScreen.styles';

/** The way to the search box. */
export function Header() {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();

  const search = () => {
    dispatch(trackSearchBox(EventOrigin.HEADER));
    navigation.navigate('SearchFlights', { screen: 'SearchFlightsScreen' });
  };

  return (
    <HeaderFrame onPress={search}>
      <HeaderPicture />
      <HeaderShade />
      <HeaderTexts>
        <HeaderSubtitle>{translate('home-header.sub-title')}</HeaderSubtitle>
        <HeaderTitle>{translate('home-header.title')}</HeaderTitle>
      </HeaderTexts>
    </HeaderFrame>
  );
}
