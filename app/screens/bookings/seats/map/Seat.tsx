import { memo } from 'react';
import { Pressable, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { box, cell } from '@/components/seatMap/cells';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { formattedAmount } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import { seatColor } from './seatColors';

const { colors } = theme;

const held: ViewStyle = {
  ...box,
  borderWidth: 2,
  borderColor: colors.azureBlue,
  backgroundColor: colors.white,
};
const unavailable: ViewStyle = { ...box, backgroundColor: colors.platinumGray };

const SeatSelected = ({ width }: { width: number }) => (
  <View style={[held, { width }]} testID="seat-selected-other">
    <Icon name={IconNames.Account} size={16} color={colors.azureBlue} testID="icon-account" />
  </View>
);

const SeatDisabled = ({ width }: { width: number }) => (
  <View style={[unavailable, { width }]} testID="seat-disabled">
    <Icon name={IconNames.Close} size={20} color={colors.tundora} testID="icon-close" />
  </View>
);

interface Props {
  seatLetter: string;
  available: boolean;
  /** Somebody of the booking has it. */
  isSelected: boolean;
  total?: number;
  currency?: string;
  rangeIndex?: number;
  width: number;
  onPress: (seat: string, amount: number, currency: string) => void;
}

function SeatCell({
  seatLetter,
  available,
  isSelected,
  total = 0,
  currency = '',
  rangeIndex,
  width,
  onPress,
}: Props) {
  if (!available) {
    return (
      <View style={cell}>{isSelected ? <SeatSelected width={width} /> : <SeatDisabled width={width} />}</View>
    );
  }
  const price = total ? formattedAmount(total, currency) : translate('checkin.free-seat');
  return (
    <Pressable
      style={cell}
      onPress={() => onPress(seatLetter, total, currency)}
      accessibilityRole="button"
      accessibilityLabel={`${seatLetter}, ${price}`}
      accessibilityState={{ selected: isSelected }}
      testID="seat-pressable"
    >
      {isSelected ? (
        <SeatSelected width={width} />
      ) : (
        <View
          style={[box, { width, backgroundColor: seatColor(total, rangeIndex) }]}
          testID="seat-available"
        />
      )}
    </Pressable>
  );
}

/** Drawn again only when something about this seat has changed. */
export const Seat = memo(SeatCell);
