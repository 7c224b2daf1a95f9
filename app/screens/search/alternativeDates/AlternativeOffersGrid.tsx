import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { translate } from '@/i18n/translate';
import type { DateGrid, DateOffer } from '@/store/shopping/alternativeOffers';
import {
  Block,
  DayLabel,
  Direction,
  InboundDay,
  Item,
  Line,
  OutboundDay,
} from './AlternativeOffersGrid.styles';
import { getDayLabel, searchedPlace } from './datePairs';

const OutboundDates = ({ dates, roundTrip }: { dates: string[]; roundTrip: boolean }) => (
  <Line testID="outbound-dates-wrapper">
    {roundTrip && <Item $roundTrip testID="outbound-dates-cell" />}
    {dates.map((date, place) => (
      <OutboundDay key={date} $roundTrip={roundTrip} testID={`date-wrapper-${place}`}>
        {place === searchedPlace && <Direction>{translate('label.outbound').toUpperCase()}</Direction>}
        <DayLabel $searched={place === searchedPlace}>{getDayLabel(date, place)}</DayLabel>
      </OutboundDay>
    ))}
  </Line>
);

const InboundDate = ({ date, index }: { date: string; index: number }) => (
  <InboundDay $roundTrip testID="date-wrapper">
    {index === searchedPlace && <Direction>{translate('label.inbound').toUpperCase()}</Direction>}
    <DayLabel $searched={index === searchedPlace} $right testID="inbound-date-wrapper">
      {getDayLabel(date, index)}
    </DayLabel>
  </InboundDay>
);

interface Props {
  offers: DateGrid;
  roundTrip: boolean;
  renderCell: (offer: DateOffer) => ReactNode;
}

/** Days of departure from left to right, days of return from top to bottom. */
export function AlternativeOffersGrid({ offers, roundTrip, renderCell }: Props) {
  const rows = Object.entries(offers);
  const dates = (rows[0]?.[1] ?? []).map(({ departingDate }) => departingDate);
  return (
    <ScrollView testID="scroll-view">
      <Block $roundTrip={roundTrip} testID="alternative-offers-grid-wrapper">
        <OutboundDates dates={dates} roundTrip={roundTrip} />
        <View testID="grid-and-inbound-dates-wrapper">
          {rows.map(([returningDate, row], index) => (
            <Line key={returningDate}>
              {roundTrip && <InboundDate date={returningDate} index={index} />}
              {row.map(renderCell)}
            </Line>
          ))}
        </View>
      </Block>
    </ScrollView>
  );
}
