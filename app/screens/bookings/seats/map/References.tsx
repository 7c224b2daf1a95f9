import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import styled from 'styled-components/native';
import type { SeatPriceRange } from '@/api/types/seats';
import { Collapsible } from '@/components/Collapsible';
import { Icon } from '@/components/Icon';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { rangeSeatColors } from './seatColors';

const { colors } = theme;
const isIos = Platform.OS === 'ios';

const Line = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.alto};
`;

const Sections = styled.View`
  width: 100%;
  padding: 0 15px;
`;

const Columns = styled.View`
  flex-direction: row;
  column-gap: 10px;
  padding: 12px 0;
`;

const Column = styled.View`
  flex: 1;
  row-gap: 10px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 8px;
`;

const Square = styled.View<{ $color: string; $sides?: string; $border?: string }>`
  width: ${({ theme }) => theme.size(20)};
  height: ${({ theme }) => theme.size(20)};
  align-items: center;
  justify-content: center;
  border-radius: 4px;
  background-color: ${({ $color }) => $color};
  ${({ $border }) => $border && `border: 1px solid ${$border};`}
  ${({ $sides }) => $sides && `border: 0 solid ${$sides}; border-left-width: 4px; border-right-width: 4px;`}
`;

const Label = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  flex-shrink: 1;
`;

const Entry = ({ label, testID, children }: { label: string; testID: string; children: ReactNode }) => (
  <Row>
    {children}
    <Label testID={testID}>{label}</Label>
  </Row>
);

const Looks = () => (
  <Columns>
    <Column>
      <Entry label={translate('checkin.not-available')} testID="text-not-available">
        <Square $color={colors.platinumGray} testID="square-not-available">
          <Icon name={IconNames.Close} size={isIos ? 20 : 18} color={colors.tundora} testID="icon-close" />
        </Square>
      </Entry>
      <Entry label={translate('checkin.wing-sector')} testID="text-wing-sector">
        <Square $color={colors.lightGray} $sides={colors.cloudGray} testID="square-wing-sector" />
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
        <Square $color={colors.lightGray} $sides={colors.greenLeaf} testID="square-emergency-exit" />
      </Entry>
    </Column>
  </Columns>
);

/** "$1.500 - $2.000", as the phone writes numbers. */
const rangeText = ({ minValue, maxValue }: SeatPriceRange) =>
  [minValue, maxValue]
    .filter((value, position) => position === 0 || value)
    .map((value) => `$${value.toLocaleString()}`)
    .join(' - ');

interface Props {
  hasFreeSeats?: boolean;
  priceRanges?: readonly SeatPriceRange[];
  isExpanded?: boolean;
}

function Prices({ hasFreeSeats, priceRanges = [] }: Props) {
  const free = {
    name: 'free',
    label: translate('checkin.free-seat'),
    color: rangeSeatColors[0] ?? colors.white,
  };
  const entries = [
    ...(hasFreeSeats ? [free] : []),
    ...priceRanges.map((range) => ({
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
      <Entry label={translate('checkin.kitchen')} testID="text-kitchen">
        <Icon name={IconNames.Food} size={22} color={colors.pickledBluewood} testID="icon-food" />
      </Entry>
    </Column>
    <Column>
      <Entry label={translate('checkin.bathroom')} testID="text-bathroom">
        <Icon
          name={IconNames.MaleFemale}
          size={22}
          color={colors.pickledBluewood}
          testID="icon-male-female"
        />
      </Entry>
    </Column>
  </Columns>
);

/** What the colours and signs of the map mean. */
export const References = ({ isExpanded, ...prices }: Props) => (
  <>
    <Collapsible
      title={translate('checkin.references')}
      isExpanded={isExpanded}
      backgroundColor={colors.white}
      color={colors.doveGray}
    >
      <Sections>
        <Looks />
        <Line />
        <Prices {...prices} />
        <Line />
        <Services />
      </Sections>
    </Collapsible>
    <Line />
  </>
);
