import { Fragment, type ReactNode, useCallback, useDeferredValue, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import styled from 'styled-components/native';
import { text } from '@/components/theme';
import { aisleWidth, gap, HeaderCell, iconWidth, line } from './cells';
import { Characteristic } from './characteristic';

const Title = styled.Text`
  ${text('italic', 's14', 'doveGray')}
  margin: 10px 0;
  text-align: center;
`;

/** The rows that fill the first screen: the others follow a moment later. */
const firstRows = 14;
const widestSeat = 35;

const isAisle = (title: string) => title === Characteristic.Aisle;

/** As wide as they should be, unless the cabin is wider than the phone. */
function seatWidthFor(headers: readonly string[], windowWidth: number): number {
  const aisles = headers.filter(isAisle).length;
  const seats = headers.length - aisles;
  const rest = aisles * (aisleWidth + gap) + seats * gap + 2 * iconWidth;
  return Math.min(widestSeat, Math.floor((windowWidth - rest) / Math.max(seats, 1)));
}

const SeatsMapHeader = ({ headers, seatWidth }: { headers: readonly string[]; seatWidth: number }) => (
  <View style={line}>
    {headers.map((title, position) => (
      <HeaderCell
        // biome-ignore lint/suspicious/noArrayIndexKey: two aisles have the same name
        key={position}
        title={isAisle(title) ? '' : title}
        width={isAisle(title) ? undefined : seatWidth}
      />
    ))}
  </View>
);

interface Props<Row, Pressed extends unknown[]> {
  title: string;
  /** The letters above the seats, and the aisles. */
  headers: readonly string[];
  rows: readonly Row[];
  onSeatPress: (...pressed: Pressed) => void;
  /** Draws one row. What all seats share goes to each of them. */
  children: (
    row: Row,
    shared: { seatWidth: number; onPassengerSeatPress: (...pressed: Pressed) => void },
  ) => ReactNode;
}

/** The cabin of one flight, whatever its seats look like. */
export function Cabin<Row, Pressed extends unknown[]>({
  title,
  headers,
  rows,
  onSeatPress,
  children,
}: Props<Row, Pressed>) {
  const { width } = useWindowDimensions();
  const rowCount = useDeferredValue(Number.POSITIVE_INFINITY, firstRows);
  const seatWidth = seatWidthFor(headers, width);

  const latest = useRef(onSeatPress);
  latest.current = onSeatPress;
  // The same for every drawing: a press must not draw three hundred seats.
  const onPassengerSeatPress = useCallback((...pressed: Pressed) => latest.current(...pressed), []);

  return (
    <View>
      <Title>{title}</Title>
      <SeatsMapHeader headers={headers} seatWidth={seatWidth} />
      {rows.slice(0, rowCount).map((row, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows never move, and doors have no number
        <Fragment key={position}>{children(row, { seatWidth, onPassengerSeatPress })}</Fragment>
      ))}
    </View>
  );
}
