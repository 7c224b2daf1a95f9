import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { isABaby } from '@/components/passengerTypes';
import { Line } from '@/components/seatMap/Line';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { capitalize } from '@/helpers/texts';
import { translate } from '@/i18n/translate';

const { colors } = theme;
const tabWidth = theme.sizeNumber(125);

const Strip = styled.ScrollView.attrs({ horizontal: true, showsHorizontalScrollIndicator: false })`
  flex-grow: 0;
`;

const Tab = styled.TouchableOpacity.attrs({ accessibilityRole: 'tab', activeOpacity: 0.8 })<{
  $selected: boolean;
}>`
  width: ${tabWidth}px;
  align-items: center;
  padding: 8px 10px 12px;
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

const SeatCode = styled.Text<{ $color: string }>`
  ${text('regular', 's13', 'astral')}
  color: ${({ $color }) => $color};
`;

const NoSeat = styled(SeatCode)`
  ${({ theme }) => theme.fonts.italic()}
`;

interface ItemProps {
  name?: string;
  lastName?: string;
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
  passengers: readonly {
    passengerId: string;
    passengerType: string;
    name?: string;
    lastName?: string;
    seat?: string | null;
    seatCode?: string;
  }[];
  selectedPassenger?: string;
  onTabPress: (passengerId: string) => void;
}

/** Whose seat is being chosen. An infant has the id of its adult, and sits with them. */
export function PassengerTab({ passengers, selectedPassenger, onTabPress }: Props) {
  const strip = useRef<ScrollView>(null);
  const position = passengers.findIndex(({ passengerId }) => passengerId === selectedPassenger);

  useEffect(() => {
    // With the one before it in sight, so that the way back is too.
    strip.current?.scrollTo({ x: Math.max(0, position - 1) * tabWidth, animated: true });
  }, [position]);

  return (
    <>
      <Strip ref={strip} testID="scroll-view">
        {passengers.map(({ passengerId, passengerType, name, lastName, seat, seatCode }, index) => {
          const isInfant = isABaby(passengerType);
          const isActive = passengerId === selectedPassenger;
          const isSelected = isActive && !isInfant;
          return (
            <Tab
              key={`${passengerId}-${passengerType}`}
              $selected={isSelected}
              onPress={() => onTabPress(passengerId)}
              accessibilityState={{ selected: isSelected }}
              testID={`wrapper-passenger-item-${index}`}
            >
              <PassengerItem
                name={name}
                lastName={lastName}
                enabled={seat !== '' && !isInfant}
                seat={seat ?? seatCode}
                isSelected={isActive}
              />
              {isSelected && <Bar />}
            </Tab>
          );
        })}
      </Strip>
      <Line />
    </>
  );
}
