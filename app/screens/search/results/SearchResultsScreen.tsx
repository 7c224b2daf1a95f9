import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { FeatureFlag, useFeatures } from '@/components/FeatureFlags';
import { ConfirmationModal } from '@/components/modals/ConfirmationModal';
import { headerRight, navigationHeaderScreen } from '@/components/navigation/headers';
import { Screen } from '@/components/Screen';
import { ScreenLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { currencyTypes } from '@/config/currencies';
import { flightTypes } from '@/config/flightTypes';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { LoginModal } from '@/screens/loyalty/miles/LoginModal';
import { SecurityDialogs } from '@/screens/loyalty/security/SecurityDialogs';
import { getLoyaltyLoginMilesIsLogged } from '@/store/postbooking/loyalty/login';
import { getFlightSummaryData, isFetchingFlightSummary } from '@/store/shopping/flightSummary/selectors';
import { getFilters } from '@/store/shopping/searchFilters';
import * as searchResults from '@/store/shopping/searchResults';
import {
  type FareOffer,
  getSearchMetadataCurrency,
  getSearchMetadataResultType,
  isFetchingSearchResults,
} from '@/store/shopping/searchResults';
import {
  getSearchResultsNotificationsFlightOffers,
  isFetchingSearchResultsNotifications,
} from '@/store/shopping/searchResultsNotifications';
import type { AppDispatch, RootState } from '@/store/types';
import type { SearchRoutes } from '../routes';
import { getHeading } from './headings';
import { MilesAvailable } from './MilesAvailable';
import { resultTypes } from './offerGroups';
import { getCombinableOffers, getSelectedOffer } from './offerSelectors';
import { type ResultsDirection, ResultsList } from './ResultsList';
import { AlternativeOffersHeader, SearchResultsHeader } from './SearchResultsHeader';
import { SearchResultsLoader } from './SearchResultsLoader';
import { trackSignInDialog } from './trackResults';
import { useSearchResults } from './useSearchResults';

const { colors, fonts } = theme;

/** What stands between the heading of a way and its flights. */
function DirectionContent({ inboundOpened }: { inboundOpened: boolean }) {
  const inMoney = useSelector(getSearchMetadataCurrency) === currencyTypes.ARS;
  const isWhole = useSelector(searchResults.getSearchMetadataFlightType) === flightTypes.MULTIDESTINY;
  return (
    <>
      <SearchResultsHeader inboundOpened={inboundOpened} />
      {inMoney && !isWhole && <AlternativeOffersHeader />}
      <MilesAvailable />
    </>
  );
}

/** The heading and the flights of each way. */
function useDirections(
  opened: { outbound: boolean; inbound: boolean },
  toggle: (way: 'outbound' | 'inbound') => void,
) {
  const offers = useSelector(getCombinableOffers);
  const currency = useSelector(getSearchMetadataCurrency);
  const isWhole = useSelector(getSearchMetadataResultType) === resultTypes.MULTIDESTINY;
  const outboundFare = useSelector((state: RootState) => getSelectedOffer(state, false));
  const inboundFare = useSelector((state: RootState) => getSelectedOffer(state, true));
  const awardBooking = useSelector((state: RootState) => Boolean(getFilters(state).awardBooking));
  const inLeastMiles = useFeatures().miles_and_currency && awardBooking;

  const direction = (way: 'outbound' | 'inbound', fare: FareOffer | null): ResultsDirection => {
    const groups = offers?.[way] ?? [];
    if (isWhole) return { groups, opened: true };
    const inbound = way === 'inbound';
    return {
      groups,
      opened: opened[way],
      heading: {
        ...getHeading({ groups, fare, inbound, currency, inLeastMiles }),
        onPress: () => toggle(way),
      },
      content: <DirectionContent inboundOpened={inbound} />,
    };
  };
  return { outbound: direction('outbound', outboundFare), inbound: direction('inbound', inboundFare) };
}

/** What a search has found: a fare is chosen for each way, and the price of the trip follows. */
export function SearchResultsScreen(props: NativeStackScreenProps<SearchRoutes, 'SearchResults'>) {
  const { navigation, route } = props;
  const { showHeader = false, allowNavigateToSummary = false } = route.params ?? {};
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const results = useSearchResults(props);
  const directions = useDirections(results.opened, results.toggle);
  const notices = useSelector(getSearchResultsNotificationsFlightOffers);
  const isSearching = useSelector(isFetchingSearchResults);
  const isFetchingNotices = useSelector(isFetchingSearchResultsNotifications);
  const isFetchingSummary = useSelector(isFetchingFlightSummary);
  const [showsSignIn, setShowsSignIn] = useState(false);

  useLayoutEffect(() => {
    const seeSummary = () => {
      // While the next one is on its way there is none to see.
      if (getFlightSummaryData(getState())) navigation.navigate('FlightSummary');
    };
    navigation.setOptions({
      ...navigationHeaderScreen({
        title: translate('label.reserve'),
        font: fonts.semiBold(),
        backgroundColor: colors.blue,
        color: colors.white,
        headerLeftOnPress: () => navigation.goBack(),
      }),
      headerShown: showHeader,
      headerRight: () =>
        allowNavigateToSummary &&
        headerRight({
          headerRightIcon: IconNames.ChevronRight,
          headerRightOnPress: seeSummary,
          color: colors.white,
        }),
    });
  }, [navigation, getState, showHeader, allowNavigateToSummary]);

  const choose = useRef(results.choose);
  choose.current = results.choose;
  const onFare = useCallback(
    (fare: FareOffer, inbound: boolean) => {
      if (choose.current(fare, inbound)) return;
      setShowsSignIn(true);
      dispatch(trackSignInDialog());
    },
    [dispatch],
  );
  const closeSignIn = () => {
    setShowsSignIn(false);
    // A member's search goes on in the member's own session.
    if (getLoyaltyLoginMilesIsLogged(getState()))
      navigation.navigate('SearchFlightsScreen', { autoSearch: true });
  };

  return (
    <Screen bottom color={colors.concrete}>
      {isSearching || isFetchingNotices ? (
        <SearchResultsLoader />
      ) : (
        <>
          {results.hasFailed && (
            <Alert
              type={AlertTypes.Error}
              iconName={IconNames.Alert}
              label={translate('shopping.search-results.summary-error')}
              button={translate('errors.retry')}
              onButtonPress={results.requestSummary}
            />
          )}
          <ResultsList ref={results.list} notices={notices} {...directions} onFare={onFare} />
          {isFetchingSummary && <ScreenLoader />}
        </>
      )}
      <FeatureFlag name="miles_and_currency">
        <ConfirmationModal
          ref={results.combinationError}
          title={translate('milesAndCurrency.error-combination-offers.title')}
          message={translate('milesAndCurrency.error-combination-offers.message')}
          acceptText={translate('label.accept')}
          noCancelButton
          bigCloseButton
          onAccept={noop}
        />
      </FeatureFlag>
      <FeatureFlag name="miles_exchange">
        <LoginModal
          key={String(showsSignIn)}
          visible={showsSignIn}
          hideModalShow={closeSignIn}
          loginData={noop}
        />
      </FeatureFlag>
      <SecurityDialogs {...results.security} />
    </Screen>
  );
}
