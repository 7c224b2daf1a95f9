import { Fragment } from 'react';
import type { FlightSegment } from '@/api/types/offers';
import { DottedLine } from '@/components/DottedLine';
import { Icon } from '@/components/Icon';
import { LegTitle } from '@/components/LegTitle';
import type { FlightType } from '@/config/flightTypes';
import { IconNames } from '@/config/icons';
import { getFlightStops, getLegTitle } from '@/helpers/legs';
import { getFirstAndLast } from '@/helpers/lists';
import type { NamedSegment } from '@/store/shopping/flightSummary/selectors';
import { FlightSummaryItineraryDetails } from './FlightSummaryItineraryDetails';
import { Cities, LegInformationWrapper, PlainWrapper, Stops, TouchableWrapper } from './Legs.styles';

/** What is shown of a flight: the cities where they are known. */
type ShownSegment = Pick<FlightSegment, 'origin' | 'destination' | 'departure' | 'arrival'> &
  Partial<Pick<NamedSegment, 'airportCityName' | 'arrivalCityName'>>;

interface LegRecord<Segment> {
  stops: number;
  segments: readonly Segment[];
}

interface LegsProps<Segment> {
  legs: readonly LegRecord<Segment>[];
  flightType?: FlightType | null;
  /** The place of the first one in its trip, where that is only a part of it. */
  firstIndex?: number;
  /** Without it the legs can't be pressed. */
  onLegPress?: (segments: readonly Segment[], index: number) => void;
}

export function Leg<Segment extends ShownSegment>({
  stops,
  segments,
  index,
  flightType,
  onLegPress,
}: LegRecord<Segment> & Omit<LegsProps<Segment>, 'legs' | 'firstIndex'> & { index: number }) {
  const [first, last] = getFirstAndLast(segments);
  if (!first || !last) return null;

  const cities = [first.airportCityName, last.arrivalCityName];
  const content = (
    <>
      <LegTitle title={getLegTitle(flightType, index)} departure={first.departure} />
      {cities.every(Boolean) && <Cities>{cities.join(' - ')}</Cities>}
      <LegInformationWrapper>
        <FlightSummaryItineraryDetails first={first} last={last} />
        <Stops>{getFlightStops(stops)}</Stops>
        {onLegPress && <Icon name={IconNames.ChevronRight} size={24} />}
      </LegInformationWrapper>
    </>
  );
  return onLegPress ? (
    <TouchableWrapper onPress={() => onLegPress(segments, index)}>{content}</TouchableWrapper>
  ) : (
    <PlainWrapper>{content}</PlainWrapper>
  );
}

/** The flights of a trip, leg by leg. */
export const Legs = <Segment extends ShownSegment>({ legs, firstIndex = 0, ...rest }: LegsProps<Segment>) => (
  <>
    {legs.map((leg, index) => (
      <Fragment key={`${leg.segments[0]?.origin} ${leg.segments[0]?.departure}`}>
        {index > 0 && <DottedLine withVerticalMargin />}
        <Leg {...leg} {...rest} index={firstIndex + index} />
      </Fragment>
    ))}
  </>
);
