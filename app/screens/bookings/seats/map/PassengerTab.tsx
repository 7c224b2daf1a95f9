import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { isABaby } from '@/components/passengerTypes';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { capitalize } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import type { SeatedPassenger } from '../seatedPassengers';

const { colors } = theme;
const tabWidth = theme.sizeNumber(125);

const Strip = styled.ScrollView.attrs({ horizontal: true, showsHorizontalScrollIndicator: false })`
  flex-grow: 0;
`;

const Line = styled.View`
  height: 2px;
  background-color: ${({ theme }) => theme.colors.alto};
`;

const Tab = styled.TouchableOpacity.attrs({ accessibilityRole: 'tab', activeOpacity: 0.8 })<{
  $selected: boolean;
}>`
  width: ${tabWidth}px;
  padding: 8px 10px 10px;
  background-color: ${({ theme, $selected }) =>
    $selected ? theme.colors.lightGrey : theme.colors.almostWhite};
`;

const Bar = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  height: 4px;
  background-color: ${({ theme }) => theme.colors.astral};
`;

const Name = styled.Text.attrs({ numberOfLines: 1 })<{ $color: string }>`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ $color }) => $color};
`;

const SeatLine = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 4px;
  margin-top: 2px;
`;

const SeatCode = styled(Name)`
  ${({ theme }) => theme.fonts.regular()}
`;

const NoSeat = styled.Text.attrs({ numberOfLines: 1 })<{ $color: string }>`
  ${text('italic', 's13', 'grayCenizo')}
  color: ${({ $color }) => $color};
`;

interface ItemProps {
  name: string;
  lastName: string;
  /** Has a seat. */
  enabled: boolean;
  seat?: string | null;
  isSelected: boolean;
}

export function PassengerItem({ name, lastName, enabled, seat, isSelected }: ItemProps) {
  const ownColor = isSelected ? colors.pickledBluewood : colors.astral;
  const color = enabled ? ownColor : colors.grayCenizo;
  return (
    <>
      <Name $color={color} testID="name">
        {capitalize(name)}
      </Name>
      <Name $color={color} testID="last-name">
        {capitalize(lastName)}
      </Name>
      <SeatLine>
        <Icon name={IconNames.SeatReclined} size={14} color={color} testID="icon" />
        {enabled && seat ? (
          <SeatCode $color={color} testID="seat">
            {seat}
          </SeatCode>
        ) : (
          <NoSeat $color={color} testID="empty-seat">
            {translate('checkin.no-selection')}
          </NoSeat>
        )}
      </SeatLine>
    </>
  );
}

interface Props {
  passengers: readonly SeatedPassenger[];
  /** By the passenger's index. */
  selectedPassenger: number;
  onTabPress: (passengerIndex: number) => void;
}

/** Whose seat is being chosen. */
export function PassengerTab({ passengers, selectedPassenger, onTabPress }: Props) {
  const strip = useRef<ScrollView>(null);
  const position = passengers.findIndex(({ passengerIndex }) => passengerIndex === selectedPassenger);

  useEffect(() => {
    // With the one before it in sight, so that the way back is too.
    strip.current?.scrollTo({ x: Math.max(0, position - 1) * tabWidth, animated: true });
  }, [position]);

  return (
    <>
      <Strip ref={strip} testID="scroll-view">
        {passengers.map(({ passengerIndex, passengerType, name, lastName, seat }, index) => {
          const isInfant = isABaby(passengerType);
          const isSelected = !isInfant && passengerIndex === selectedPassenger;
          return (
            <Tab
              key={passengerIndex}
              $selected={isSelected}
              onPress={() => onTabPress(passengerIndex)}
              accessibilityState={{ selected: isSelected }}
              testID={`wrapper-passenger-item-${index}`}
            >
              <PassengerItem
                name={name}
                lastName={lastName}
                enabled={!isInfant && seat !== ''}
                seat={seat}
                isSelected={isSelected}
              />
              {isSelected && <Bar />}
            </Tab>
          );
        })}
      </Strip>
      <Line testID="line" />
    </>
  );
}
