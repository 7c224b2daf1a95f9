import { memo } from 'react';
import { Pressable, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { box, cell } from '@/components/seatMap/cells';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';

const { colors, fonts } = theme;

const free: ViewStyle = { ...box, borderWidth: 1, borderColor: colors.astral, backgroundColor: colors.white };
const chosen: ViewStyle = { ...free, backgroundColor: colors.astral };
const occupied: ViewStyle = { ...free, borderColor: colors.alto, backgroundColor: colors.alto };
const code: TextStyle = { ...fonts.bold(false), color: colors.white };
const othersCode: TextStyle = { ...code, color: colors.astral };
const cross: TextStyle = { ...fonts.bold(false), fontSize: 20, color: colors.dustyGray };

interface Props {
  /** Such as "12A". */
  seat: string;
  available: boolean;
  isSelected: boolean;
  /** Selected for somebody else than the passenger whose turn it is. */
  aditionalSeat: boolean;
  width: number;
  onPress: (seat: string) => void;
}

function Look({ seat, available, isSelected, aditionalSeat, width }: Omit<Props, 'onPress'>) {
  if (isSelected) {
    // A wide cabin has narrow seats on a small phone.
    const fontSize = Math.min(14, width / 2);
    return (
      <View
        style={[aditionalSeat ? free : chosen, { width }]}
        testID={aditionalSeat ? 'seat-selected-other' : 'seat-selected'}
      >
        <Text
          style={[aditionalSeat ? othersCode : code, { fontSize }]}
          allowFontScaling={false}
          numberOfLines={1}
        >
          {seat}
        </Text>
      </View>
    );
  }
  if (available) return <View style={[free, { width }]} testID="seat-available" />;
  return (
    <View style={[occupied, { width }]} testID="seat-disabled">
      <Text style={cross} allowFontScaling={false} aria-hidden>
        X
      </Text>
    </View>
  );
}

const SeatCell = ({ onPress, ...look }: Props) => (
  <Pressable
    style={cell}
    disabled={!look.available}
    onPress={() => onPress(look.seat)}
    accessibilityRole="button"
    accessibilityLabel={`${look.seat}, ${translate(look.available ? 'checkin.available' : 'checkin.not-available')}`}
    accessibilityState={{ disabled: !look.available, selected: look.isSelected }}
    testID="seat-pressable"
  >
    <Look {...look} />
  </Pressable>
);

/** Drawn again only when something about this seat has changed. */
export const Seat = memo(SeatCell);
