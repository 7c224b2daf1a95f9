import { memo } from 'react';
import { Icon } from '@/components/Icon';
import { IconNames } from '@/config/icons';
import { formatDayOfMonth } from '@/helpers/dates';
import { amountText } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import type { DateOffer } from '@/store/shopping/alternativeOffers';
import { offerAvailabilityStatus } from '@/store/shopping/searchResults';
import { Box, Cell, Currency, Mark, Price, SoldOut } from './AlternativeOffersGrid.styles';

interface Props {
  offer: DateOffer;
  currency: string;
  roundTrip: boolean;
  selected: boolean;
  onOfferPress: (offer: DateOffer) => void;
}

/** The lowest fare of a pair of days. */
export const AlternativeOfferCell = memo(({ offer, currency, roundTrip, selected, onOfferPress }: Props) => {
  const { status, bestOffer, fare, departingDate, returningDate } = offer;
  const isAvailable = status === offerAvailabilityStatus.AVAILABLE;
  const isSoldOut = status === offerAvailabilityStatus.SOLD_OUT;
  const strong = selected || bestOffer;
  const days = [departingDate, ...(roundTrip ? [returningDate] : [])].map(formatDayOfMonth).join(' - ');
  const price = amountText(fare.total, currency);
  const content = isAvailable ? `${price} ${currency}` : translate('label.no-availability');

  return (
    <Cell
      $roundTrip={roundTrip}
      $faded={!isAvailable && !isSoldOut}
      accessibilityLabel={`${days}: ${content}`}
      accessibilityRole="button"
      accessibilityState={{ disabled: !isAvailable, selected }}
      disabled={!isAvailable}
      onPress={() => onOfferPress(offer)}
      testID={selected ? '' : 'alternative-offer-cell-wrapper'}
    >
      <Mark>
        {selected && <Icon name={IconNames.Checkbox} size={15} testID="get-offer-icon" />}
        {!selected && bestOffer && (
          <Icon name={IconNames.TagMultiple} size={15} testID="get-best-offer-icon" />
        )}
      </Mark>
      <Box $selected={selected} $best={bestOffer} testID="alternative-offer-cell-content">
        {isAvailable && (
          <>
            <Price $strong={strong} $length={price.length} testID="offer-label-wrapper">
              {price}
            </Price>
            <Currency $strong={strong}>{currency}</Currency>
          </>
        )}
        {isSoldOut && <SoldOut $selected={selected}>{content}</SoldOut>}
      </Box>
    </Cell>
  );
});
