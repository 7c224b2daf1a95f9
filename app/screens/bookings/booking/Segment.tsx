import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { BookingSegment } from '@/api/types/booking';
import { AbstractItineraryDetails } from '@/components/AbstractItineraryDetails';
import { Icon } from '@/components/Icon';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { type DateValue, formatShortAndDate, formatTime } from '@/helpers/dates';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 8px;
`;

const Flight = styled.View`
  align-items: center;
`;

const FlightNumber = styled.Text`
  ${text('semiBold', 's14', 'doveGray')}
`;

const Airport = styled.Text`
  ${text('semiBold', 's18', 'blue')}
`;

const Time = styled.Text`
  ${text('semiBold', 's14', 'doveGray')}
`;

const Day = styled.Text`
  ${text('regular', 's12', 'doveGray')}
`;

/** One end of a flight. */
export const FlightSummaryStopDetails = ({ airport, date }: { airport: string; date?: DateValue }) => (
  <Flight>
    <Airport>{airport}</Airport>
    {date && (
      <>
        <Time>{formatTime(date)}</Time>
        <Day>{formatShortAndDate(date)}</Day>
      </>
    )}
  </Flight>
);

export const SegmentItineraryDetails = ({ segment }: { segment: BookingSegment }) => (
  <AbstractItineraryDetails
    leftComponent={<FlightSummaryStopDetails airport={segment.origin} date={segment.departure} />}
    rightComponent={<FlightSummaryStopDetails airport={segment.destination} date={segment.arrival} />}
    iconColor={theme.colors.blue}
    showLine={false}
  />
);

interface Props {
  segment: BookingSegment;
  bottomComponent?: ReactNode;
}

/** One flight of a leg. */
export const Segment = ({ segment, bottomComponent }: Props) => (
  <>
    <Row>
      <SegmentItineraryDetails segment={segment} />
      <Flight>
        <Icon name={IconNames.AirplaneTicket} size={24} />
        <FlightNumber>{`${segment.operatingAirline}${segment.flightNumber}`}</FlightNumber>
      </Flight>
    </Row>
    {bottomComponent}
  </>
);
