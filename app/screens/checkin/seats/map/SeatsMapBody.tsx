import { memo } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { HeaderCell, line, sign } from '@/components/seatMap/cells';
import { Characteristic } from '@/components/seatMap/characteristic';
import { theme } from '@/components/theme';
import { Seat } from './Seat';
import { type BuiltRow, getIconBySlot } from './seatRows';

interface Props {
  row: BuiltRow;
  /** Seats of this row, each list in one text so that a row can tell whether anything has changed. */
  chosen: string;
  chosenByOthers: string;
  taken: string;
  /** Can be chosen, whatever the map says: they are this passenger's, unless given to a fellow traveller. */
  held: string;
  seatWidth: number;
  onPassengerSeatPress: (seat: string) => void;
}

function Row({ row, chosen, chosenByOthers, taken, held, seatWidth, onPassengerSeatPress }: Props) {
  const { rowNumber, items } = row;
  const lists = [chosen, chosenByOthers, taken, held].map((seats) => seats.split(' '));
  const [own = [], others = [], occupied = [], kept = []] = lists;
  return (
    <View style={line} testID="seat-row">
      {items.map((item, position) => {
        // Places never move within a row.
        const key = `${position}`;
        if (item === Characteristic.Aisle) return <HeaderCell key={key} title={`${rowNumber || ''}`} />;
        if ('code' in item) {
          const seat = `${rowNumber ?? 0}${item.code}`;
          const aditionalSeat = others.includes(seat);
          return (
            <Seat
              key={key}
              seat={seat}
              available={(kept.includes(seat) || item.available === true) && !occupied.includes(seat)}
              isSelected={aditionalSeat || own.includes(seat)}
              aditionalSeat={aditionalSeat}
              width={seatWidth}
              onPress={onPassengerSeatPress}
            />
          );
        }
        return (
          <View key={key} style={sign}>
            <Icon name={getIconBySlot(item)} color={theme.colors.doveGray} />
          </View>
        );
      })}
    </View>
  );
}

/** One row of the cabin, drawn again only when one of its seats has changed. */
export const SeatsMapBody = memo(Row);
