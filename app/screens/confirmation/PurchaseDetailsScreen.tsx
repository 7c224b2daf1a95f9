import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { BrandConfigurations } from '@/api/types/offers';
import { DottedLine } from '@/components/DottedLine';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import type { FlightType } from '@/config/flightTypes';
import { getLegTitle } from '@/helpers/legs';
import { translate } from '@/i18n/translate';
import { FlightItineraryDetails } from '@/screens/search/itinerary/FlightItineraryDetails';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { getBrandConfigurations } from '@/store/shopping/flightSummary/selectors';
import { getPurchaseFlightType, getPurchaseLegs } from '@/store/shopping/purchaseGeneration/selectors';
import { BookingItineraryCard } from './BookingItineraryCard';
import { PurchaseConfirmationItineraryDetails, type TripEnd } from './PurchaseConfirmationItineraryDetails';
import { PurchasePrice } from './PurchasePrice';
import { firstLegEnds } from './tripEnds';

const Summary = styled.View`
  align-items: flex-start;
  padding: 15px 15px 0;
`;

const Leg = styled.View`
  padding: 15px;
  row-gap: 10px;
`;

interface Props {
  /** The trip by its two ends. */
  ends: { departure: TripEnd; arrival: TripEnd } | null;
  flightType: string;
  /** What the fares include that were bought; those of a booking say it themselves. */
  brandConfigurations?: BrandConfigurations;
}

/** What was bought and what it cost, leg by leg. */
export function PurchaseDetails({ ends, flightType, brandConfigurations }: Props) {
  // The airline may leave out the flights of a leg.
  const legs = useSelector(getPurchaseLegs)
    ?.map((leg, index) => ({ ...leg, index }))
    .filter(({ segments }) => segments?.length);
  const bought = { flightType, brandConfigurations };

  useHeader(translate('screenNames.purchase-details'), { blue: true });

  return (
    <Screen bottom color={theme.colors.alabaster}>
      <ScrollView>
        {ends && (
          <Summary>
            <PurchaseConfirmationItineraryDetails departure={ends.departure} arrival={ends.arrival} />
          </Summary>
        )}
        <PurchasePrice />
        <DottedLine />
        {legs?.map(({ segments, brandId, index }) => (
          <Leg key={`${segments[0]?.origin} ${segments[0]?.departure}`}>
            <FlightItineraryDetails
              segments={segments}
              title={getLegTitle(flightType as FlightType, index)}
            />
            <BookingItineraryCard segments={segments} brandId={brandId} legIndex={index} bought={bought} />
          </Leg>
        ))}
      </ScrollView>
    </Screen>
  );
}

const useTrip = () => ({
  ends: firstLegEnds(useSelector(getPurchaseLegs), useSelector(getAirports)),
  flightType: useSelector(getPurchaseFlightType),
});

/** The details of the flights that were bought. */
export const PurchaseDetailsScreen = () => (
  <PurchaseDetails {...useTrip()} brandConfigurations={useSelector(getBrandConfigurations)} />
);

/** The details of extras: the flights are those of a booking. */
export const ExtrasDetailsScreen = () => <PurchaseDetails {...useTrip()} />;
