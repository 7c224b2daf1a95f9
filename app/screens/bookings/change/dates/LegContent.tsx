import type { BookingLeg } from '@/api/types/booking';
import { DottedLine } from '@/components/DottedLine';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { formatDepartureDate, formatShortAndDate } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import { Input } from '@/screens/search/box/Input';
import type { LegType, SelectedDates } from '../routes';
import { useCityNames } from '../useCityNames';
import {
  City,
  Code,
  Container,
  End,
  Question,
  RouteBox,
  Rule,
  Strong,
  TitleRow,
  TitleText,
} from './LegContent.styles';

interface Props {
  route: readonly [from: string, to: string];
  /** In the booking: the first is the way out, any other the way back. */
  index: number;
  onSelectDate: (legType: LegType) => void;
  showDivider: boolean;
  selectedDates: SelectedDates;
  legs: readonly BookingLeg[];
}

/** A flight that can be changed: when it leaves, and the day that is to take its place. */
export function LegContent({ route, index, onSelectDate, showDivider, selectedDates, legs }: Props) {
  const [from, to] = route;
  const cityName = useCityNames();
  const isOutbound = index === 0;
  const legType = isOutbound ? 'departure' : 'return';
  const label = translate(isOutbound ? 'label.outbound' : 'label.inbound').toUpperCase();
  const chosen = selectedDates[legType];

  return (
    <>
      <Container>
        <TitleRow>
          <Icon
            name={isOutbound ? IconNames.Outbound : IconNames.Inbound}
            size={24}
            color={theme.colors.blue}
            testID="icon"
          />
          <TitleText testID="date-bold">
            <Strong>{label}</Strong> {formatDepartureDate(legs[isOutbound ? 0 : 1]?.segments?.[0]?.departure)}
          </TitleText>
        </TitleRow>
        <RouteBox>
          <End>
            <Code testID="origin">{from}</Code>
            <City testID="origin-city">{cityName(from)}</City>
          </End>
          <Icon name={IconNames.Airplane} size={24} color={theme.colors.gray} testID="icon-airplane-gray" />
          <End style={{ alignItems: 'flex-end' }}>
            <Code testID="destination">{to}</Code>
            <City testID="destination-city">{cityName(to)}</City>
          </End>
        </RouteBox>
        <Rule />
        <Question>{translate('exchange.select-date-text')}</Question>
        <Input
          value={chosen && formatShortAndDate(chosen)}
          placeholder={chosen ? undefined : 'DD/MM/AAAA'}
          leftIcon={IconNames.Calendar}
          onPress={() => onSelectDate(legType)}
          testID="input"
        />
      </Container>
      {showDivider && <DottedLine />}
    </>
  );
}
