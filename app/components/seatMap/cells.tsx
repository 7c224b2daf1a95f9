import { Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { theme } from '@/components/theme';

const { colors, fonts } = theme;

/** Room between two cells of a line. */
export const gap = 4;
export const aisleWidth = 20;
/** Of a door's or an exit's sign. */
export const iconWidth = 24;

// A large cabin has three hundred seats: their looks are made once.
export const line: ViewStyle = { flexDirection: 'row', justifyContent: 'center' };
const place: ViewStyle = { height: 40, alignItems: 'center', justifyContent: 'center' };
export const sign: ViewStyle = { ...place, width: iconWidth };
/** What is pressed, and the seat that is seen in it. */
export const cell: ViewStyle = { marginRight: gap, marginBottom: gap };
export const box: ViewStyle = { ...place, borderRadius: 4 };

const header: ViewStyle = { ...place, marginRight: gap };
const letters: TextStyle = { ...fonts.semiBold(false), fontSize: 12, color: colors.pickledBluewood };

/** A letter above its column, or the number of a row in its aisle. */
export const HeaderCell = ({ title, width = aisleWidth }: { title: string; width?: number }) => (
  <View style={[header, { width }]}>
    <Text style={letters} maxFontSizeMultiplier={1.2}>
      {title}
    </Text>
  </View>
);
