import dayjs from 'dayjs';
import { memo } from 'react';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { formatDayOfMonth } from '@/helpers/dates';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { getCurrencyLabelByCode } from '@/store/shopping/flightSummary/selectors';
import type { CalendarDayOffer } from '@/store/shopping/searchFlexResults';
import { Box, Cell, Currency, DayNumber, Fare, Mark, Price, SoldOut } from './CalendarTile.styles';
import { amountOf, charactersTooMany, type DateValidation, isWithin } from './calendarDays';

interface Props {
  /** None in a cell that only fills its week. */
  offer?: CalendarDayOffer;
  selected?: boolean;
  validation?: DateValidation;
  mixesMiles?: boolean;
  onOfferSelected?: (offer: CalendarDayOffer) => void;
}

const { colors } = theme;

/** A day with its lowest fare. A press redraws the two days that it changes, not the month. */
export const CalendarTile = memo(
  ({ offer, selected = false, validation = {}, mixesMiles = false, onOfferSelected }: Props) => {
    // A fare that is gone is no bargain.
    const { bestOffer: best = false, discounted = false } = offer?.soldOut ? {} : (offer ?? {});
    const look = { $selected: selected, $best: best, $notable: best || discounted };
    if (!offer) {
      return (
        <Cell $dimmed disabled>
          <Box {...look} testID="calendar-tile" />
        </Cell>
      );
    }

    const { departure, empty, soldOut = false } = offer;
    const disabled = empty || !isWithin(departure, validation);
    const amount = amountOf(offer, mixesMiles);
    const price = numberWithDot(amount, true);
    const currency = getCurrencyLabelByCode(offer.currency);
    const fareText = soldOut ? translate('shopping.calendar-offers.sold-out') : `${price} ${currency}`;

    return (
      <Cell
        $dimmed={disabled}
        accessibilityLabel={[formatDayOfMonth(departure), !empty && fareText].filter(Boolean).join(', ')}
        accessibilityRole="button"
        accessibilityState={{ disabled, selected }}
        disabled={disabled}
        onPress={() => onOfferSelected?.(offer)}
      >
        <Box {...look} testID="calendar-tile">
          <DayNumber {...look} $soldOut={soldOut}>
            {dayjs(departure).date()}
          </DayNumber>
          {soldOut && <SoldOut>{fareText}</SoldOut>}
          {!empty && !soldOut && (
            <Fare>
              <Price {...look} $tooMany={charactersTooMany(amount)}>
                {price}
              </Price>
              <Currency {...look}>{currency}</Currency>
            </Fare>
          )}
          {(best || discounted) && (
            <Mark>
              {best ? (
                <Icon name={IconNames.BestOffer} size={14} />
              ) : (
                <Icon name={IconNames.Discounted} size={14} color={colors.doveGray} />
              )}
            </Mark>
          )}
        </Box>
      </Cell>
    );
  },
);
