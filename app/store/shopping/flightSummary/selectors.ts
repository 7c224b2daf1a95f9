import { createSelector } from '@reduxjs/toolkit';
import type { FlightLeg, FlightSegment } from '@/api/types/offers';
import { currencyTitles, isMiles } from '@/config/currencies';
import { flightTypes } from '@/config/flightTypes';
import type { RootState } from '@/store/types';
import { mapBrandConfigurations } from '../brandConfigurations';
import { getAirlines } from '../catalogs/airlines';
import { getAirports } from '../catalogs/airports';

/** A flight with the names of its places and its airline; empty ones where a catalog lacks them. */
export interface NamedSegment extends FlightSegment {
  departureAirport: string;
  arrivalAirport: string;
  /** Of the origin. */
  airportCityName: string;
  arrivalCityName: string;
  airlineName: string;
}

export interface NamedLeg extends FlightLeg {
  segments: NamedSegment[];
}

/** The word that stands beside an amount. */
export const getCurrencyLabelByCode = (code?: string | null): string =>
  isMiles(code) ? currencyTitles.MILES : currencyTitles.ARS;

export const isFetchingFlightSummary = (state: RootState) => state.flightSummary.isFetching;
export const getFlightSummaryData = (state: RootState) => state.flightSummary.data;
export const getFlightSummaryError = (state: RootState) => state.flightSummary.error;
export const getFlightSummaryErrorMessage = createSelector(getFlightSummaryError, (error) => {
  if (!error) return null;
  return typeof error === 'object' && 'errorMessage' in error ? error.errorMessage : undefined;
});

export const getSelectedOffers = (state: RootState) =>
  getFlightSummaryData(state)?.flightInformation?.offersSelected;
export const getPassengers = (state: RootState) => getFlightSummaryData(state)?.passengers;
export const getFlightSummaryTotal = (state: RootState) => getFlightSummaryData(state)?.total;
export const getFlightSummaryTotalMiles = (state: RootState) => getFlightSummaryData(state)?.totalMiles;
export const getFlightSummaryMinimum = (state: RootState) =>
  getFlightSummaryData(state)?.minimumFirstCardPayment;

/** The price in its parts, in money or in miles. */
export const getProductBreakdown = createSelector(
  getFlightSummaryData,
  (summary) => summary?.productBreakdown ?? summary?.productBreakdownMiles ?? null,
);
export const getFlightSummaryChangeFeeTotal = (state: RootState) =>
  getProductBreakdown(state)?.changeFeeTotal;

const getMetadata = (state: RootState) => getFlightSummaryData(state)?.summaryMetadata;
export const getSummaryMetadataRoutes = (state: RootState) => getMetadata(state)?.routes ?? null;
export const getSummaryMetadataShoppingId = (state: RootState) => getMetadata(state)?.shoppingId ?? null;
export const getSummaryMetadataFlightType = (state: RootState) => getMetadata(state)?.flightType ?? null;
export const getSummaryMetadataSummaryType = (state: RootState) => getMetadata(state)?.summaryType ?? null;
export const getSummaryMetadataLastArrivalDate = (state: RootState) =>
  getMetadata(state)?.arrivalDate ?? null;
export const getSummaryMetadataMarket = (state: RootState) => getMetadata(state)?.market ?? null;
export const getSummaryMetadataCurrency = createSelector(getMetadata, (metadata) =>
  metadata ? getCurrencyLabelByCode(metadata.currency) : null,
);

/** Whether the trip that is being bought costs miles. What is searched for may have changed since it was priced. */
export const isFareInMiles = (state: RootState) => isMiles(getSummaryMetadataCurrency(state));

/** The query that the checkout rules are asked with: "?route=AEP-BRC&route=BRC-AEP". */
export const mapFlightRoutes = createSelector(getSummaryMetadataRoutes, (routes) =>
  routes
    ? routes
        .map((route) => `&route=${route}`)
        .join('')
        .replace('&', '?')
    : null,
);

export const getLegs = createSelector(
  (state: RootState) => getFlightSummaryData(state)?.flightInformation?.legs,
  getAirlines,
  getAirports,
  (legs, airlines, airports): NamedLeg[] => {
    const airportOf = (place: string) => airports.find(({ iataCode }) => iataCode === place);
    return (legs ?? []).map((leg) => ({
      ...leg,
      segments: (leg.segments ?? []).map((segment) => {
        const origin = airportOf(segment.origin);
        const destination = airportOf(segment.destination);
        return {
          ...segment,
          departureAirport: origin?.name ?? '',
          arrivalAirport: destination?.name ?? '',
          airportCityName: origin?.city?.name ?? '',
          arrivalCityName: destination?.city?.name ?? '',
          airlineName: airlines.find(({ code }) => code === segment.airline)?.name ?? '',
        };
      }),
    }));
  },
);

const none: Record<string, never> = {};
const getFareRule = (state: RootState) => getFlightSummaryData(state)?.fareRules?.[0];
export const getBrandConfigurations = (state: RootState) => getFareRule(state)?.brandConfigurations ?? none;
export const getFareRulesDescription = (state: RootState) => getFareRule(state)?.comments ?? none;
export const mapFareRules = createSelector(getBrandConfigurations, mapBrandConfigurations);

/** What the chosen fares say about baggage; an empty record before there is a summary. */
export const getBaggageInfo = createSelector(
  getSelectedOffers,
  getBrandConfigurations,
  getSummaryMetadataFlightType,
  getSummaryMetadataMarket,
  (offers, configurations, flightType, market) => {
    if (!offers || !flightType || !market) return {};
    const brands = offers.map(({ brandId }) => brandId);
    const checked = brands.map((brand) => configurations[brand]?.checkedBaggageEnabled ?? false);
    // One offer may stand for the way out and the way back.
    const bothWays = flightType === flightTypes.ROUND_TRIP && checked.length === 1;
    return {
      flightType,
      legs: bothWays ? [...checked, ...checked] : checked,
      carryOnBaggageEnabled: brands.map((brand) => configurations[brand]?.carryOnBaggageEnabled ?? false),
      allCheckedBaggageEnabled: checked.every(Boolean),
      brands,
      market,
    };
  },
);
