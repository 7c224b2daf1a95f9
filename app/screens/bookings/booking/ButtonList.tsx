import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { arrayToMatrix } from '@/helpers/lists';
import { noop } from '@/helpers/noop';
import type { PostBookingOption } from '@/store/postbooking/booking/options';
import type { BookingParams } from '../routes';
import { usePostBookingOption } from './usePostBookingOption';

const { colors } = theme;

const List = styled.View`
  row-gap: 12px;
`;

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

const Option = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })<{ $color: string }>`
  width: 47%;
  min-height: 96px;
  align-items: center;
  justify-content: center;
  padding: 12px 8px;
  row-gap: 8px;
  border-radius: 4px;
  background-color: ${({ $color }) => $color};
`;

const Label = styled.Text`
  ${text('semiBold', 's14', 'white')}
  text-align: center;
`;

interface Props extends BookingParams {
  bookingOptions: readonly PostBookingOption[];
  rowSize?: number;
  onFetch?: () => void;
  finishedFetch?: () => void;
}

/** What can still be done with the booking. */
export function ButtonList({ bookingOptions, rowSize = 2, pnr, lastName, onFetch, finishedFetch }: Props) {
  const onPress = usePostBookingOption({ pnr, lastName });

  const press = async (option: PostBookingOption) => {
    onFetch?.();
    await onPress(option).catch(noop);
    finishedFetch?.();
  };

  return (
    <List testID="list">
      {arrayToMatrix(bookingOptions, rowSize).map((row) => (
        <Row key={row[0]?.option}>
          {row.map((option) => {
            const { enabled, icon, label = '' } = option;
            // A lounge that can't be had is no news to anybody.
            if (!enabled && icon === IconNames.VellunCup) return null;
            return (
              <Option
                key={option.option}
                $color={enabled ? colors.blue : colors.silverChalice}
                disabled={!enabled}
                onPress={() => press(option)}
                testID={`button-${label.toLowerCase()}`}
              >
                <Icon name={icon} size={28} color={colors.white} />
                <Label>{label}</Label>
              </Option>
            );
          })}
        </Row>
      ))}
    </List>
  );
}
