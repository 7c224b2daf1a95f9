import { Icon } from '@/components/Icon';
import { Bathroom, Column, Columns, Entry, Kitchen, Legend, Square } from '@/components/seatMap/Legend';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';

const { colors } = theme;

/** What the looks and signs of the map mean. */
export const References = ({ isExpanded }: { isExpanded?: boolean }) => (
  <Legend isExpanded={isExpanded}>
    <Columns>
      <Column>
        <Entry label={translate('checkin.available')} testID="text-available">
          <Square $color={colors.white} $border={colors.astral} testID="square-available" />
        </Entry>
        <Entry label={translate('checkin.selected-seat')} testID="text-selected-seat">
          <Square $color={colors.astral} testID="seat-reference-square" />
        </Entry>
        <Entry label={translate('checkin.not-available')} testID="text-not-available">
          <Square $color={colors.mercury} testID="square-not-available">
            <Icon name={IconNames.Close} size={20} color={colors.dustyGray} testID="icon-close" />
          </Square>
        </Entry>
      </Column>
      <Column>
        <Kitchen />
        <Bathroom />
      </Column>
    </Columns>
  </Legend>
);
