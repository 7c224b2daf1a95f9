import type { AncillariesRules, AncillariesRulesRequest, RuleRoute } from '@/api/types/rules';
import { endpoints } from '@/config/endpoints';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';

/** The extras that are sold on each route. */
export const ancillariesRules = requestSlice<AncillariesRules>('FETCH_ANCILLARIES_RULES');
export const {
  start: fetchAncillariesRulesStart,
  success: fetchAncillariesRulesSuccess,
  error: fetchAncillariesRulesError,
} = ancillariesRules;

/** Without routes, for the trip that the airline's session knows. */
export const fetchAncillariesRules = (routes?: RuleRoute[], milesFlow = false) => {
  const body: AncillariesRulesRequest = { routes, milesFlow };
  return ancillariesRules.request((api) => api.post(endpoints.ANCILLARIES_RULES, body));
};

const none: AncillariesRules['ancillaryRules'] = {};

export const isFetchingAncillariesRules = (state: RootState) => state.ancillariesRules.isFetching;
export const getAncillariesRules = (state: RootState) => state.ancillariesRules.data?.ancillaryRules ?? none;

/** Some route of the trip sells extras for miles, when the rules were asked for those. */
export const isAncillariesWithMilesAvailable = (state: RootState) =>
  Object.values(getAncillariesRules(state)).some(
    (route) => route?.ancillaries?.length > 0 || route?.ancillariesGroups?.length > 0,
  );
