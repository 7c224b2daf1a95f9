import styled from 'styled-components/native';
import { AbstractItineraryDetails } from '../../../components/AbstractItineraryDetails';
import { theme } from '../../../components/theme';

interface Stop {
  airport: { iataCode: string; city: { name: string } };
}

const Place = styled.View`
  align-items: center;
`;

const Code = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ theme }) => theme.colors.white};
`;

const City = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  max-width: ${({ theme }) => theme.size(95)};
  font-size: ${({ theme }) => theme.sizes.s11};
  color: ${({ theme }) => theme.colors.white};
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
