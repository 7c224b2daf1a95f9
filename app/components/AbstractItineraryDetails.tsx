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

// The line needs the whole width; without it the row stays as wide as its parts.
const ItineraryDetailsRow = styled.View<{ $stretch: boolean }>`
  flex-direction: row;
  align-items: center;
  max-width: 100%;
  ${({ $stretch }) => $stretch && 'align-self: stretch;'}
`;

/** Origin and destination, joined by the line of stops. */
export const AbstractItineraryDetails = ({
  leftComponent,
  rightComponent,
  bottomComponent,
  stops = 0,
  flightStopsMarginTop,
  iconColor,
  showLine = true,
  alignItems = 'center',
}: Props) => (
  <ItineraryDetailsWrapper $alignItems={alignItems}>
    <ItineraryDetailsRow $stretch={showLine}>
      {leftComponent}
      <FlightStops stops={stops} marginTop={flightStopsMarginTop} iconColor={iconColor} showLine={showLine} />
      {rightComponent}
    </ItineraryDetailsRow>
    {bottomComponent}
  </ItineraryDetailsWrapper>
);
