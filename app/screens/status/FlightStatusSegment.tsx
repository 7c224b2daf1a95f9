import type { FlightStatusEnd } from '@/api/types/flightStatus';
import { DottedLine } from '@/components/DottedLine';
import { theme } from '@/components/theme';
import type { AirportPlace } from '@/helpers/airports';
import { formatCompleteDate, formatTime } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import { FlightStatusHeader } from './FlightStatusHeader';
import {
  Code,
  Day,
  Dot,
  End,
  Line,
  Name,
  OldTime,
  Place,
  PlaceLabel,
  Places,
  PlaceValue,
  Segment,
  Separator,
  Time,
  Times,
} from './FlightStatusSegment.styles';
import type { FlightStatusType } from './flightStatusTypes';

/** An end of a flight, with the airport as the catalog knows it. */
type DisplayEnd = FlightStatusEnd & { airport: AirportPlace };

interface Props {
  departure: DisplayEnd;
  arrival: DisplayEnd;
  airlineCodes: readonly string[];
  flightNumber?: string;
  statusData?: FlightStatusType;
}

const FlightTime = ({ scheduled, real }: { scheduled: string; real?: string | null }) => (
  <>
    <Times>
      {real && (
        <>
          <OldTime>{formatTime(scheduled)}</OldTime>
          <Line />
          <Dot />
        </>
      )}
      <Time>{formatTime(real || scheduled)}</Time>
    </Times>
    <Day>{formatCompleteDate(real || scheduled)}</Day>
  </>
);

function FlightStatusGateDetail({ end }: { end: DisplayEnd }) {
  const { airport, terminal, gate, scheduledDateTime, actualDateTime, estimatedDateTime } = end;
  return (
    <End>
      <Code>{airport.iataCode}</Code>
      <Name>{airport.name}</Name>
      <FlightTime scheduled={scheduledDateTime} real={actualDateTime || estimatedDateTime} />
      <Places>
        <Place>
          <PlaceLabel>{translate('label.terminal')}</PlaceLabel>
          <PlaceValue>{terminal || '-'}</PlaceValue>
        </Place>
        <Place>
          <PlaceLabel>{translate('label.gate')}</PlaceLabel>
          <PlaceValue>{gate || '-'}</PlaceValue>
        </Place>
      </Places>
    </End>
  );
}

/** When and where a flight leaves and lands, planned and real. */
export const FlightStatusSegment = ({
  departure,
  arrival,
  airlineCodes,
  flightNumber,
  statusData,
}: Props) => (
  <Segment>
    {flightNumber && statusData && (
      <FlightStatusHeader airlineCodes={airlineCodes} flightNumber={flightNumber} statusData={statusData} />
    )}
    <FlightStatusGateDetail end={departure} />
    <Separator>
      <DottedLine color={theme.colors.alto} />
    </Separator>
    <FlightStatusGateDetail end={arrival} />
  </Segment>
);
