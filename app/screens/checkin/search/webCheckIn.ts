import { getRedirectURLMobile, openUrl } from '@/components/openUrl';
import { buildConfig } from '@/config/buildConfig';
import type { Features } from '@/config/featureFlags';
import { noop } from '@/helpers/noop';
import { withQuery } from '@/helpers/withQuery';
import { ServiceErrorMessage } from '@/i18n/checkInErrorKeys';
import type { CheckinFailed } from '@/store/postbooking/checkin/checkinFailure';

const refusals: readonly string[] = [
  ServiceErrorMessage.PASSENGER_AMOUNT_EXCEDED,
  ServiceErrorMessage.SUBLOS_RESERVATION,
  ServiceErrorMessage.MARKET_NO_CABOTAGE,
  ServiceErrorMessage.SEGMENT_WITH_CONNECTIONS,
  ServiceErrorMessage.SEGMENTS_MULTIDESTITY,
  ServiceErrorMessage.RESERVATION_INTERLINE,
  ServiceErrorMessage.RESERVATION_SUBLOS_CASE_9,
  ServiceErrorMessage.RESERVATION_SUBLOS_CASE_11,
  ServiceErrorMessage.SEGMENT_WITH_HIDDEN_STOP,
];

/** Only the first key of a list decides: a text never does. */
export const goesOnInWeb = ({ description }: CheckinFailed): boolean =>
  Array.isArray(description) && refusals.includes(description[0] as string);

/** A market can be switched off in the app. */
export const isMarketOff = (market: string | undefined, features: Features): boolean =>
  (market === 'CABOTAGE' && !features.checkin_cabotage) ||
  (market === 'REGIONAL' && !features.checkin_regional) ||
  (market === 'INTERNATIONAL' && !features.checkin_internacional);

/** The airline's page checks in what the app may not. */
export function openWebCheckIn(recordLocator: string, lastName: string) {
  const address = withQuery(buildConfig.WEB_CHECKIN_URL, {
    deepLink: true,
    locale: 'es-ES',
    recordLocator,
    lastName,
  });
  openUrl(getRedirectURLMobile(address)).catch(noop);
}
