import styled from 'styled-components/native';
import type { FlightSegment } from '@/api/types/offers';
import { AbstractItineraryDetails } from '@/components/AbstractItineraryDetails';
import { LegTitle } from '@/components/LegTitle';
import { text, theme } from '@/components/theme';
import { getFlightStops } from '@/helpers/legs';
import { getFirstAndLast } from '@/helpers/lists';

const Wrapper = styled.View`
  flex-direction: row;
  align-items: baseline;
  column-gap: 8px;
`;

const Code = styled.Text`
  ${text('semiBold', 's16', 'doveGray')}
`;

const Stops = styled.Text`
  ${text('italic', 's14', 'doveGray')}
`;

interface StopProps {
  airport: string;
  /** Of the whole leg; given for one of its ends. */
  stops?: number;
}

export const StopDetails = ({ airport, stops }: StopProps) => (
  <Wrapper>
    <Code>{airport}</Code>
    {stops !== undefined && <Stops>{getFlightStops(stops)}</Stops>}
  </Wrapper>
);

interface Props {
  title: string;
  segments: readonly Pick<FlightSegment, 'origin' | 'destination' | 'departure'>[];
}

/** A leg in two lines: its day, its ends and its stops. */
export function FlightItineraryDetails({ title, segments }: Props) {
  const [first, last] = getFirstAndLast(segments);
  if (!first || !last) return null;
  return (
    <>
      <LegTitle title={title} departure={first.departure} />
      <AbstractItineraryDetails
        leftComponent={<StopDetails airport={first.origin} />}
        rightComponent={<StopDetails airport={last.destination} stops={segments.length - 1} />}
        alignItems="flex-start"
        iconColor={theme.colors.blue}
        showLine={false}
      />
    </>
  );
}
