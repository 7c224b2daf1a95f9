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

export const Kitchen = () => (
  <Entry label={translate('checkin.kitchen')} testID="text-kitchen">
    <Icon name={IconNames.Food} size={22} color={colors.pickledBluewood} testID="icon-food" />
  </Entry>
);

export const Bathroom = () => (
  <Entry label={translate('checkin.bathroom')} testID="text-bathroom">
    <Icon name={IconNames.MaleFemale} size={22} color={colors.pickledBluewood} testID="icon-male-female" />
  </Entry>
);

/** The panel that says what a map's looks and signs mean. */
export const Legend = ({ isExpanded, children }: { isExpanded?: boolean; children: ReactNode }) => (
  <>
    <Collapsible
      title={translate('checkin.references')}
      isExpanded={isExpanded}
      backgroundColor={colors.white}
      color={colors.doveGray}
    >
      {children}
    </Collapsible>
    <Line />
  </>
);
