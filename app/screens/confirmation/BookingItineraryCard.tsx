import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { BookingSegment } from '@/api/types/booking';
import type { BrandConfigurations } from '@/api/types/offers';
import { Box } from '@/components/Box';
import { DottedLine } from '@/components/DottedLine';
import { FareConditions } from '@/components/FareConditions';
import { Icon } from '@/components/Icon';
import { ItineraryCardStopDetails } from '@/components/ItineraryCardStopDetails';
import { Link } from '@/components/Link';
import { SkyPriority } from '@/components/SkyPriority';
import type { FlightType } from '@/config/flightTypes';
import { IconNames } from '@/config/icons';
import type { AirportPlace } from '@/helpers/airports';
import { formatCompleteTextDate } from '@/helpers/dates';
import { getItineraryDetailsFromSegments, getLegTitle } from '@/helpers/legs';
import { translate } from '@/i18n/translate';
import * as bookings from '@/store/postbooking/booking/selectors';
import { getBookingFlightType } from '@/store/postbooking/booking/selectors';
import {
  getFareConditionsObjectByBrandId,
  mapBrandConfigurations,
} from '@/store/shopping/brandConfigurations';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { getBrands } from '@/store/shopping/catalogs/brands';
import { getCabins } from '@/store/shopping/catalogs/cabins';
import {
  Cities,
  Conditions,
  ConditionsLabel,
  DetailLink,
  End,
  Ends,
  SmallText,
} from './BookingItineraryCard.styles';

const codeOf = ({ city, iataCode }: AirportPlace) => city?.iataCode || iataCode;

interface Props {
  segments: readonly BookingSegment[];
  /** The position of the leg, from 0. */
  legIndex: number;
  /** Of the leg's fare. */
  brandId: string;
  /** What was bought just now. The booking in the store may be another one, or none. */
  bought?: { flightType: string; brandConfigurations?: BrandConfigurations };
}

/** One leg of the booking: its fare with what it includes, and the way to its flights. */
export function BookingItineraryCard({ segments, legIndex, brandId, bought }: Props) {
  const navigation = useNavigation();
  const airports = useSelector(getAirports);
  const cabins = useSelector(getCabins);
  const brand = useSelector(getBrands).find(({ code }) => code === brandId);
  const ofBooking = useSelector(bookings.getBrandConfigurations);
  const ofPurchase = bought?.brandConfigurations;
  // A change of one leg says nothing of the other, whose fare is still that of the booking.
  const configurations = useMemo(() => ({ ...ofBooking, ...ofPurchase }), [ofBooking, ofPurchase]);
  const fareConditions = useMemo(
    () => getFareConditionsObjectByBrandId(mapBrandConfigurations(configurations), brandId),
    [configurations, brandId],
  );
  const flightTypeOfBooking = useSelector(getBookingFlightType);
  const flightType = (bought?.flightType || flightTypeOfBooking) as FlightType;
  if (segments.length === 0) return null;

  const { departure, arrival } = getItineraryDetailsFromSegments(segments, airports);
  const cabinName = cabins.find(({ code }) => code === brand?.cabin?.code)?.name ?? '';
  const openItinerary = () =>
    navigation.navigate('BookingFlightItinerary', {
      brandId,
      segments,
      title: getLegTitle(flightType, legIndex),
      headerTitle: translate('flight-summary.your-itinerary-details'),
    });

  return (
    <Box title={translate('flight-summary.itinerary-card.title')}>
      <Cities>{`${codeOf(departure.airport)} - ${codeOf(arrival.airport)}`}</Cities>
      <DottedLine />
      <SmallText>{formatCompleteTextDate(departure.date)}</SmallText>
      <DottedLine />
      {brand && (
        <>
          <SmallText>{translate('flight-summary.booking-flight-class')(brand.name, cabinName)}</SmallText>
          <DottedLine />
        </>
      )}
      {fareConditions.length > 0 && (
        <Conditions
          onPress={() => navigation.navigate('BookingFareConditions', { brandId, fareConditions })}
          testID="fare-conditions"
        >
          <ConditionsLabel>
            <SmallText>{translate('flight-summary.booking-conditions')}</SmallText>
            <Icon name={IconNames.Question} size={11} />
          </ConditionsLabel>
          <FareConditions fareConditions={fareConditions} areDetailsVisible={false} />
        </Conditions>
      )}
      {configurations[brandId]?.skyPriority && (
        <>
          <DottedLine />
          <SkyPriority />
          <DottedLine />
        </>
      )}
      <Ends>
        <End>
          <ItineraryCardStopDetails {...departure} />
        </End>
        <End>
          <ItineraryCardStopDetails {...arrival} />
        </End>
      </Ends>
      <DetailLink>
        <Link onPress={openItinerary}>{translate('flight-summary.itinerary-card.detail-link')}</Link>
      </DetailLink>
    </Box>
  );
}
