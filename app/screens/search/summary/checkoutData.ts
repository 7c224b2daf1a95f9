import type { Airport } from '@/api/types/catalogs';
import type { FlightLeg } from '@/api/types/offers';
import type { PaymentOptionsRequest, PaymentSegment } from '@/api/types/payment';
import type { FlightSummaryResponse } from '@/api/types/summary';
import { channelId } from '@/config/buildConfig';
import { paymentProducts } from '@/config/payment';
import { getCityCodeByIataCodeAiport } from '@/helpers/airports';
import type { CheckoutAnalyticsFlow } from '@/helpers/analytics/records';
import { getFirstAndLast } from '@/helpers/lists';

/** What the ways to pay are asked for, by cities. The times are those of the first flight of each leg. */
export const getSegments = (legs: readonly FlightLeg[], airports: readonly Airport[]): PaymentSegment[] =>
  legs.flatMap(({ segments }) => {
    const [first, last] = getFirstAndLast(segments);
    if (!first || !last) return [];
    const cityOf = (airport: string) => getCityCodeByIataCodeAiport(airports, airport) || airport;
    return {
      origin: cityOf(first.origin),
      destination: cityOf(last.destination),
      operatingAirline: first.operatingAirline,
      flightNumber: first.flightNumber,
      departureDate: first.departure,
      arrivalDate: first.arrival,
    };
  });

export function getPaymentOptionsRequest(
  summary: FlightSummaryResponse,
  segments: PaymentSegment[],
  milesExchange: boolean,
): PaymentOptionsRequest & { product: string } {
  const { summaryMetadata, passengers, total = 0, totalCurrency = 0 } = summary;
  return {
    segments,
    channel: { code: channelId.MOBILE_QY },
    paymentData: { currency: summaryMetadata.currency, amount: milesExchange ? totalCurrency : total },
    flightType: summaryMetadata.flightType,
    product: milesExchange ? paymentProducts.MILES : paymentProducts.TICKET,
    adtCount: passengers.adtCount,
    chdCount: passengers.chdCount,
    infCount: passengers.infCount,
  };
}

/** What the events of the checkout tell from here on. */
export function getCheckoutAnalytics(
  flow: CheckoutAnalyticsFlow | null,
  summary: FlightSummaryResponse,
  milesExchange: boolean,
): CheckoutAnalyticsFlow {
  const { passengers, summaryMetadata, productBreakdown, productBreakdownMiles } = summary;
  const { adtCount, chdCount, infCount } = passengers;
  const taxes = (productBreakdown ?? productBreakdownMiles)?.airBreakdown?.taxes?.price;
  return {
    ...flow,
    searchFlight: {
      ...flow?.searchFlight,
      category: summaryMetadata.market,
      passengerType: `${adtCount}ADT-${chdCount}CHD-${infCount}INF`,
      totalPassengers: adtCount + chdCount + infCount,
      price: milesExchange ? summary.totalCurrency : summary.total,
      tax: Array.isArray(taxes) ? taxes[0]?.amount : taxes,
      miles: milesExchange ? summary.totalMiles : null,
      flightInformation: summary.flightInformation,
    },
  };
}
