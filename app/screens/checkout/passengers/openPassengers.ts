import type { Features } from '@/config/featureFlags';
import { flightTypes } from '@/config/flightTypes';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { noop } from '@/helpers/noop';
import { getItem } from '@/platform/storage';
import { getAnalyticsCheckoutFlow } from '@/store/analytics';
import { trackPushMessage } from '@/store/postbooking/deeplink';
import type { RequestState } from '@/store/requestSlice';
import { storeAncillaryNumber } from '@/store/shopping/ancillaries/storedNumber';
import { fetchAirlines } from '@/store/shopping/catalogs/airlines';
import { fetchCountries } from '@/store/shopping/catalogs/countries';
import { fetchDocumentTypes } from '@/store/shopping/catalogs/documentTypes';
import { fetchPassengerTypes } from '@/store/shopping/catalogs/passengerTypes';
import * as flightSummary from '@/store/shopping/flightSummary/selectors';
import { getLegs } from '@/store/shopping/flightSummary/selectors';
import { resetPassengers } from '@/store/shopping/passengers/slice';
import { getDataPush, sendPurchaseStartedData } from '@/store/shopping/purchaseStarted';
import { fetchDocuments } from '@/store/shopping/rules/documentTypesRules';
import { fetchPassengerDataRules } from '@/store/shopping/rules/passengerDataRules';
import { fetchSpecialPreferences } from '@/store/shopping/rules/specialPreferencesRules';
import { getFilters } from '@/store/shopping/searchFilters';
import { resetServerValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { AppThunk, RootState } from '@/store/types';

/** Who travels can't be entered without these. */
export const neededLists = [
  'countries',
  'documentTypes',
  'passengerTypes',
  'documentTypesRules',
  'passengerDataRules',
] as const;

/** Without these the forms can't be filled in, and the checkout opens even when some could not be loaded. */
export const loadMissing = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const state = getState();
  const routes = flightSummary.mapFlightRoutes(state);
  const needed: [RequestState<unknown, unknown>, () => AppThunk<Promise<unknown>>][] = [
    [state.countries, fetchCountries],
    [state.airlines, fetchAirlines],
    [state.documentTypes, fetchDocumentTypes],
    [state.passengerTypes, fetchPassengerTypes],
    [state.documentTypesRules, () => fetchDocuments(routes)],
    [state.passengerDataRules, () => fetchPassengerDataRules(routes)],
    [state.specialPreferencesRules, () => fetchSpecialPreferences(routes)],
  ];
  const missing = needed.filter(([{ data, isFetching }]) => !data && !isFetching);
  return Promise.all(missing.map(([, fetch]) => dispatch(fetch())));
};

/** Nothing was chosen yet; the extras write their counts here, and the events of the purchase read them. */
function startAncillaryNumber(state: RootState) {
  const [leg, wayBack] = getLegs(state);
  if (!leg) return;
  const origin = leg.segments[0]?.origin;
  const destination = leg.segments.at(-1)?.destination;
  storeAncillaryNumber({
    additionalOrigin: 0,
    additionalDestination: 0,
    specialOrigin: 0,
    specialDestination: 0,
    travel: `${origin}-${destination}${wayBack ? `/${destination}-${origin}` : ''}`,
  }).catch(noop);
}

/** The first step of a checkout opens: what an earlier one left behind goes. */
export const openPassengers =
  ({ unfinished_shopping }: Features): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    dispatch(resetServerValidationErrors());
    // It empties a check-in that is under way as well: only when there is something to forget.
    const { data, error, isFetching } = state.passengers;
    if (data || error || isFetching) dispatch(resetPassengers());
    startAncillaryNumber(state);

    trackEventAnalytics(
      NameEvent.CHECKOUT_PASSENGERS,
      { type: TypeEvent.SCREEN_VIEW, flow: FlowEvent.BUY },
      getAnalyticsCheckoutFlow(state),
    );
    trackPushMessage(NameEvent.CHECKOUT_PASSENGERS_PUSH, state);

    const search = getFilters(state);
    if (unfinished_shopping && search.flightType !== flightTypes.MULTIDESTINY) {
      const deviceCode = await getItem('@tovi/deviceId').catch(() => null);
      dispatch(sendPurchaseStartedData(getDataPush(search, deviceCode)));
    }
  };
