import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { ListItem } from '@/components/BreakdownList';
import { DottedLine } from '@/components/DottedLine';
import { text, theme } from '@/components/theme';
import { inMiles } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import { getAncillariesGenerationDetailsData } from '@/store/shopping/ancillaries/details';

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  column-gap: 12px;
`;

const Total = styled.Text`
  ${text('semiBold', 's18', 'blue')}
  text-align: right;
`;

/** The extras that the airline has accepted, and what they cost in miles. */
export function Fare() {
  const { details, total } = useSelector(getAncillariesGenerationDetailsData);
  return (
    <>
      {Object.entries(details).map(([position, group]) => (
        <Fragment key={position}>
          <ListItem {...group} />
          <DottedLine color={theme.colors.alto} withVerticalMargin />
        </Fragment>
      ))}
      <Row testID="total-fare-text-container">
        <Total>{translate('flight-summary.total')}</Total>
        <Total testID="total-fare-text-miles">{inMiles(total)}</Total>
      </Row>
    </>
  );
}
