import { Platform } from 'react-native';
import styled from 'styled-components/native';
import type { SeatPriceRange } from '@/api/types/seats';
import { Icon } from '@/components/Icon';
import { Bathroom, Column, Columns, Entry, Kitchen, Legend, Square } from '@/components/seatMap/Legend';
import { Line } from '@/components/seatMap/Line';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { amountText } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import { rangeSeatColors } from './seatColors';

const { colors } = theme;
const isIos = Platform.OS === 'ios';

const Sections = styled.View`
  width: 100%;
`;

/** Rows over the wing and at an exit have these sides. */
const Sides = styled(Square)`
  border-top-width: 0;
  border-right-width: 4px;
  border-bottom-width: 0;
  border-left-width: 4px;
`;

const Looks = () => (
  <Columns>
    <Column>
      <Entry label={translate('checkin.not-available')} testID="text-not-available">
        <Square $color={colors.platinumGray} testID="square-not-available">
          <Icon name={IconNames.Close} size={isIos ? 20 : 18} color={colors.tundora} testID="icon-close" />
        </Square>
      </Entry>
      <Entry label={translate('checkin.wing-sector')} testID="text-wing-sector">
        <Sides $color={colors.lightGray} $border={colors.cloudGray} testID="square-wing-sector" />
      </Entry>
    </Column>
    <Column>
      <Entry label={translate('checkin.selected-seat')} testID="text-selected-seat">
        <Square $color={colors.white} $border={colors.azureBlue} testID="seat-reference-square">
          <Icon
            name={IconNames.Account}
            size={isIos ? 12 : 10}
            color={colors.azureBlue}
            testID="icon-account"
          />
        </Square>
      </Entry>
      <Entry label={translate('checkin.emergency-exit')} testID="text-emergency-exit">
        <Sides $color={colors.lightGray} $border={colors.greenLeaf} testID="square-emergency-exit" />
      </Entry>
    </Column>
  </Columns>
);

/** "$1.500 - $2.000", as the phone writes numbers. */
const rangeText = ({ minValue, maxValue }: SeatPriceRange) =>
  [minValue, maxValue]
    .filter((value, position) => position === 0 || value)
    .map((value) => `$${amountText(value)}`)
    .join(' - ');

interface Props {
  hasFreeSeats?: boolean;
  priceRanges?: readonly SeatPriceRange[] | null;
  isExpanded?: boolean;
}

function Prices({ hasFreeSeats, priceRanges }: Props) {
  const free = {
    name: 'free',
    label: translate('checkin.free-seat'),
    color: rangeSeatColors[0] ?? colors.white,
  };
  const entries = [
    ...(hasFreeSeats ? [free] : []),
    ...(priceRanges ?? []).map((range) => ({
      name: `range${range.index}`,
      label: rangeText(range),
      color: rangeSeatColors[range.index] ?? colors.mediumGray,
    })),
  ];
  const half = Math.ceil(entries.length / 2);
  return (
    <Columns>
      {[entries.slice(0, half), entries.slice(half)].map((column, side) => (
        <Column key={side === 0 ? 'left' : 'right'}>
          {column.map(({ name, label, color }) => (
            <Entry key={name} label={label} testID={`text-${name}`}>
              <Square $color={color} testID={`square-${name}`} />
            </Entry>
          ))}
        </Column>
      ))}
    </Columns>
  );
}

const Services = () => (
  <Columns>
    <Column>
      <Kitchen />
    </Column>
    <Column>
      <Bathroom />
    </Column>
  </Columns>
);

/** What the colours and signs of the map mean. */
export const References = ({ isExpanded, ...prices }: Props) => (
  <Legend isExpanded={isExpanded}>
    <Sections>
      <Looks />
      <Line />
      <Prices {...prices} />
      <Line />
      <Services />
    </Sections>
  </Legend>
);
