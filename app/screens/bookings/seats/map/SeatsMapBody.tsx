import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { SeatRow } from '@/api/types/seats';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { gap, seatSize } from '@/screens/checkin/seats/map/Seat';
import { HeaderCell, iconWidth } from '@/screens/checkin/seats/map/SeatsMapBody';
import { Seat } from './Seat';
import { isSameRow, marksOf, placeOf } from './slots';

const { colors } = theme;

const line: ViewStyle = { flexDirection: 'row', alignSelf: 'center', justifyContent: 'center' };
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
const iconCell: ViewStyle = { height: seatSize.height, justifyContent: 'center' };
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
      style={[line, isOverWing && wing, isWingBegin && wingBegin, isWingEnd && wingEnd, isExit && exit]}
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
          <View key={key} style={[iconCell, { width: place.icon ? iconWidth : sideWidth }]}>
            {place.icon && <Icon name={place.icon} color={colors.doveGray} />}
          </View>
        );
      })}
    </View>
  );
}

/** What a place without a glyph takes: at both sides of a row it only marks the wing. */
export const sideWidth = 6;

/** One row of the cabin, drawn again only when one of its seats has changed. */
export const SeatsMapBody = memo(
  Row,
  (before, now) =>
    before.heldSeats === now.heldSeats &&
    before.seatWidth === now.seatWidth &&
    before.onPassengerSeatPress === now.onPassengerSeatPress &&
    isSameRow(before.row, now.row),
);
