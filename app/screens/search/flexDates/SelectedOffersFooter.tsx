import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { text } from '@/components/theme';
import { currencyTitles, isMiles } from '@/config/currencies';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { getCurrencyLabelByCode } from '@/store/shopping/flightSummary/selectors';
import type { CalendarDayOffer } from '@/store/shopping/searchFlexResults';
import { amountOf } from './calendarDays';

const Footer = styled.View`
  flex-direction: row;
  align-items: center;
  padding: 10px 16px;
  border-top-width: 1px;
  border-color: ${({ theme }) => `${theme.colors.black}30`};
  background-color: ${({ theme }) => theme.colors.alabaster};
`;

const Half = styled.View`
  flex: 1;
`;

const Title = styled.Text`
  ${text('regular', 's14', 'blue')}
`;

const Since = styled.Text`
  ${text('semiBold', 's18', 'blue')}
`;

const roomyLength = 13;

/** Long amounts are smaller from the start: a browser doesn't shrink them. */
const Total = styled(Since).attrs({ numberOfLines: 1, adjustsFontSizeToFit: true })<{ $length: number }>`
  font-size: ${({ theme, $length }) =>
    theme.scaledFontSize(theme.sizeNumber(22), Math.max(0, $length - roomyLength), 0.75)}px;
`;

const ButtonSpace = styled.View`
  margin-left: 10%;
`;

interface Props {
  outbound: CalendarDayOffer;
  inbound?: CalendarDayOffer;
  awardBooking: boolean;
  mixesMiles: boolean;
  onButtonPress: () => void;
}

/** The lowest fare of both days together. */
export function getTotalText({ outbound, inbound, awardBooking, mixesMiles }: Omit<Props, 'onButtonPress'>) {
  // The fare of one day alone would pass for the price of the trip.
  const isFareGone = (day?: CalendarDayOffer) => Boolean(day?.soldOut) && !amountOf(day, mixesMiles);
  if (isFareGone(outbound) || isFareGone(inbound)) return null;
  const amount = numberWithDot(amountOf(outbound, mixesMiles) + amountOf(inbound, mixesMiles), true);
  const currency = getCurrencyLabelByCode(outbound.currency);
  if (!isMiles(outbound.currency)) return `${currency} ${amount}`;
  const rest = awardBooking ? `+ ${currencyTitles.ARS}` : translate('shopping.calendar-offers.plus-taxes');
  return `${amount} ${currency} ${rest}`;
}

export function SelectedOffersFooter({ onButtonPress, ...chosen }: Props) {
  const total = getTotalText(chosen);
  return (
    <Footer>
      <Half>
        <Title>{translate('shopping.calendar-offers.fare-per-passenger')}</Title>
        <Since>{translate(`shopping.calendar-offers.${total ? 'since-offer' : 'sold-out'}`)}</Since>
        {total && <Total $length={total.length}>{total}</Total>}
      </Half>
      <Half>
        <ButtonSpace>
          <Button
            primary
            text={translate('label.continue')}
            testID="see-offers-button"
            onPress={onButtonPress}
          />
        </ButtonSpace>
      </Half>
    </Footer>
  );
}
