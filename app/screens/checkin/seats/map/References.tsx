import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Collapsible } from '@/components/Collapsible';
import { Icon } from '@/components/Icon';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { Line } from './Line';

const { colors } = theme;

export const Columns = styled.View`
  width: 100%;
  flex-direction: row;
  column-gap: 10px;
  padding: 12px 15px;
`;

export const Column = styled.View`
  flex: 1;
  row-gap: 10px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 8px;
`;

export const Square = styled.View<{ $color: string; $border?: string }>`
  width: ${({ theme }) => theme.size(20)};
  height: ${({ theme }) => theme.size(20)};
  align-items: center;
  justify-content: center;
  border: 2px solid ${({ $color, $border }) => $border ?? $color};
  border-radius: 4px;
  background-color: ${({ $color }) => $color};
`;

const Label = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  flex-shrink: 1;
`;

export const Entry = ({
  label,
  testID,
  children,
}: {
  label: string;
  testID: string;
  children: ReactNode;
}) => (
  <Row>
    {children}
    <Label testID={testID}>{label}</Label>
  </Row>
);

/** What the looks and signs of the map mean. */
export const References = ({ isExpanded }: { isExpanded?: boolean }) => (
  <>
    <Collapsible
      title={translate('checkin.references')}
      isExpanded={isExpanded}
      backgroundColor={colors.white}
      color={colors.doveGray}
    >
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
          <Entry label={translate('checkin.kitchen')} testID="text-kitchen">
            <Icon name={IconNames.Food} size={22} color={colors.pickledBluewood} testID="icon-food" />
          </Entry>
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
    </Collapsible>
    <Line />
  </>
);
