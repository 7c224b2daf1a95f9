import type { NoResultsParams } from '@/components/errors/NoResults';
import { translate } from '@/i18n/translate';

/** What "SearchNoResults" says after a search without flights. It leads back to the search box. */
export const getNoFlightsParams = (): NoResultsParams => ({
  headerTitle: translate('SEARCH_no_results_header_title'),
  title: translate('SEARCH_no_results_title'),
  subtitle: translate('SEARCH_no_results_subtitle'),
  description: translate('SEARCH_no_results_description'),
  fromScreen: 'SearchFlightsScreen',
});
