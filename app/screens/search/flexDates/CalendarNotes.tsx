import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { Icon } from '@/components/Icon';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { formatDayOfMonth } from '@/helpers/dates';
import { translate } from '@/i18n/translate';

const { colors } = theme;

const Legend = styled.View`
  padding: 20px 16px 0;
`;

const LegendTitle = styled.Text`
  ${text('semiBold', 's16', 'blue')}
`;

const Reference = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: 8px;
`;

const Meaning = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  margin-left: 8px;
`;

const Disclaimer = styled.Text`
  ${text('italic', 's12', 'gray')}
  padding: 16px;
`;

/** What the signs in the calendar mean. */
export const CalendarReferences = () => (
  <Legend>
    <LegendTitle>{translate('shopping.calendar-offers.references.title')}</LegendTitle>
    <Reference>
      <Icon name={IconNames.Discounted} size={16} color={colors.doveGray} />
      <Meaning>{translate('shopping.calendar-offers.references.discounted')}</Meaning>
    </Reference>
    <Reference>
      <Icon name={IconNames.BestOffer} size={16} color={colors.blue} />
      <Meaning>{translate('shopping.calendar-offers.references.best-offer')}</Meaning>
    </Reference>
  </Legend>
);

export const CalendarDisclaimer = ({ awardBooking }: { awardBooking: boolean }) => (
  <Disclaimer>
    {translate(
      awardBooking ? 'shopping.calendar-offers.disclaimer-miles' : 'shopping.calendar-offers.disclaimer',
    )}
  </Disclaimer>
);

/** Nobody flies on the day that was searched for. */
export const EmptyAlert = ({ date, outbound }: { date: string; outbound: boolean }) => {
  const message = translate(
    outbound
      ? 'shopping.calendar-offers.empty-message.title.outbound'
      : 'shopping.calendar-offers.empty-message.title.inbound',
  );
  return (
    <Alert type={AlertTypes.Warning} iconName={IconNames.Alert} label={message(formatDayOfMonth(date))} />
  );
};
