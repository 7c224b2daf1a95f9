import { useState } from 'react';
import styled from 'styled-components/native';
import type { QuotedProduct } from '@/api/types/travelAssistance';
import { Icon } from '@/components/Icon';
import { images } from '@/components/images';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { formatDateShort } from '@/helpers/dates';
import { formattedAmount } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import { AssistanceCard } from './AssistanceCard';

const Column = styled.ScrollView.attrs({
  contentContainerStyle: { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 30 },
})`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
`;

const Logo = styled.Image.attrs({ source: images.assist_card, resizeMode: 'contain' })`
  width: 50px;
  height: 50px;
`;

const Texts = styled.View`
  flex: 1;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's18', 'madison')}
`;

const Subtitle = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const Quote = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: space-between;
  gap: 10px;
  margin: 18px 0 14px;
`;

const QuoteItem = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 6px;
`;

const QuoteText = styled.Text`
  ${text('regular', 's14', 'grayCenizo')}
`;

const Divider = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.alto};
`;

interface Props {
  assistCardData?: readonly QuotedProduct[] | null;
  beginDate?: string;
  endDate?: string;
  passengersLength?: number;
  /** Told the position of the chosen plan, or nothing once it is given up. */
  onValueChange: (position?: number) => void;
}

/** The partner's plans for a booking; one of them can be chosen. */
export function AssistanceCardsList({
  assistCardData,
  beginDate,
  endDate,
  passengersLength,
  onValueChange,
}: Props) {
  const [selected, setSelected] = useState<number>();
  const select = (position: number) => {
    const next = position === selected ? undefined : position;
    setSelected(next);
    onValueChange(next);
  };
  const people = translate(passengersLength === 1 ? 'assist-card.passenger' : 'assist-card.passengers');
  const quote = [
    [IconNames.Calendar, formatDateShort(beginDate)],
    [IconNames.Calendar, formatDateShort(endDate)],
    [IconNames.Male, `${passengersLength ?? 0} ${people}`],
  ] as const;

  return (
    <Column>
      <Heading>
        <Logo />
        <Texts>
          <Title>{translate('assist-card.title-text')}</Title>
          <Subtitle>{translate('assist-card.subtitle-text')}</Subtitle>
        </Texts>
      </Heading>
      <Quote>
        {Object.entries(quote).map(([position, [icon, words]]) => (
          <QuoteItem key={position}>
            <Icon name={icon} size={16} color={theme.colors.grayCenizo} />
            <QuoteText>{words}</QuoteText>
          </QuoteItem>
        ))}
      </Quote>
      <Divider />
      {assistCardData?.map((plan, position) => (
        <AssistanceCard
          key={`${plan.productCode}-${plan.rateCode}`}
          title={plan.name}
          price={formattedAmount(plan.total, plan.currency)}
          description={plan.description}
          detailUrl={plan.coverageDetailUrl}
          active={position === selected}
          onSelect={() => select(position)}
        />
      ))}
    </Column>
  );
}
