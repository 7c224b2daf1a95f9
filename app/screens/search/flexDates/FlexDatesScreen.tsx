import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { useFeatures } from '@/components/FeatureFlags';
import { navigationHeaderScreen } from '@/components/navigation/headers';
import { resetSearchFlightsNavigator } from '@/components/navigation/resets';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { appConstants } from '@/config/appConstants';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { getFilters } from '@/store/shopping/searchFilters';
import type { CalendarDayOffer } from '@/store/shopping/searchFlexResults';
import * as searchFlexResults from '@/store/shopping/searchFlexResults';
import type { AppDispatch, RootState } from '@/store/types';
import { completePromotedSearch } from '../results/promotionsFilter';
import { SearchResultsLoader } from '../results/SearchResultsLoader';
import { trackCalendar } from '../results/trackResults';
import type { SearchRoutes } from '../routes';
import { CalendarDisclaimer, CalendarReferences, EmptyAlert } from './CalendarNotes';
import { CalendarOffers } from './CalendarOffers';
import { CalendarTile } from './CalendarTile';
import type { DateValidation } from './calendarDays';
import { searchChosenDays } from './daySearch';
import { FlexDatesItineraryDetails } from './FlexDatesItineraryDetails';
import { getPlaces } from './places';
import { SelectedOffersFooter } from './SelectedOffersFooter';
import { useCalendarAnswer } from './useCalendarAnswer';
import { useChosenDays } from './useChosenDays';

const { colors, fonts } = theme;

const Content = styled.ScrollView`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

type Props = NativeStackScreenProps<SearchRoutes, 'SearchResultsFlex'>;

/** The days of the month with their lowest fares: one is chosen for the way out, one for the way back. */
export function FlexDatesScreen({ navigation, route: { params } }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const { promotion, showHeader = false } = params ?? {};
  const awardBooking = useSelector((state: RootState) => Boolean(getFilters(state).awardBooking));
  const mixesMiles = useFeatures().miles_and_currency && awardBooking;
  const flightType = useSelector(searchFlexResults.getSearchMetadataFlightType);
  const places = useSelector(getPlaces);
  const { outbound, inbound, activeStep, days, selected, dateValidation, canContinue, ...choose } =
    useChosenDays();
  const isOutbound = activeStep === appConstants.OUTBOUND;
  const content = useRef<ScrollView>(null);

  const hasStarted = useCalendarAnswer(() => navigation.setParams({ showHeader: true }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the search that opened the screen
  useEffect(() => {
    if (promotion) dispatch(completePromotedSearch(promotion));
    dispatch(trackCalendar());
  }, []);

  useLayoutEffect(() => {
    navigation.setOptions({
      ...navigationHeaderScreen({
        title: translate(
          isOutbound ? 'calendar-flight-bar.select-outbound' : 'calendar-flight-bar.select-inbound',
        ),
        font: fonts.semiBold(),
        backgroundColor: colors.blue,
        color: colors.white,
        headerLeftOnPress: () => (promotion ? resetSearchFlightsNavigator(navigation) : navigation.goBack()),
      }),
      headerShown: showHeader,
    });
    // Each calendar starts at its first week.
    content.current?.scrollTo({ y: 0, animated: false });
  }, [navigation, promotion, showHeader, isOutbound]);

  const renderTile = useCallback(
    (day: CalendarDayOffer, validation?: DateValidation) => (
      <CalendarTile
        key={day.departure}
        offer={day}
        selected={day.departure === selected?.departure}
        validation={validation}
        mixesMiles={mixesMiles}
        onOfferSelected={choose.onOfferSelected}
      />
    ),
    [selected, mixesMiles, choose.onOfferSelected],
  );

  if (!hasStarted || !outbound) return <SearchResultsLoader />;

  const onSearchOffers = () => {
    dispatch(searchChosenDays(outbound, inbound));
    navigation.navigate('SearchResults', promotion && { promotion, showHeader: false });
  };

  return (
    <Screen bottom color={canContinue ? colors.alabaster : colors.white}>
      <FlexDatesItineraryDetails
        leg={{ ...places, departure: outbound.departure, arrival: inbound?.departure }}
        activeStep={activeStep}
        flightType={flightType}
        existInboundFlights={Boolean(inbound)}
        onStopPress={choose.changeActiveStep}
      />
      <Content ref={content}>
        {selected?.empty && <EmptyAlert date={selected.departure} outbound={isOutbound} />}
        {!selected && (
          <Alert
            type={AlertTypes.Warning}
            iconName={IconNames.Alert}
            label={translate('SEARCH_no_results_subtitle')}
          />
        )}
        <CalendarOffers
          offers={days}
          renderTile={renderTile}
          dateValidation={dateValidation}
          days={translate('COMMON_daysShort')}
        />
        <CalendarReferences />
        <CalendarDisclaimer awardBooking={awardBooking} />
      </Content>
      {canContinue && (
        <SelectedOffersFooter
          outbound={outbound}
          inbound={inbound}
          awardBooking={awardBooking}
          mixesMiles={mixesMiles}
          onButtonPress={onSearchOffers}
        />
      )}
    </Screen>
  );
}
