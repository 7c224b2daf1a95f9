import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import type { FareOffer } from '@/store/shopping/searchResults';
import { CollapsibleResults, type CollapsibleResultsProps } from './CollapsibleResults';
import { FlightOfferCard } from './card/FlightOfferCard';
import type { OfferGroup } from './offerGroups';
import { useOfferRows } from './useOfferRows';

const More = styled.Pressable`
  min-height: 56px;
  align-items: center;
  justify-content: center;
  margin: 6px 12px;
  padding: 8px;
  border-radius: 6px;
  border: 1px solid ${({ theme }) => theme.colors.blue};
`;

const MoreText = styled.Text`
  ${text('semiBold', 's16', 'blue')}
  text-align: center;
`;

/** The next page of a list. */
const OffersPaginator = ({ remaining, onPress }: { remaining: number; onPress: () => void }) => (
  <More accessibilityRole="button" onPress={onPress}>
    <MoreText>{translate('shopping.search-results.paginator')(remaining)}</MoreText>
  </More>
);

/** One way of the trip. */
export interface ResultsDirection {
  groups?: OfferGroup[];
  opened: boolean;
  /** A trip with several destinations is one list without a heading. */
  heading?: Omit<CollapsibleResultsProps, 'opened'>;
  /** Between the heading and the cards. */
  content?: ReactElement;
}

interface Props {
  /** In the rich-text markup. */
  notices?: readonly string[] | null;
  outbound: ResultsDirection;
  inbound: ResultsDirection;
  onFare: (fare: FareOffer, inbound: boolean) => void;
  ref?: Ref<ResultsListHandle>;
}

export interface ResultsListHandle {
  scrollToTop: () => void;
}

interface Row {
  key: string;
  /** Rows of one type take over each other's views while the list is scrolled. */
  type: 'notice' | 'heading' | 'content' | 'card' | 'more';
  draw: () => ReactElement;
}

const drawRow = ({ item }: { item: Row }) => item.draw();
const keyOf = ({ key }: Row) => key;
const typeOf = ({ type }: Row) => type;

/** Nothing for a way that has no flights. */
function getRows(
  way: string,
  { groups, heading, opened, content }: ResultsDirection,
  { cards, remaining, onMore }: ReturnType<typeof useOfferRows>,
): Row[] {
  if (!groups?.length) return [];
  const rows: Row[] = [];
  if (heading) {
    const draw = () => <CollapsibleResults {...heading} opened={opened} />;
    rows.push({ key: `${way} heading`, type: 'heading', draw });
  }
  if (!opened) return rows;
  if (content) rows.push({ key: `${way} content`, type: 'content', draw: () => content });
  if (cards.length === 0) {
    // None of its fares is sold in this way: another one for the other direction may help.
    const label = translate('SEARCH_no_results_subtitle');
    const draw = () => <Alert type={AlertTypes.Warning} iconName={IconNames.Alert} label={label} />;
    rows.push({ key: `${way} none`, type: 'notice', draw });
  }
  for (const card of cards) {
    rows.push({ key: `${way} ${card.offer.id}`, type: 'card', draw: () => <FlightOfferCard {...card} /> });
  }
  if (remaining > 0) {
    const draw = () => <OffersPaginator remaining={remaining} onPress={onMore} />;
    rows.push({ key: `${way} more`, type: 'more', draw });
  }
  return rows;
}

const clearance = { paddingBottom: 24 };
// A browser would keep the price bar in place, and open the fares out of sight.
const opensDownwards = { overflowAnchor: 'none' } as ViewStyle;
// The list stays where it is when something opens above or below.
const still = { disabled: true };

/** Both ways of a trip in one list, of which only what is in sight is drawn. */
export function ResultsList({ notices, outbound, inbound, onFare, ref }: Props) {
  const list = useRef<FlashListRef<Row>>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
  }));

  const alerts = (notices ?? []).map((text): Row => {
    const draw = () => <Alert type={AlertTypes.Warning} iconName={IconNames.Alert} richText={text} />;
    return { key: text, type: 'notice', draw };
  });
  const outboundRows = getRows('outbound', outbound, useOfferRows(outbound, false, onFare));
  const inboundRows = getRows('inbound', inbound, useOfferRows(inbound, true, onFare));
  // Whoever compares the ways back sees all the time what they go with.
  const chosen = outbound.heading?.action ? outboundRows.shift() : undefined;

  return (
    <>
      {chosen?.draw()}
      <FlashList
        ref={list}
        data={[...alerts, ...outboundRows, ...inboundRows]}
        renderItem={drawRow}
        keyExtractor={keyOf}
        getItemType={typeOf}
        style={opensDownwards}
        contentContainerStyle={clearance}
        maintainVisibleContentPosition={still}
      />
    </>
  );
}
