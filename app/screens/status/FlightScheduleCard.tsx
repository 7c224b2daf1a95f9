import { useSelector } from 'react-redux';
import type { ScheduledSegment } from '@/api/types/flightStatus';
import { AbstractItineraryDetails } from '@/components/AbstractItineraryDetails';
import { DottedLine } from '@/components/DottedLine';
import { Link } from '@/components/Link';
import { theme } from '@/components/theme';
import { buildConfig } from '@/config/buildConfig';
import { cdnAssetFolders } from '@/config/cdnAssetFolders';
import { formatDateWithMonthName, formatDay, formatTime } from '@/helpers/dates';
import { getItineraryDetailsFromSegments } from '@/helpers/legs';
import { translate } from '@/i18n/translate';
import { getAirports } from '@/store/shopping/catalogs/airports';
import {
  AirportName,
  Day,
  Details,
  Flight,
  Logo,
  Names,
  Row,
  Stop,
  StopDay,
  StopTime,
} from './FlightScheduleCard.styles';
import { shownAirlines } from './flightStatusTypes';
import { Card } from './statusCard.styles';

interface ImageProps {
  airline: string;
  width?: number;
  height?: number;
}

const AirlineImage = ({ airline, width = 35, height = 9 }: ImageProps) => (
  <Logo
    $width={width}
    $height={height}
    source={{ uri: `${buildConfig.CONTENT_CDN_BASE_URL}/${cdnAssetFolders.AIRLINES_ASSETS}/${airline}.png` }}
    testID="airline-image"
  />
);

interface EndProps {
  date: string;
  location: string;
  arrival?: boolean;
}

const ScheduledStop = ({ date, location, arrival = false }: EndProps) => (
  <Stop $end={arrival}>
    <StopDay>{formatDay(date)}</StopDay>
    <StopTime>{(arrival ? [location, formatTime(date)] : [formatTime(date), location]).join(' ')}</StopTime>
  </Stop>
);

interface Props {
  segments: readonly ScheduledSegment[];
  onShowDetails: () => void;
}

/** One way to get there, with a link to how its flights stand. */
export function FlightScheduleCard({ segments, onShowDetails }: Props) {
  const airports = useSelector(getAirports);
  const trip = getItineraryDetailsFromSegments(segments, airports);
  const { departure, arrival, flightNumber, stops } = trip;
  const [airline = trip.airlineCode] = shownAirlines([trip.airlineCode]);
  return (
    <Card>
      <Row>
        <Day>{formatDateWithMonthName(departure.date)}</Day>
        <Row>
          <AirlineImage airline={airline} />
          <Flight>
            {airline}
            {flightNumber}
          </Flight>
        </Row>
      </Row>
      <AbstractItineraryDetails
        leftComponent={<ScheduledStop date={departure.date} location={departure.airport.iataCode} />}
        rightComponent={<ScheduledStop arrival date={arrival.date} location={arrival.airport.iataCode} />}
        stops={stops}
        flightStopsMarginTop="15px"
        bottomComponent={
          <Names>
            <AirportName>{departure.airport.name}</AirportName>
            <AirportName>{arrival.airport.name}</AirportName>
          </Names>
        }
      />
      <DottedLine color={theme.colors.dustyGray} />
      <Details>
        <Link size={theme.sizes.s14} color={theme.colors.astral} onPress={onShowDetails}>
          {translate('status.show-detail')}
        </Link>
      </Details>
    </Card>
  );
}
