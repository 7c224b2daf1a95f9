import type { SeatRow } from '@/api/types/seats';
import { Cabin } from '@/components/seatMap/Cabin';
import { Characteristic } from '@/components/seatMap/characteristic';
import { translate } from '@/i18n/translate';
import { SeatsMapBody } from './SeatsMapBody';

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
  const held = passengersSeats.flatMap(({ seat }) => seat || []);
  return (
    <Cabin
      title={`${translate('seats-purchase.select-seats.airplane')}: ${flightInfo?.aircraft ?? ''}`}
      headers={columns.filter((column) => !sides.includes(column))}
      rows={seatsMap ?? []}
      onSeatPress={(seat: string, amount: number, currency: string) =>
        onPassengerSeatPress({ seat, amount, currency, passengerIndex: selectedPassenger })
      }
    >
      {(row, shared) => (
        <SeatsMapBody
          row={row}
          heldSeats={held.filter((seat) => row.seats.some(({ code }) => code === seat)).join(' ')}
          {...shared}
        />
      )}
    </Cabin>
  );
}
