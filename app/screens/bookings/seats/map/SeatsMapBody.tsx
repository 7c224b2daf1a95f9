import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { SeatRow } from '@/api/types/seats';
import { Icon } from '@/components/Icon';
import { gap, HeaderCell, line, sign } from '@/components/seatMap/cells';
import { theme } from '@/components/theme';
import { Seat } from './Seat';
import { isSameRow, marksOf, placeOf } from './slots';

const { colors } = theme;

const seatLine: ViewStyle = { ...line, alignSelf: 'center' };
const wing: ViewStyle = {
  backgroundColor: colors.lightGray,
  borderLeftWidth: 4,
  borderRightWidth: 4,
  borderColor: colors.cloudGray,
};
const exit: ViewStyle = { borderLeftWidth: 8, borderRightWidth: 8, borderColor: colors.greenLeaf };
const wingBegin: ViewStyle = { borderTopLeftRadius: 4, borderTopRightRadius: 4 };
const wingEnd: ViewStyle = { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 };

const blank: ViewStyle = { width: 30, marginRight: gap };
/** A place without a glyph: at both sides of a row it only marks the wing. */
const side: ViewStyle = { ...sign, width: 6 };

interface Props {
  row: SeatRow;
  /** The seats of this row that the booking's passengers have. */
  heldSeats: string;
  seatWidth: number;
  onPassengerSeatPress: (seat: string, amount: number, currency: string) => void;
}

function Row({ row, heldSeats, seatWidth, onPassengerSeatPress }: Props) {
  const { isOverWing, isWingBegin, isWingEnd, isExit } = marksOf(row);
  const held = heldSeats.split(' ');
  return (
    <View
      style={[seatLine, isOverWing && wing, isWingBegin && wingBegin, isWingEnd && wingEnd, isExit && exit]}
      testID="seat-row"
    >
      {row.seats.map((slot, position) => {
        const place = placeOf(slot, position, row.seats.length);
        // Places never move within a row.
        const key = `${position}`;
        if (place.kind === 'seat') {
          return (
            <Seat
              key={key}
              seatLetter={place.code}
              available={slot.available === true}
              isSelected={place.code !== '' && held.includes(place.code)}
              total={slot.prices?.total}
              currency={slot.prices?.currency}
              rangeIndex={slot.prices?.rangeIndex}
              width={seatWidth}
              onPress={onPassengerSeatPress}
            />
          );
        }
        if (place.kind === 'aisle') return <HeaderCell key={key} title={`${row.number || ''}`} />;
        if (place.kind === 'blank') return <View key={key} style={blank} />;
        if (place.kind === 'nothing') return null;
        return (
          <View key={key} style={place.icon ? sign : side}>
            {place.icon && <Icon name={place.icon} color={colors.doveGray} />}
          </View>
        );
      })}
    </View>
  );
}

/** One row of the cabin, drawn again only when one of its seats has changed. */
export const SeatsMapBody = memo(
  Row,
  (before, now) =>
    before.heldSeats === now.heldSeats &&
    before.seatWidth === now.seatWidth &&
    before.onPassengerSeatPress === now.onPassengerSeatPress &&
    isSameRow(before.row, now.row),
);
