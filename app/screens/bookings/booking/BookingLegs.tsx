import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '@/components/Box';
import { DottedLine } from '@/components/DottedLine';
import type { FlightType } from '@/config/flightTypes';
import { formatItineraryLegDate } from '@/helpers/dates';
import { getLegTitle } from '@/helpers/legs';
import { translate } from '@/i18n/translate';
import { getBookingFlightType, getBookingLegs } from '@/store/postbooking/booking/selectors';
import { FlightStatusLabel } from './FlightStatusLabel';
import { Segment } from './Segment';

/** The flights of the booking, a box for each leg. */
export function BookingLegs() {
  const navigation = useNavigation();
  const flightType = useSelector(getBookingFlightType) as FlightType;
  const legs = useSelector(getBookingLegs);

  return legs.map(({ segments, brandId }, legIndex) => (
    <Box
      // biome-ignore lint/suspicious/noArrayIndexKey: a leg is its place in the trip
      key={legIndex}
      title={`${getLegTitle(flightType, legIndex).toUpperCase()} - ${formatItineraryLegDate(segments?.[0]?.departure)}`}
      link={translate('my-bookings.booking.see-details')}
      onLinkPress={() =>
        navigation.navigate('BookingFlightDetails', { segments: segments ?? [], legIndex, brandId })
      }
    >
      {segments?.map((segment, index) => (
        <Fragment key={`${segment.flightNumber} ${segment.departure}`}>
          {index > 0 && <DottedLine withVerticalMargin />}
          <Segment segment={segment} bottomComponent={<FlightStatusLabel segment={segment} />} />
        </Fragment>
      ))}
    </Box>
  ));
}
