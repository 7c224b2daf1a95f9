import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { FlightSegment } from '@/api/types/offers';
import { AirlineIcon } from '@/components/AirlinesIcons';
import { Box } from '@/components/Box';
import { DottedLine } from '@/components/DottedLine';
import { FareConditions } from '@/components/FareConditions';
import { Icon } from '@/components/Icon';
import { ItineraryCardStopDetails } from '@/components/ItineraryCardStopDetails';
import { Link } from '@/components/Link';
import { SkyPriority } from '@/components/SkyPriority';
import { IconNames } from '@/config/icons';
import type { AirportPlace } from '@/helpers/airports';
import { formatCompleteTextDate } from '@/helpers/dates';
import { getItineraryDetailsFromSegments, getLegTitle } from '@/helpers/legs';
import { translate } from '@/i18n/translate';
import { getFareConditionsObjectByBrandId } from '@/store/shopping/brandConfigurations';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { getBrands } from '@/store/shopping/catalogs/brands';
import { getCabins } from '@/store/shopping/catalogs/cabins';
import * as flightSummary from '@/store/shopping/flightSummary/selectors';
import { getSelectedOffers, getSummaryMetadataFlightType } from '@/store/shopping/flightSummary/selectors';
import {
  AirlineData,
  BoxWrapper,
  ConditionsTitle,
  ConditionsWrapper,
  Content,
  IconWrapper,
  LargeText,
  LinkWrapper,
  RegularText,
  Row,
  SmallText,
  StopDetailsWrapper,
} from './ItineraryCard.styles';
import { getFlightClass, getLegOffer } from './legOffer';

interface Props {
  /** The flights of the leg: one at least. */
  segments: readonly FlightSegment[];
  /** Its place in the summary. */
  legIndex: number;
}

const codeOf = ({ city, iataCode }: AirportPlace) => city?.iataCode || iataCode;

/** One leg of the stored summary, with what its fare includes. */
export function ItineraryCard({ segments, legIndex }: Props) {
  const navigation = useNavigation();
  const offer = getLegOffer(useSelector(getSelectedOffers), legIndex);
  const brandId = offer?.brandId ?? '';
  const flightClass = getFlightClass(offer, useSelector(getBrands), useSelector(getCabins));
  const fareConditions = getFareConditionsObjectByBrandId(useSelector(flightSummary.mapFareRules), brandId);
  const hasPriority = useSelector(flightSummary.getBrandConfigurations)[brandId]?.skyPriority;
  const title = getLegTitle(useSelector(getSummaryMetadataFlightType), legIndex);
  const itinerary = getItineraryDetailsFromSegments(segments, useSelector(getAirports));
  const { departure, arrival, flightNumber } = itinerary;
  const [first] = segments;

  return (
    <BoxWrapper>
      <Box title={translate('flight-summary.itinerary-card.title')}>
        <Content>
          <AirlineData>
            <SmallText>{`${first?.airline} ${flightNumber}`}</SmallText>
            <AirlineIcon airline={first?.operatingAirline ?? ''} />
            <LargeText>{`${codeOf(departure.airport)} - ${codeOf(arrival.airport)}`}</LargeText>
          </AirlineData>
          <DottedLine />
          <Row>
            <RegularText>{formatCompleteTextDate(departure.date)}</RegularText>
          </Row>
          <DottedLine />
          <Row>
            <RegularText>{translate('flight-summary.flight-class')(...flightClass)}</RegularText>
          </Row>
          <DottedLine />
          <ConditionsWrapper>
            {fareConditions.length > 0 && (
              <ConditionsTitle
                onPress={() => navigation.navigate('FareConditions', { brandId, fareConditions })}
              >
                <RegularText>{translate('flight-summary.booking-conditions')}</RegularText>
                <IconWrapper>
                  <Icon name={IconNames.Question} size={11} />
                </IconWrapper>
              </ConditionsTitle>
            )}
            <FareConditions fareConditions={fareConditions} areDetailsVisible={false} />
          </ConditionsWrapper>
          {hasPriority && (
            <>
              <DottedLine />
              <SkyPriority />
            </>
          )}
          <DottedLine />
          <Row>
            <StopDetailsWrapper>
              <ItineraryCardStopDetails {...departure} />
            </StopDetailsWrapper>
            <StopDetailsWrapper>
              <ItineraryCardStopDetails {...arrival} />
            </StopDetailsWrapper>
          </Row>
        </Content>
        <LinkWrapper>
          <Link
            onPress={() =>
              navigation.navigate('FlightItinerary', {
                segments,
                brandId,
                title,
                headerTitle: translate('flight-summary.your-itinerary-details'),
              })
            }
          >
            {translate('flight-summary.itinerary-card.detail-link')}
          </Link>
        </LinkWrapper>
      </Box>
    </BoxWrapper>
  );
}
