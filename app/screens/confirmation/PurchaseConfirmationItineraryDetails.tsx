import styled from 'styled-components/native';
import { AbstractItineraryDetails } from '@/components/AbstractItineraryDetails';
import { text, theme } from '@/components/theme';
import type { AirportPlace } from '@/helpers/airports';
import { type DateValue, formatDateShort } from '@/helpers/dates';

const Wrapper = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
`;

const Stop = styled.View`
  flex-shrink: 1;
  justify-content: center;
`;

const Title = styled.Text`
  ${text('semiBold', 's18', 'astral')}
`;

const Subtitle = styled.Text`
  ${text('regular', 's11', 'gray')}
`;

/** One end of a trip: when, and where. */
export interface TripEnd {
  date?: DateValue;
  airport: AirportPlace;
}

export const PurchaseConfirmationStopDetails = ({ date, airport }: TripEnd) => (
  <Stop>
    <Title>{airport.iataCode}</Title>
    <Subtitle>{airport.city?.name}</Subtitle>
    <Subtitle>{formatDateShort(date)}</Subtitle>
  </Stop>
);

/** A trip by its two ends. */
export const PurchaseConfirmationItineraryDetails = ({
  departure,
  arrival,
}: {
  departure: TripEnd;
  arrival: TripEnd;
}) => (
  <Wrapper>
    <AbstractItineraryDetails
      leftComponent={<PurchaseConfirmationStopDetails {...departure} />}
      rightComponent={<PurchaseConfirmationStopDetails {...arrival} />}
      iconColor={theme.colors.astral}
      showLine={false}
    />
  </Wrapper>
);
