import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { TouchableOpacity } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { isTripAwaited } from '@/components/navigation/afterPurchase';
import { tabsAround } from '@/components/navigation/tabsAround';
import type { PromotionOffer } from '@/store/home/promotions';
import type { AppDispatch, RootState } from '@/store/types';
import { useCardSize } from './cardSize';
import {
  Cabin,
  Card,
  Destination,
  Details,
  Fare,
  Origin,
  Picture,
  PictureFrame,
  Places,
  Shade,
} from './Promotion.styles';
import { cabinOf, searchPromotion } from './promotionSearch';

interface Props {
  promotion: PromotionOffer;
  itemClickHandler?: () => void;
}

/** A promoted trip: a press searches for it. */
export const Promotion = memo(({ promotion, itemClickHandler }: Props) => {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const navigation = useNavigation();
  const size = useCardSize();

  const search = () => {
    // A search would take the price of a trip that waits there for its payment.
    if (isTripAwaited(getState(), tabsAround(navigation))) {
      navigation.navigate('SearchFlights');
      return;
    }
    // Below the results lies the search box, and no checkout: that would have lost its trip.
    const routes = [{ name: 'SearchFlightsScreen' }, dispatch(searchPromotion(promotion))];
    navigation.navigate('SearchFlights', { state: { routes } });
    itemClickHandler?.();
  };

  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={search}>
      <Card style={size}>
        <PictureFrame>
          <Picture source={{ uri: promotion.popular_image }} accessibilityLabel={promotion.alt} />
          <Shade />
          <Places>
            <Origin numberOfLines={1}>{promotion.originLabel}</Origin>
            <Destination numberOfLines={2}>{promotion.destinationLabel}</Destination>
          </Places>
        </PictureFrame>
        <Details>
          <Fare>
            {promotion.currency} {promotion.fare}
          </Fare>
          <Cabin numberOfLines={1}>{cabinOf(promotion).label}</Cabin>
        </Details>
      </Card>
    </TouchableOpacity>
  );
});
