import { useCallback, useDeferredValue, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import styled from 'styled-components/native';
import type { SeatRow } from '@/api/types/seats';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { HeaderCell } from '@/screens/checkin/seats/map/SeatsMapBody';
import { firstRows, seatWidthFor } from '@/screens/checkin/seats/map/SeatsMapComponent';
import { SeatsMapBody } from './SeatsMapBody';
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
            title={title === Characteristic.Aisle ? '' : title}
            width={title === Characteristic.Aisle ? undefined : seatWidth}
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
