import styled from 'styled-components/native';
import { AbstractItineraryDetails } from '@/components/AbstractItineraryDetails';
import { text, theme } from '@/components/theme';

interface Stop {
  airport: { iataCode: string; city: { name: string } };
}

const Place = styled.View`
  align-items: center;
`;

const Code = styled.Text`
  ${text('semiBold', 's16', 'white')}
`;

const City = styled.Text`
  ${text('regular', 's11', 'white')}
  max-width: ${({ theme }) => theme.size(95)};
`;

const AlternativeOffersHeaderStopDetails = ({ airport }: Stop) => (
  <Place>
    <Code>{airport.iataCode}</Code>
    <City numberOfLines={1}>{airport.city.name}</City>
  </Place>
);

/** The searched route, as the title of the screen. */
export const AlternativeOffersItineraryDetails = ({
  departure,
  arrival,
}: {
  departure: Stop;
  arrival: Stop;
}) => (
  <AbstractItineraryDetails
    leftComponent={<AlternativeOffersHeaderStopDetails {...departure} />}
    rightComponent={<AlternativeOffersHeaderStopDetails {...arrival} />}
    iconColor={theme.colors.white}
    showLine={false}
  />
);
