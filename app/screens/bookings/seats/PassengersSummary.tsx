import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { BookingLeg, PassengerSegment } from '@/api/types/booking';
import { DottedLine } from '@/components/DottedLine';
import { Icon } from '@/components/Icon';
import { passengerTypeTitles } from '@/components/passengerTypes';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { capitalizeFullName } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { PurchaseCard } from '@/screens/confirmation/PurchaseCard';
import { passengerDetailsParams } from '@/screens/confirmation/passengerDetailsParams';
import {
  getPurchaseLegs,
  getPurchasePassengerSegments,
  getPurchasePassengersDataList,
} from '@/store/shopping/purchaseGeneration/selectors';

const Passenger = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  min-height: 44px;
  row-gap: 8px;
  padding: 4px 0;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 10px;
`;

const Names = styled.View`
  flex: 1;
`;

const Name = styled.Text`
  ${text('semiBold', 's16', 'doveGray')}
`;

const Type = styled.Text`
  ${text('italic', 's12', 'doveGray')}
`;

const Document = styled.Text`
  ${text('regular', 's16', 'doveGray')}
`;

const Seats = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  row-gap: 4px;
`;

const Seat = styled(Row)`
  width: 50%;
  column-gap: 4px;
`;

const SeatText = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  flex-shrink: 1;
`;

const SeatCode = styled.Text`
  ${({ theme }) => theme.fonts.bold()}
`;

type Flight = PassengerSegment['segment'];

/** Of a flight that no leg knows, the first leg is taken. */
export const isOnWayOut = ({ segment }: { segment: Flight }, legs: readonly BookingLeg[] | null) =>
  (legs ?? []).findIndex(({ segments }) =>
    segments?.some(
      (flight) =>
        flight.flightNumber === segment.flightNumber &&
        flight.origin === segment.origin &&
        flight.destination === segment.destination &&
        flight.departure === segment.departure,
    ),
  ) <= 0;

/** Everybody with their seat on each flight. */
export function PassengersSummary() {
  const navigation = useNavigation();
  const passengers = useSelector(getPurchasePassengersDataList);
  const flights = useSelector(getPurchasePassengerSegments);
  const legs = useSelector(getPurchaseLegs);

  return (
    <PurchaseCard title={translate('purchase-confirmation.passengers-title')} headerIcon={IconNames.Male}>
      {passengers?.map((passenger, index) => {
        const details = passengerDetailsParams(passenger, flights);
        return (
          <Fragment key={passenger.passengerIndex}>
            {index > 0 && <DottedLine />}
            <Passenger onPress={() => navigation.navigate('PassengerDetails', details)}>
              <Row>
                <Names>
                  <Name>{capitalizeFullName(passenger.name)}</Name>
                  <Type>{passengerTypeTitles[passenger.passengerType] ?? passenger.passengerType}</Type>
                </Names>
                {passenger.document && <Document>{passenger.document.documentNumber}</Document>}
                <Icon name={IconNames.ChevronRight} size={20} />
              </Row>
              <Seats>
                {flights.map((flight, position) => (
                  <Seat key={`${flight.segment.origin} ${flight.segment.departure}`}>
                    <Icon
                      name={isOnWayOut(flight, legs) ? IconNames.Outbound : IconNames.Inbound}
                      size={16}
                    />
                    <SeatText>
                      {`${flight.segment.origin}-${flight.segment.destination} / `}
                      <SeatCode>{details.passengerSegments[position]?.seatCode}</SeatCode>
                    </SeatText>
                  </Seat>
                ))}
              </Seats>
            </Passenger>
          </Fragment>
        );
      })}
    </PurchaseCard>
  );
}
