import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { FlightStops } from './FlightStops';

interface Props {
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  bottomComponent?: ReactNode;
  stops?: number;
  flightStopsMarginTop?: string;
  iconColor?: string;
  showLine?: boolean;
  alignItems?: 'center' | 'flex-start' | 'flex-end' | 'stretch';
}

const ItineraryDetailsWrapper = styled.View<{ $alignItems: string }>`
  align-items: ${({ $alignItems }) => $alignItems};
`;

const ItineraryDetailsRow = styled.View`
  flex-direction: row;
  align-items: center;
`;

/** Origin and destination, joined by the line of stops. */
export const AbstractItineraryDetails = ({
  leftComponent,
  rightComponent,
  bottomComponent,
  stops = 0,
  flightStopsMarginTop,
  iconColor,
  showLine,
  alignItems = 'center',
}: Props) => (
  <ItineraryDetailsWrapper $alignItems={alignItems}>
    <ItineraryDetailsRow>
      {leftComponent}
      <FlightStops stops={stops} marginTop={flightStopsMarginTop} iconColor={iconColor} showLine={showLine} />
      {rightComponent}
    </ItineraryDetailsRow>
    {bottomComponent}
  </ItineraryDetailsWrapper>
);
