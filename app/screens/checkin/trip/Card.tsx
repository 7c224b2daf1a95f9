import type { ReactNode } from 'react';
import { useState } from 'react';
import { Dimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { Icon } from '@/components/Icon';
import { images } from '@/components/images';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { getAirportName } from '@/helpers/airports';
import type { LegFlight } from '@/helpers/checkin/reservation';
import { formatDateWithMonthName, formatDay } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import { getAirports } from '@/store/shopping/catalogs/airports';
import {
  AirportName,
  AirportNames,
  CardContent,
  CardFrame,
  Dashes,
  DateLine,
  DayName,
  DayNames,
  Ends,
  Flight,
  FlightNumber,
  Logo,
  Place,
  SeparatorRow,
  Way,
} from './Card.styles';

export const Card = ({ children }: { children?: ReactNode }) => (
  <CardFrame>
    <CardContent testID="content-test">{children}</CardContent>
  </CardFrame>
);

/** Between two flights of one card. */
export function CardSeparator({ show = false }: { show?: boolean }) {
  const [dashes] = useState(() => '-'.repeat(Math.trunc(Dimensions.get('window').width)));
  if (!show) return null;
  return (
    <SeparatorRow aria-hidden testID="card-separator-wrapper-id">
      <Dashes>{dashes}</Dashes>
    </SeparatorRow>
  );
}

interface Props {
  flightItem: LegFlight;
  /** The flight's leg, unless it knows that itself: out and back take turns. */
  itemIndex: number;
  /** Says whether it is the way out or back. */
  inboundInfo?: boolean;
}

/** One flight of a card. */
export function CardBody({ flightItem, itemIndex, inboundInfo = true }: Props) {
  const airports = useSelector(getAirports);
  const { origin, destination, departure, arrival, departureTime, arrivalTime, leg = itemIndex } = flightItem;
  const way = translate(leg % 2 === 0 ? 'checkin.outbound' : 'checkin.inbound');
  const date = formatDateWithMonthName(departure);

  return (
    <>
      <Ends>
        <DateLine testID="date">{inboundInfo ? `${way} ${date}` : date}</DateLine>
        <Flight>
          <Logo source={images.logo_tovi} testID="logo" />
          <FlightNumber>{`${flightItem.airline} ${flightItem.flightNumber}`}</FlightNumber>
        </Flight>
      </Ends>
      <DayNames>
        <DayName testID="departure">{formatDay(departure)}</DayName>
        <DayName testID="arrival">{formatDay(arrival)}</DayName>
      </DayNames>
      <Ends>
        <Place testID="departure-time">{`${departureTime} ${origin}`}</Place>
        <Way />
        <Icon
          name={IconNames.AirplaneHorizontal}
          size={18}
          color={theme.colors.gray}
          right={4}
          testID="icon"
        />
        <Place testID="arrival-time">{` ${destination} ${arrivalTime}`}</Place>
      </Ends>
      <AirportNames>
        <AirportName testID="departure-name">{getAirportName(origin, airports)}</AirportName>
        <AirportName testID="arrival-name" $last>
          {getAirportName(destination, airports)}
        </AirportName>
      </AirportNames>
    </>
  );
}
