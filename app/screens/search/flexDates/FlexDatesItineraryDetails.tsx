import { appConstants } from '@/config/appConstants';
import { flightTypes } from '@/config/flightTypes';
import { formatDateShort } from '@/helpers/dates';
import { capitalizeFullName } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { City, Codes, Direction, Tab, TabBar, TravelDay } from './FlexDatesItineraryDetails.styles';

const { OUTBOUND, INBOUND } = appConstants;

/** The way out, or the way back. */
export type Step = typeof OUTBOUND | typeof INBOUND;

interface Place {
  id: string;
  cityName: string;
}

interface ChosenLeg {
  departure?: string;
  arrival?: string;
  from: Place;
  to: Place;
}

interface TabProps {
  date?: string;
  airport: Place;
  airportTo: Place;
  active: boolean;
  outbound: boolean;
  disabled: boolean;
  onStopPress?: () => void;
}

/** One direction: its places and the day that is chosen for it. */
const PurchaseConfirmationStopDetails = ({
  date,
  airport,
  airportTo,
  active,
  outbound,
  disabled,
  onStopPress,
}: TabProps) => (
  <Tab
    $active={active}
    accessibilityRole="tab"
    accessibilityState={{ disabled, selected: active }}
    disabled={disabled}
    onPress={onStopPress}
  >
    <Codes $active={active} numberOfLines={1}>
      {`${airport.id} - ${airportTo.id}`.toUpperCase()}
    </Codes>
    <City $active={active} numberOfLines={1}>
      {capitalizeFullName(airport.cityName)}
    </City>
    <Direction $active={active}>
      {translate(outbound ? 'calendar-flight-bar.outbound' : 'calendar-flight-bar.inbound')}
      <TravelDay $active={active}>{formatDateShort(date)}</TravelDay>
    </Direction>
  </Tab>
);

interface Props {
  leg: ChosenLeg;
  activeStep: Step;
  flightType?: string;
  existInboundFlights: boolean;
  onStopPress: (step: Step) => void;
}

/** The chosen days; a press on a direction shows its calendar. */
export function FlexDatesItineraryDetails({
  leg: { departure, arrival, from, to },
  activeStep,
  flightType,
  existInboundFlights,
  onStopPress,
}: Props) {
  const oneWay = flightType === flightTypes.ONE_WAY;
  return (
    <TabBar $centered={!oneWay} accessibilityRole="tablist" testID="flex-dates-id">
      <PurchaseConfirmationStopDetails
        date={departure}
        airport={from}
        airportTo={to}
        active={oneWay || activeStep === OUTBOUND}
        outbound
        disabled={oneWay}
        onStopPress={() => onStopPress(OUTBOUND)}
      />
      {!oneWay && (
        <PurchaseConfirmationStopDetails
          date={arrival}
          airport={to}
          airportTo={from}
          active={activeStep === INBOUND}
          outbound={false}
          disabled={!existInboundFlights}
          onStopPress={() => onStopPress(INBOUND)}
        />
      )}
    </TabBar>
  );
}
