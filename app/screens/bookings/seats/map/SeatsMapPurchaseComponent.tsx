import { useCallback, useDeferredValue, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import styled from 'styled-components/native';
import type { SeatRow } from '@/api/types/seats';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { gap, seatSize } from './Seat';
import { HeaderCell, SeatsMapBody, sideWidth } from './SeatsMapBody';
import { Characteristic } from './slots';

const Title = styled.Text`
  ${text('italic', 's14', 'doveGray')}
  margin: 10px 0;
  text-align: center;
`;

const HeaderRow = styled.View`
  flex-direction: row;
  justify-content: center;
`;

const sides: string[] = [Characteristic.LeftSide, Characteristic.RightSide];

/** As wide as they should be, unless the cabin is wider than the phone. */
function seatWidthFor(columns: readonly string[], windowWidth: number): number {
  const aisles = columns.filter((column) => column === Characteristic.Aisle).length;
  const seats = columns.length - aisles;
  const exitMarks = 2 * 8;
  const rest = aisles * (20 + gap) + seats * gap + exitMarks + 2 * sideWidth;
  return Math.min(seatSize.width, Math.floor((windowWidth - rest) / Math.max(seats, 1)));
}

/** The rows that fill the first screen: the others follow a moment later. */
const firstRows = 14;

export interface PressedSeat {
  seat: string;
  amount: number;
  currency: string;
  passengerIndex: number;
}

interface Props {
  seatsMap: readonly SeatRow[] | null;
  flightInfo?: { aircraft?: string };
  /** The letters above the seats, and the aisles. */
  columns: readonly string[];
  passengersSeats: readonly { seat?: string | null }[];
  selectedPassenger: number;
  onPassengerSeatPress: (pressed: PressedSeat) => void;
}

/** The cabin as one passenger may choose from it. */
export function SeatsMapPurchaseComponent({
  seatsMap,
  flightInfo,
  columns,
  passengersSeats,
  selectedPassenger,
  onPassengerSeatPress,
}: Props) {
  const { width } = useWindowDimensions();
  const rowCount = useDeferredValue(Number.POSITIVE_INFINITY, firstRows);
  const headers = columns.filter((column) => !sides.includes(column));
  const seatWidth = seatWidthFor(headers, width);
  const held = passengersSeats.flatMap(({ seat }) => seat || []);

  const latest = useRef({ selectedPassenger, onPassengerSeatPress });
  latest.current = { selectedPassenger, onPassengerSeatPress };
  // The same for every drawing: a press must not draw three hundred seats.
  const press = useCallback((seat: string, amount: number, currency: string) => {
    const { selectedPassenger: passengerIndex, onPassengerSeatPress: report } = latest.current;
    report({ seat, amount, currency, passengerIndex });
  }, []);

  return (
    <View>
      <Title>{`${translate('seats-purchase.select-seats.airplane')}: ${flightInfo?.aircraft ?? ''}`}</Title>
      <HeaderRow>
        {headers.map((title, position) => (
          <HeaderCell
            // biome-ignore lint/suspicious/noArrayIndexKey: two aisles have the same name
            key={position}
            title={title}
            isAisle={title === Characteristic.Aisle}
            width={seatWidth}
          />
        ))}
      </HeaderRow>
      {seatsMap?.slice(0, rowCount).map((row, position) => (
        <SeatsMapBody
          // biome-ignore lint/suspicious/noArrayIndexKey: rows never move, and doors have no number
          key={position}
          row={row}
          heldSeats={held.filter((seat) => row.seats.some(({ code }) => code === seat)).join(' ')}
          seatWidth={seatWidth}
          onPassengerSeatPress={press}
        />
      ))}
    </View>
  );
}
