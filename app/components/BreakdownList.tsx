import { Fragment } from 'react';
import styled from 'styled-components/native';
import { DottedLine } from './DottedLine';
import { passengerTypeTitles } from './passengerTypes';
import { text } from './theme';

/** A part of a price, with what it is made of. */
export interface PriceGroup {
  title: string;
  /** Left out where only the whole has a price. */
  price?: string;
  /** A title may be a passenger type. */
  entries: readonly { title: string; price?: string }[];
}

const Group = styled.View`
  row-gap: 6px;
`;

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  column-gap: 12px;
`;

const EntryTitle = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  flex-shrink: 1;
`;

const EntryPrice = styled(EntryTitle)`
  flex-shrink: 0;
  text-align: right;
`;

const GroupTitle = styled(EntryTitle)`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s16};
`;

const GroupPrice = styled(EntryPrice)`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s16};
`;

export const ListItem = ({ title, price, entries }: PriceGroup) => (
  <Group>
    <Row>
      <GroupTitle>{title}</GroupTitle>
      <GroupPrice>{price}</GroupPrice>
    </Row>
    {Object.entries(entries).map(([position, entry]) => (
      <Row key={position}>
        <EntryTitle>{passengerTypeTitles[entry.title] ?? entry.title}</EntryTitle>
        <EntryPrice>{entry.price}</EntryPrice>
      </Row>
    ))}
  </Group>
);

/** A price, part by part. Two parts may have the same title: they are known by their position. */
export const BreakdownList = ({ details }: { details: readonly PriceGroup[] }) => (
  <>
    {Object.entries(details).map(([position, group]) => (
      <Fragment key={position}>
        {position !== '0' && <DottedLine withVerticalMargin />}
        <ListItem {...group} />
      </Fragment>
    ))}
  </>
);
