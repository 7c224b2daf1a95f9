import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { SeatText, SeatTile } from './PassengerDetailCheckIn.styles';

export const PassengerSeat = ({ enabled, seat }: { enabled: boolean; seat?: string }) => (
  <SeatTile $enabled={enabled} testID="wrapper-test">
    <Icon name={IconNames.SeatReclined} size={20} color={theme.colors.white} testID="icon-test" />
    <SeatText testID="seat-test">{enabled ? seat : '-'}</SeatText>
  </SeatTile>
);
