import type { AncillariesRules, AncillariesRulesRequest, RuleRoute } from '../../../api/types/rules';
import { endpoints } from '../../../config/endpoints';
import { requestSlice } from '../../requestSlice';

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
