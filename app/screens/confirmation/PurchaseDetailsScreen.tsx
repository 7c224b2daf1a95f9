import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { DottedLine } from '@/components/DottedLine';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import type { FlightType } from '@/config/flightTypes';
import { getLegTitle } from '@/helpers/legs';
import { translate } from '@/i18n/translate';
import { FlightItineraryDetails } from '@/screens/search/itinerary/FlightItineraryDetails';
import { getAirports } from '@/store/shopping/catalogs/airports';
import * as flightSummary from '@/store/shopping/flightSummary/selectors';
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
}

/** What was bought and what it cost, leg by leg. */
export function PurchaseDetails({ ends, flightType }: Props) {
  const legs = useSelector(getPurchaseLegs);
  const bought = { flightType, brandConfigurations: useSelector(flightSummary.getBrandConfigurations) };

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
        {legs?.map(({ segments, brandId }, index) => (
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

/** The details of the trip that was bought. */
export const PurchaseDetailsScreen = () => (
  <PurchaseDetails
    ends={firstLegEnds(useSelector(getPurchaseLegs), useSelector(getAirports))}
    flightType={useSelector(getPurchaseFlightType)}
  />
);
