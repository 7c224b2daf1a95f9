import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '@/components/Box';
import { getAirportCityName } from '@/helpers/airports';
import type { LegFlight } from '@/helpers/checkin/reservation';
import { translate } from '@/i18n/translate';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { Card, CardBody } from './Card';
import { PassengerDetailCheckIn } from './PassengerDetailCheckIn';
import { LegRoute, LegTitle, LegWay } from './Trip.styles';

interface Props extends ComponentProps<typeof PassengerDetailCheckIn> {
  title: string;
  flight: LegFlight;
  /** Of the flight: all but the first one are ways back. */
  leg: number;
}

/** One flight with its passengers, to look over: each row leads to the passenger's seat. */
export function LegCheckin({ title, flight, leg, ...rows }: Props) {
  const airports = useSelector(getAirports);
  const cities = [flight.origin, flight.destination].map((code) => getAirportCityName(code, airports));
  return (
    <View>
      <LegTitle testID="title">{title}</LegTitle>
      <LegRoute testID="leg">{cities.join(' - ')}</LegRoute>
      <LegWay testID="text">
        {translate((flight.leg ?? leg) === 0 ? 'checkin.outbound-leg' : 'checkin.inbound-leg')}
      </LegWay>
      <Card>
        <CardBody flightItem={flight} itemIndex={leg} />
      </Card>
      {rows.passengers && rows.passengers.length > 0 && (
        <Box title={translate('checkin.passengers')}>
          <PassengerDetailCheckIn {...rows} edit />
        </Box>
      )}
    </View>
  );
}
