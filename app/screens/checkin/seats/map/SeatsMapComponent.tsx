import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { SeatsMap } from '@/api/types/checkin';
import { Cabin } from '@/components/seatMap/Cabin';
import { getHeldSeat } from '@/helpers/checkin/reservation';
import { getReservationItinenaryData } from '@/store/postbooking/checkin/reservationItinerary';
import type { RootState } from '@/store/types';
import { SeatsMapBody } from './SeatsMapBody';
import { buildHeader, buildRows } from './seatRows';

export interface PassengerSeatChoice {
  seat: string;
  passengerId: string;
  /** Given in the app: the map may call it occupied, too. */
  heldSeat?: string;
}

interface Props {
  seatsMap: SeatsMap;
  passengersSeats: readonly PassengerSeatChoice[];
  selectedPassenger: string;
  onPassengerSeatPress: (choice: PassengerSeatChoice) => void;
  seatsSelectedByOtherPassengers: readonly (string | null | undefined)[];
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
  const ownSeat = useSelector(getOwnSeat(selectedPassenger));
  const { headers, rows } = useMemo(() => {
    const cabin = seatsMap.seatMapDetail?.rows ?? [];
    return { headers: buildHeader(cabin), rows: buildRows(cabin) };
  }, [seatsMap]);

  const isOwn = ({ passengerId }: PassengerSeatChoice) => passengerId === selectedPassenger;
  const own = passengersSeats.filter(isOwn);
  const chosen = own.map(({ seat }) => seat);
  const chosenByOthers = passengersSeats.filter((choice) => !isOwn(choice)).map(({ seat }) => seat);

  return (
    <Cabin
      title={` ${seatsMap.flightInfo?.aircraftType ?? ''}`}
      headers={headers}
      rows={rows}
      onSeatPress={(seat: string) => onPassengerSeatPress({ seat, passengerId: selectedPassenger })}
    >
      {(row, shared) => (
        <SeatsMapBody
          row={row}
          chosen={inRow(chosen, row.rowNumber)}
          chosenByOthers={inRow(chosenByOthers, row.rowNumber)}
          taken={inRow(seatsSelectedByOtherPassengers, row.rowNumber)}
          held={inRow([ownSeat, ...own.map(({ heldSeat }) => heldSeat)], row.rowNumber)}
          {...shared}
        />
      )}
    </Cabin>
  );
}
