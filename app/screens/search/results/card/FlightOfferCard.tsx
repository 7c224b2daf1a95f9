import { Fragment, memo } from 'react';
import { useSelector } from 'react-redux';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { formatDepartureDate } from '@/helpers/dates';
import { capitalize } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { getSearchMetadataResultType } from '@/store/shopping/searchResults';
import type { RootState } from '@/store/types';
import { type OfferGroup, resultTypes } from '../offerGroups';
import { getSelectedOffer } from '../offerSelectors';
import { BrandedFlightOfferFares } from './BrandedFlightOfferFares';
import { CommonFlightOfferFares } from './CommonFlightOfferFares';
import type { FareChoice } from './FamilyFares';
import { BestOffer, BestOfferText, Card, LegDate, LegHeader, LegName } from './FlightOfferCard.styles';
import { FlightOfferDetails } from './FlightOfferDetails';

const BestOfferHeader = () => (
  <BestOffer>
    <Icon name={IconNames.BestOffer} size={16} color={theme.colors.white} />
    <BestOfferText>{translate('label.we-offer-you-the-best-flight')}</BestOfferText>
  </BestOffer>
);

/** In a trip with several destinations: which leg this is, and its day. */
const FlightOfferHeader = ({ index, departureDate }: { index: number; departureDate: string }) => (
  <LegHeader>
    <Icon name={IconNames.AirplaneUp} size={18} />
    <LegName>{`${capitalize(translate('label.leg'))} ${index + 1}`}</LegName>
    <LegDate>{formatDepartureDate(departureDate)}</LegDate>
  </LegHeader>
);

/** The fare of this group that is chosen for its direction. */
const getSelectedId = (state: RootState, { offers }: OfferGroup, inbound: boolean) => {
  const selected = getSelectedOffer(state, inbound);
  return offers.find(({ id }) => id === selected?.id)?.id;
};

interface Props extends Omit<FareChoice, 'selectedId'> {
  amount: number;
  isLowest: boolean;
  opened: boolean;
  onToggle: (id: string) => void;
}

/** An itinerary with its fares. */
export const FlightOfferCard = memo((props: Props) => {
  const { offer, inbound } = props;
  const isWhole = useSelector(getSearchMetadataResultType) === resultTypes.MULTIDESTINY;
  const selectedId = useSelector((state: RootState) => getSelectedId(state, offer, inbound));
  const Fares = isWhole ? CommonFlightOfferFares : BrandedFlightOfferFares;
  return (
    <Card $selected={Boolean(selectedId)} $best={offer.bestOffer} testID="flight-offer-card">
      {offer.bestOffer && <BestOfferHeader />}
      {offer.legs.map((leg, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a leg is known by its place in the trip
        <Fragment key={index}>
          {isWhole && <FlightOfferHeader index={index} departureDate={leg.departure} />}
          <FlightOfferDetails leg={leg} legIndex={index} inbound={inbound} />
        </Fragment>
      ))}
      <Fares {...props} selectedId={selectedId} />
    </Card>
  );
});
