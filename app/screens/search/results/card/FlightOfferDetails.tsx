import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { AirlinesIcons } from '@/components/AirlinesIcons';
import { FlightStops } from '@/components/FlightStops';
import { Icon } from '@/components/Icon';
import { Link } from '@/components/Link';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { formatDay, formatMinutesToHours, formatTime } from '@/helpers/dates';
import { getFlightStops, getLegTitle } from '@/helpers/legs';
import { translate } from '@/i18n/translate';
import * as searchResults from '@/store/shopping/searchResults';
import type { RootState } from '@/store/types';
import type { OfferLeg } from '../offerGroups';
import { Code, Day, End, Fact, Facts, FactText, Journey, Leg, Stretch, Time } from './FlightOfferCard.styles';

const { colors, sizes } = theme;

/** One end of a leg. */
const StopDetails = ({
  place,
  date,
  arrival = false,
}: {
  place: string;
  date: string;
  arrival?: boolean;
}) => (
  <End $arrival={arrival}>
    <Day>
      {formatDay(date)} <Code>{place}</Code>
    </Day>
    <Time>{formatTime(date)}</Time>
  </End>
);

interface Props {
  leg: OfferLeg;
  legIndex: number;
  inbound: boolean;
}

function FlightInformation({ leg, legIndex, inbound }: Props) {
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const seeItinerary = () =>
    navigation.navigate('FlightItinerary', {
      title: getLegTitle(searchResults.getSearchMetadataFlightType(getState()), inbound ? 1 : legIndex),
      segments: leg.segments,
      headerTitle: translate('flight-summary.itinerary-details'),
    });

  return (
    <Facts>
      <AirlinesIcons leg={leg} />
      <Fact>
        <Icon name={IconNames.Multidestiny} size={16} color={colors.gray} />
        <FactText>{getFlightStops(leg.stops)}</FactText>
      </Fact>
      <Fact>
        <Icon name={IconNames.Clock} size={16} color={colors.gray} />
        <FactText>{formatMinutesToHours(leg.totalDuration)}</FactText>
      </Fact>
      <Link size={sizes.s14} onPress={seeItinerary}>
        {translate('label.see-itinerary')}
      </Link>
    </Facts>
  );
}

/** One leg: when and where it begins and ends, and what lies between. */
export const FlightOfferDetails = ({ leg, legIndex, inbound }: Props) => (
  <Leg>
    <Journey>
      <StopDetails place={leg.from} date={leg.departure} />
      <Stretch>
        <FlightStops stops={leg.stops} />
      </Stretch>
      <StopDetails place={leg.to} date={leg.arrival} arrival />
    </Journey>
    <FlightInformation leg={leg} legIndex={legIndex} inbound={inbound} />
  </Leg>
);
