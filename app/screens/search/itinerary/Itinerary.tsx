import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { FlightSegment } from '@/api/types/offers';
import { AirlineIcon } from '@/components/AirlinesIcons';
import { getAirlineName, getAirportCityName, getAirportName } from '@/helpers/airports';
import { formatCompleteTextDate, formatMinutesToHours, formatTime } from '@/helpers/dates';
import { capitalize } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { getAirlinesResources } from '@/store/shopping/catalogs/airlines';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { getBrandsNamesByCode } from '@/store/shopping/catalogs/brands';
import {
  AirportCode,
  Card,
  Dot,
  Facts,
  FlightBlock,
  FlightNames,
  Line,
  SmallText,
  Strong,
  Tick,
  TimeLine,
  TimeText,
} from './Itinerary.styles';
import { ScaleInfo } from './ScaleInfo';

const DotsAndLine = () => (
  <TimeLine aria-hidden>
    <Dot />
    <Line>
      <Tick />
    </Line>
    <Dot />
  </TimeLine>
);

interface EndProps {
  label: string;
  date: string;
  code: string;
  airportName: string;
  airportCityName: string;
}

/** One end of a flight. */
const FlightInfo = ({ label, date, code, airportName, airportCityName }: EndProps) => (
  <View>
    <SmallText>{capitalize(`${label} ${formatCompleteTextDate(date)}`)}</SmallText>
    <TimeText>
      {`${formatTime(date)} `}
      <AirportCode>{code}</AirportCode>
    </TimeText>
    <SmallText>{`${airportCityName}, ${airportName}`}</SmallText>
  </View>
);

interface Props {
  segment: FlightSegment;
  /** Of the chosen fare, once there is one. */
  brandId?: string;
}

/** One flight from take-off to landing, after the wait for it. */
export function Itinerary({ segment, brandId }: Props) {
  const airports = useSelector(getAirports);
  const airlines = useSelector(getAirlinesResources);
  const brandNames = useSelector(getBrandsNamesByCode);
  const { origin, destination, airline, layoverDuration } = segment;
  const namesOf = (code: string) => ({
    airportName: getAirportName(code, airports),
    airportCityName: getAirportCityName(code, airports),
  });

  return (
    <>
      {layoverDuration > 0 && <ScaleInfo waitingTime={layoverDuration} {...namesOf(origin)} />}
      <Card>
        <DotsAndLine />
        <Facts>
          <FlightInfo
            label={translate('label.departures')}
            date={segment.departure}
            code={origin}
            {...namesOf(origin)}
          />
          <FlightBlock>
            <SmallText>{formatMinutesToHours(segment.duration)}</SmallText>
            <AirlineIcon airline={airline} />
            <FlightNames>
              <SmallText>{getAirlineName(airline, airlines)}</SmallText>
              <SmallText>{`${airline}${segment.flightNumber}`}</SmallText>
              {brandId && <Strong>{`${translate('label.rate')} ${brandNames[brandId] ?? ''}`}</Strong>}
            </FlightNames>
          </FlightBlock>
          <FlightInfo
            label={translate('label.arrives')}
            date={segment.arrival}
            code={destination}
            {...namesOf(destination)}
          />
        </Facts>
      </Card>
    </>
  );
}
