import { Fragment } from 'react';
import styled from 'styled-components/native';
import { BreakdownList, type PriceGroup } from '@/components/BreakdownList';
import { DottedLine } from '@/components/DottedLine';
import { text } from '@/components/theme';
import { formattedAmount } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';

interface Amount {
  amount: number | string;
  currency: string;
}

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  column-gap: 12px;
  margin-bottom: 10px;
`;

const Words = styled.Text`
  ${text('semiBold', 's18', 'doveGray')}
  text-align: right;
`;

export const Total = ({ amount, currency }: Amount) => (
  <Row>
    <Words>{translate('fare-breakdown.total')}</Words>
    <Words>{formattedAmount(amount, currency)}</Words>
  </Row>
);

interface Props extends Amount {
  /** One list for each thing that is paid: the flights, the extras, the interest. */
  listData: readonly (readonly PriceGroup[])[];
}

export const DetailBreakdown = ({ amount, currency, listData }: Props) => (
  <>
    <Total amount={amount} currency={currency} />
    {Object.entries(listData).map(([position, details]) => (
      <Fragment key={position}>
        <BreakdownList details={details} />
        <DottedLine withVerticalMargin />
      </Fragment>
    ))}
  </>
);
