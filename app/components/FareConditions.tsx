import { Fragment } from 'react';
import styled from 'styled-components/native';
import { translate } from '@/i18n/translate';
import type { FareConditionRow } from '@/store/shopping/brandConfigurations';
import { DottedLine } from './DottedLine';
import { Icon } from './Icon';
import { SkyPriority } from './SkyPriority';
import { text, theme } from './theme';

export const SKY_PRIORITY = 'SKY_PRIORITY';

const FareConditionsView = styled.View<{ $inColumn: boolean }>`
  flex-shrink: 1;
  flex-direction: ${({ $inColumn }) => ($inColumn ? 'column' : 'row')};
`;

const FareCondition = styled.View<{ $roomy: boolean }>`
  flex-direction: row;
  align-items: center;
  padding: ${({ $roomy }) => ($roomy ? '8px 5px' : '0 5px')};
`;

const Details = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.regular()}
  flex: 1;
  margin-left: 10px;
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ $color }) => $color};
`;

const Indented = styled.View`
  padding-left: 5px;
`;

const NotAvailable = styled.Text`
  ${text('italic', 's12', 'doveGray')}
  flex-shrink: 1;
`;

interface Props {
  fareConditions?: readonly FareConditionRow[];
  /** Without the texts, icons in a row. */
  areDetailsVisible?: boolean;
}

function Item({ row, areDetailsVisible }: { row: FareConditionRow; areDetailsVisible: boolean }) {
  const { iconName, enabled, details } = row;
  if (areDetailsVisible && row.fareId === SKY_PRIORITY) {
    return enabled ? (
      <Indented>
        <SkyPriority details={details} />
      </Indented>
    ) : null;
  }
  const color = enabled ? theme.colors.blue : theme.colors.dustyGray;
  return (
    <FareCondition $roomy={areDetailsVisible}>
      <Icon
        name={iconName}
        size={18}
        color={color}
        accessibilityLabel={areDetailsVisible ? undefined : details}
      />
      {areDetailsVisible && <Details $color={color}>{details}</Details>}
    </FareCondition>
  );
}

/** What a fare includes, and what it doesn't. */
export function FareConditions({ fareConditions = [], areDetailsVisible = true }: Props) {
  if (fareConditions.length === 0) {
    return <NotAvailable>{translate('fareConditions.not-available')}</NotAvailable>;
  }
  return (
    <FareConditionsView $inColumn={areDetailsVisible}>
      {fareConditions.map((row, index) => (
        <Fragment key={row.fareId}>
          {areDetailsVisible && index > 0 && <DottedLine />}
          <Item row={row} areDetailsVisible={areDetailsVisible} />
        </Fragment>
      ))}
    </FareConditionsView>
  );
}
