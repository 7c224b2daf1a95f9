import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { RoundButton } from '@/components/RoundButton';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';
import { currencyTypes } from '@/config/currencies';
import { flightTypes } from '@/config/flightTypes';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { resetAlternativeOffers } from '@/store/shopping/alternativeOffers';
import { createEmptyLeg, getSearchFiltersLegs } from '@/store/shopping/searchFilters';
import * as searchResults from '@/store/shopping/searchResults';
import { getSearchMetadataCurrency, getSortingOptions } from '@/store/shopping/searchResults';
import { BookingItineraryDetails, ItinerarySides } from './BookingItineraryDetails';
import { Carousel } from './Carousel';

/** The row over a list of results. */
export const ItineraryWrapper = styled(ShadowBox)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 8px 14px;
  background-color: ${({ theme }) => theme.colors.white};
`;

/** Long names give way to the button. */
const Searched = styled.View`
  flex: 1;
`;

const noLeg = createEmptyLeg();

/** What was searched, and the way to another order of the results. */
export function SearchResultsHeader({ inboundOpened }: { inboundOpened: boolean }) {
  const navigation = useNavigation();
  const legs = useSelector(getSearchFiltersLegs);
  const flightType = useSelector(searchResults.getSearchMetadataFlightType) ?? undefined;
  const canSort = useSelector(getSortingOptions).length > 0;
  const inMoney = useSelector(getSearchMetadataCurrency) === currencyTypes.ARS;
  const direction = inboundOpened ? ItinerarySides.INBOUND : ItinerarySides.OUTBOUND;
  const sides = flightType === flightTypes.ROUND_TRIP ? direction : ItinerarySides.BOTH;
  const [firstLeg = noLeg] = legs;

  return (
    <ItineraryWrapper>
      <Searched testID="results-itinerary">
        {flightType === flightTypes.MULTIDESTINY ? (
          <Carousel legs={legs}>
            <BookingItineraryDetails sidesEnabled={sides} leg={firstLeg} />
          </Carousel>
        ) : (
          <BookingItineraryDetails type={flightType} sidesEnabled={sides} leg={firstLeg} />
        )}
      </Searched>
      {canSort && inMoney && (
        <RoundButton
          icon={IconNames.SwapVertical}
          rotation={180}
          accessibilityLabel={translate('shopping.sorting.header')}
          onPress={() => navigation.navigate('Sorting')}
        />
      )}
    </ItineraryWrapper>
  );
}

const Switch = styled.Pressable`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  min-height: 44px;
  padding: 0 14px;
`;

const SwitchText = styled.Text`
  ${text('semiBold', 's15', 'blue')}
`;

/** The way to the prices of the days around. */
export function AlternativeOffersHeader() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const seeDaysAround = () => {
    dispatch(resetAlternativeOffers());
    navigation.navigate('AlternativeOffers');
  };
  return (
    <Switch accessibilityRole="button" onPress={seeDaysAround}>
      <SwitchText>{translate('shopping.alternative-offers.switch')}</SwitchText>
      <Icon name={IconNames.ChevronRight} size={20} />
    </Switch>
  );
}
