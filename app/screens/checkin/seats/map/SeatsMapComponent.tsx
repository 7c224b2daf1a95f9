import { useCallback, useDeferredValue, useMemo, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { SeatsMap } from '@/api/types/checkin';
import { text } from '@/components/theme';
import { getHeldSeat } from '@/helpers/checkin/reservation';
import { getReservationItinenaryData } from '@/store/postbooking/checkin/reservationItinerary';
import type { RootState } from '@/store/types';
import { gap, seatSize } from './Seat';
import { aisleWidth, HeaderCell, iconWidth, line, SeatsMapBody } from './SeatsMapBody';
import { buildHeader, buildRows, Characteristic } from './seatRows';

const Title = styled.Text`
  ${text('italic', 's14', 'doveGray')}
  margin: 10px 0;
  text-align: center;
`;

export interface PassengerSeatChoice {
  seat: string;
  passengerId: string;
}

interface Props {
  seatsMap: SeatsMap;
  passengersSeats: readonly PassengerSeatChoice[];
  selectedPassenger: string;
  onPassengerSeatPress: (choice: PassengerSeatChoice) => void;
  seatsSelectedByOtherPassengers: readonly (string | null | undefined)[];
}

/** The rows that fill the first screen: the others follow a moment later. */
export const firstRows = 14;

/** As wide as they should be, unless the cabin is wider than the phone. */
export function seatWidthFor(headers: readonly string[], windowWidth: number): number {
  const aisles = headers.filter((title) => title === Characteristic.Aisle).length;
  const seats = headers.length - aisles;
  const rest = aisles * (aisleWidth + gap) + seats * gap + 2 * iconWidth;
  return Math.min(seatSize.width, Math.floor((windowWidth - rest) / Math.max(seats, 1)));
}

/** The seat that the reservation holds: the map may call it occupied. */
const getOwnSeat = (passengerId: string) => (state: RootState) =>
  getHeldSeat(getReservationItinenaryData(state), passengerId);

const inRow = (seats: readonly (string | null | undefined)[], rowNumber = 0) =>
  seats.filter((seat) => seat && Number.parseInt(seat, 10) === rowNumber).join(' ');

/** The cabin of one flight. It keeps no choice of its own: a press only says which seat it was. */
export function SeatsMapComponent({
  seatsMap,
  passengersSeats,
  selectedPassenger,
  onPassengerSeatPress,
  seatsSelectedByOtherPassengers,
}: Props) {
  const { width } = useWindowDimensions();
  const ownSeat = useSelector(getOwnSeat(selectedPassenger));
  const rowCount = useDeferredValue(Number.POSITIVE_INFINITY, firstRows);
  const { headers, rows } = useMemo(() => {
    const cabin = seatsMap.seatMapDetail?.rows ?? [];
    return { headers: buildHeader(cabin), rows: buildRows(cabin) };
  }, [seatsMap]);
  const seatWidth = seatWidthFor(headers, width);

  const isOwn = ({ passengerId }: PassengerSeatChoice) => passengerId === selectedPassenger;
  const chosen = passengersSeats.filter(isOwn).map(({ seat }) => seat);
  const chosenByOthers = passengersSeats.filter((choice) => !isOwn(choice)).map(({ seat }) => seat);

  const latest = useRef({ selectedPassenger, onPassengerSeatPress });
  latest.current = { selectedPassenger, onPassengerSeatPress };
  // The same for every drawing: a press must not draw three hundred seats.
  const press = useCallback((seat: string) => {
    latest.current.onPassengerSeatPress({ seat, passengerId: latest.current.selectedPassenger });
  }, []);

  return (
    <View>
      <Title>{` ${seatsMap.flightInfo?.aircraftType ?? ''}`}</Title>
      <View style={line}>
        {headers.map((title, position) => (
          <HeaderCell
            // biome-ignore lint/suspicious/noArrayIndexKey: two aisles have the same name
            key={position}
            title={title === Characteristic.Aisle ? '' : title}
            width={title === Characteristic.Aisle ? undefined : seatWidth}
          />
        ))}
      </View>
      {rows.slice(0, rowCount).map((row, position) => (
        <SeatsMapBody
          // biome-ignore lint/suspicious/noArrayIndexKey: rows never move, and doors have no number
          key={position}
          row={row}
          chosen={inRow(chosen, row.rowNumber)}
          chosenByOthers={inRow(chosenByOthers, row.rowNumber)}
          taken={inRow(seatsSelectedByOtherPassengers, row.rowNumber)}
          ownSeat={ownSeat && inRow([ownSeat], row.rowNumber)}
          seatWidth={seatWidth}
          onPassengerSeatPress={press}
        />
      ))}
    </View>
  );
}
