import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { headerRight, navigationHeaderScreen } from '@/components/navigation/headers';
import { Screen } from '@/components/Screen';
import { ScreenLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { getHeading } from '@/screens/search/results/headings';
import { getCombinableOffers, getSelectedOffer } from '@/screens/search/results/offerSelectors';
import { type ResultsDirection, ResultsList } from '@/screens/search/results/ResultsList';
import { SearchResultsLoader } from '@/screens/search/results/SearchResultsLoader';
import { clearAnalyticsExchangesFlowData } from '@/store/analytics';
import { getSearchMetadataCurrency } from '@/store/shopping/searchResults';
import {
  getSearchResultsNotificationsFlightOffers,
  isFetchingSearchResultsNotifications,
} from '@/store/shopping/searchResultsNotifications';
import type { RootState } from '@/store/types';
import type { ExchangeRoutes } from '../routes';
import { isReaccommodation } from './reaccommodation';
import { SearchResultsHeader } from './SearchResultsHeader';
import { useFlightResults } from './useFlightResults';

const { colors, fonts } = theme;

/** What was searched and, where the airline changes the flights itself, that it costs nothing. */
const DirectionContent = ({ inbound }: { inbound: boolean }) => (
  <>
    <SearchResultsHeader inbound={inbound} />
    {useSelector(isReaccommodation) && (
      <Alert
        type={AlertTypes.Warning}
        iconName={IconNames.Alert}
        label={translate('exchange.flight-results.reaccomm-alert-message')}
      />
    )}
  </>
);

type Props = NativeStackScreenProps<ExchangeRoutes, 'FlightResults'>;

/** The flights that can take the place of those of a booking. */
export function FlightResults({ navigation, route }: Props) {
  const { flightsSearchData } = route.params;
  const dispatch = useDispatch();
  const results = useFlightResults(flightsSearchData);
  const { isSearching, isPricing, outcome, opened } = results;
  const offers = useSelector(getCombinableOffers);
  const currency = useSelector(getSearchMetadataCurrency);
  const outboundFare = useSelector((state: RootState) => getSelectedOffer(state, false));
  const inboundFare = useSelector((state: RootState) => getSelectedOffer(state, true));
  const notices = useSelector(getSearchResultsNotificationsFlightOffers);
  const isFetchingNotices = useSelector(isFetchingSearchResultsNotifications);

  useLayoutEffect(() => {
    navigation.setOptions({
      ...navigationHeaderScreen({
        title: translate('label.reserve'),
        font: fonts.semiBold(),
        backgroundColor: colors.blue,
        color: colors.white,
        headerLeftOnPress: () => {
          dispatch(clearAnalyticsExchangesFlowData());
          navigation.goBack();
        },
      }),
      headerShown: !isSearching,
      headerRight: () =>
        outcome === 'ready' &&
        headerRight({
          headerRightText: translate('screenNames.flight-summary'),
          headerRightIcon: IconNames.ChevronRight,
          headerRightOnPress: () => navigation.navigate('FlightSummaryExchangeScreen'),
          color: colors.white,
        }),
    });
  }, [navigation, dispatch, isSearching, outcome]);

  const direction = (way: 'outbound' | 'inbound'): ResultsDirection => {
    const inbound = way === 'inbound';
    const groups = offers?.[way] ?? [];
    const fare = inbound ? inboundFare : outboundFare;
    const heading = getHeading({ groups, fare, inbound, currency, inLeastMiles: false });
    // The flights of a way back that changes alone come as those of the way out.
    const isReturnAlone = flightsSearchData.returnDate && !flightsSearchData.departureDate;
    return {
      groups,
      opened: opened[way],
      heading: {
        ...heading,
        ...(isReturnAlone && { title: translate('label.inbound') }),
        onPress: () => results.toggle(way),
      },
      content: <DirectionContent inbound={inbound} />,
    };
  };

  return (
    <Screen bottom color={colors.concrete}>
      {isSearching || isFetchingNotices ? (
        <SearchResultsLoader />
      ) : (
        <>
          {outcome === 'failed' && (
            <Alert
              type={AlertTypes.Error}
              iconName={IconNames.Alert}
              label={translate('shopping.search-results.summary-error')}
              button={translate('errors.retry')}
              onButtonPress={results.fetchSummary}
            />
          )}
          <ResultsList
            ref={results.list}
            notices={notices}
            outbound={direction('outbound')}
            inbound={direction('inbound')}
            onFare={results.onFare}
          />
        </>
      )}
      {isPricing && <ScreenLoader />}
    </Screen>
  );
}
