import { memo } from 'react';
import { Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { gap, Seat, seatSize } from './Seat';
import { type BuiltRow, Characteristic, getIconBySlot } from './seatRows';

const { colors, fonts } = theme;

export const aisleWidth = 20;
/** Of a door's or an exit's sign. */
export const iconWidth = 24;

export const line: ViewStyle = { flexDirection: 'row', justifyContent: 'center' };
const place: ViewStyle = {
  height: seatSize.height,
  marginRight: gap,
  alignItems: 'center',
  justifyContent: 'center',
};
const aisle: ViewStyle = { ...place, width: aisleWidth };
const sign: ViewStyle = { ...place, width: iconWidth, marginRight: 0 };
const letters: TextStyle = { ...fonts.semiBold(false), fontSize: 12, color: colors.pickledBluewood };

/** A letter above its column, or the number of a row in its aisle. */
export const HeaderCell = ({ title, width }: { title: string; width?: number }) => (
  <View style={width ? [place, { width }] : aisle}>
    <Text style={letters} maxFontSizeMultiplier={1.2}>
      {title}
    </Text>
  </View>
);

interface Props {
  row: BuiltRow;
  /** Seats of this row, each list in one text so that a row can tell whether anything has changed. */
  chosen: string;
  chosenByOthers: string;
  taken: string;
  /** Can be chosen, whatever the map says: the reservation holds it. Unless it was given to a fellow traveller. */
  ownSeat?: string;
  seatWidth: number;
  onPassengerSeatPress: (seat: string) => void;
}

function Row({ row, chosen, chosenByOthers, taken, ownSeat, seatWidth, onPassengerSeatPress }: Props) {
  const { rowNumber, items } = row;
  const [own, others, occupied] = [chosen.split(' '), chosenByOthers.split(' '), taken.split(' ')];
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
              available={(seat === ownSeat || item.available === true) && !occupied.includes(seat)}
              isSelected={aditionalSeat || own.includes(seat)}
              aditionalSeat={aditionalSeat}
              width={seatWidth}
              onPress={onPassengerSeatPress}
            />
          );
        }
        return (
          <View key={key} style={sign}>
            <Icon name={getIconBySlot(item)} color={colors.doveGray} />
          </View>
        );
      })}
    </View>
  );
}

/** One row of the cabin, drawn again only when one of its seats has changed. */
export const SeatsMapBody = memo(Row);
