import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useLayoutEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { headerRight, navigationHeaderScreen } from '@/components/navigation/headers';
import { resetNoResultsNavigator } from '@/components/navigation/resets';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { Screen } from '@/components/Screen';
import { ScreenLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import type { DateOffer } from '@/store/shopping/alternativeOffers';
import { offerAvailabilityStatus } from '@/store/shopping/searchResults';
import {
  getSearchResultsNotificationsCalendarOffers,
  isFetchingSearchResultsNotifications,
} from '@/store/shopping/searchResultsNotifications';
import type { SearchRoutes } from '../routes';
import { AlternativeOfferCell } from './AlternativeOfferCell';
import { AlternativeOffersGrid } from './AlternativeOffersGrid';
import { AlternativeOffersItineraryDetails } from './AlternativeOffersItineraryDetails';
import { AlternativeOffersDisclaimer, EmptyAlternativeOffersResults } from './AlternativeOffersNotes';
import { hasDays, isSamePair } from './datePairs';
import { useAlternativeDates } from './useAlternativeDates';

const { colors, fonts } = theme;

const Days = styled.View`
  flex: 1;
`;

type Props = NativeStackScreenProps<SearchRoutes, 'AlternativeOffers'>;

/** What the flight costs a day earlier or later. Nothing was found for the search itself when `emptyResults` is on. */
export function AlternativeOffersScreen({ navigation, route: { params } }: Props) {
  const [emptyResults] = useState(Boolean(params?.emptyResults));
  const { grid, roundTrip, stops, searched, marked, mark, newPair, search, currency, ...answer } =
    useAlternativeDates();
  const notices = useSelector(getSearchResultsNotificationsCalendarOffers);
  const isFetchingNotices = useSelector(isFetchingSearchResultsNotifications);
  const isLoading = answer.isFetching || isFetchingNotices;
  const hasFailed = !isLoading && answer.hasFailed;
  const isEmpty = !isLoading && !hasFailed && (answer.hasNoFlights || !hasDays(grid));

  const goBack = useCallback(() => {
    // The results below hold nothing to go back to.
    if (emptyResults) resetNoResultsNavigator(navigation, 'SearchFlights');
    else navigation.goBack();
  }, [navigation, emptyResults]);
  useHardwareBack(goBack);

  useLayoutEffect(() => {
    navigation.setOptions({
      ...navigationHeaderScreen({
        font: fonts.semiBold(),
        backgroundColor: colors.blue,
        color: colors.white,
        headerLeftOnPress: goBack,
      }),
      headerTitle: () => <AlternativeOffersItineraryDetails {...stops} />,
      // A swipe would uncover the empty results.
      gestureEnabled: !emptyResults,
    });
  }, [navigation, goBack, stops, emptyResults]);

  useLayoutEffect(() => {
    const apply = (pair: DateOffer) => {
      search(pair);
      navigation.goBack();
    };
    navigation.setOptions({
      headerRight: () =>
        newPair &&
        headerRight({
          headerRightText: translate('label.apply'),
          headerRightOnPress: () => apply(newPair),
          color: colors.white,
        }),
    });
  }, [navigation, newPair, search]);

  const renderCell = (offer: DateOffer) => (
    <AlternativeOfferCell
      key={`${offer.departingDate}-${offer.returningDate}`}
      offer={offer}
      currency={currency}
      roundTrip={roundTrip}
      selected={isSamePair(offer, marked)}
      onOfferPress={mark}
    />
  );

  return (
    <Screen bottom color={colors.white}>
      {!isEmpty && !hasFailed && (
        <AlternativeOffersDisclaimer
          isSearchedDayAvailable={answer.isFetching || searched?.status === offerAvailabilityStatus.AVAILABLE}
        />
      )}
      {notices?.map((text) => (
        <Alert key={text} type={AlertTypes.Warning} iconName={IconNames.Alert} richText={text} />
      ))}
      <Days>
        {isLoading && <ScreenLoader />}
        {isEmpty && <EmptyAlternativeOffersResults onSearchAgain={goBack} />}
        {hasFailed && (
          <Alert
            type={AlertTypes.Error}
            iconName={IconNames.Alert}
            label={translate('shopping.alternative-offers.failed')}
            button={translate('errors.retry')}
            onButtonPress={answer.load}
          />
        )}
        {!isLoading && !hasFailed && !isEmpty && (
          <AlternativeOffersGrid offers={grid} roundTrip={roundTrip} renderCell={renderCell} />
        )}
      </Days>
    </Screen>
  );
}
