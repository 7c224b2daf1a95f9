import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { Icon } from '@/components/Icon';
import { Link } from '@/components/Link';
import { theme } from '@/components/theme';
import { currencyTitles, isMiles } from '@/config/currencies';
import { IconNames } from '@/config/icons';
import { amountText } from '@/helpers/formattedAmount';
import { isEmpty } from '@/helpers/isEmpty';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { getFareConditionsObjectByBrandId } from '@/store/shopping/brandConfigurations';
import { getBrandsColorsByCode, getBrandsNamesByCode } from '@/store/shopping/catalogs/brands';
import { getCurrencyLabelByCode } from '@/store/shopping/flightSummary/selectors';
import * as searchResults from '@/store/shopping/searchResults';
import { type FareOffer, getSearchResultsFareRules } from '@/store/shopping/searchResults';
import type { OfferGroup } from '../offerGroups';
import { splitOffers } from '../shownOffers';
import { useFareSearch } from '../useFareSearch';
import {
  Amount,
  Condition,
  Conditions,
  Currency,
  Description,
  Family,
  Included,
  Line,
  Name,
  Panel,
  Price,
  Row,
  Rows,
  Small,
  Title,
} from './FamilyFares.styles';

export interface FareChoice {
  offer: OfferGroup;
  inbound: boolean;
  /** The fare of this group that is chosen. */
  selectedId?: string;
  /** One of its fares was pressed since the results came to the front. */
  wasPressed: boolean;
  onFarePress: (fare: FareOffer, groupId: string) => void;
}

const texts = 'milesAndCurrency.search-results';

/** What the family includes, sign by sign: what it doesn't is pale. The conditions say it in words. */
function IncludedSigns({ brand, color }: { brand?: string; color: string }) {
  const conditions = getFareConditionsObjectByBrandId(useSelector(searchResults.mapFareRules), brand);
  if (conditions.length === 0) return null;
  const included = conditions.flatMap(({ enabled, details }) => (enabled && details) || []);
  return (
    <Included accessible accessibilityLabel={included.join(' ')}>
      {conditions.map(({ fareId, iconName, enabled }) => (
        <Condition key={fareId} $enabled={enabled}>
          <Icon name={iconName} size={16} color={color} />
        </Condition>
      ))}
    </Included>
  );
}

interface FareRowProps {
  fare: FareOffer;
  selected: boolean;
  onPress: () => void;
  children: (color: string) => ReactNode;
}

/** One fare family. The catalog gives it its name and colour. */
function FareRow({ fare: { brand = '' }, selected, onPress, children }: FareRowProps) {
  const name = useSelector(getBrandsNamesByCode)[brand];
  const brandColor = useSelector(getBrandsColorsByCode)[brand];
  if (!name && !brandColor) return null;
  const background = brandColor ?? theme.colors.blue;
  const color = selected ? background : theme.colors.white;
  return (
    <Row
      $color={background}
      $selected={selected}
      accessibilityRole="button"
      accessibilityState={{ selected }}
      onPress={onPress}
      testID={name}
    >
      <Family>
        <Line>
          <Name $color={color} testID="branded-offer">
            {name}
          </Name>
          {selected && <Icon name={IconNames.Checkbox} size={16} left={6} color={color} />}
        </Line>
        <IncludedSigns brand={brand} color={color} />
      </Family>
      <Price>{children(color)}</Price>
    </Row>
  );
}

/** The fare families of one itinerary, each with its price. */
export function FamilyFares({ offer, inbound, selectedId, wasPressed, onFarePress }: FareChoice) {
  const navigation = useNavigation();
  const search = useFareSearch(inbound);
  const hasRules = !isEmpty(useSelector(getSearchResultsFareRules));
  const {
    defaultOffers = [],
    milesOffers = [],
    milesAndCurrencyOffers = [],
  } = splitOffers(offer.offers, search);
  // A fare in miles counts as chosen once it was pressed on this visit: the miles may have changed meanwhile.
  const showsChoice = wasPressed || !isMiles(search.currency);

  const rows = (fares: FareOffer[], price: (fare: FareOffer, color: string) => ReactNode) =>
    fares.length > 0 && (
      <Rows>
        {fares.map((fare) => (
          <FareRow
            key={fare.id}
            fare={fare}
            selected={showsChoice && fare.id === selectedId}
            onPress={() => onFarePress(fare, offer.id)}
          >
            {(color) => price(fare, color)}
          </FareRow>
        ))}
      </Rows>
    );

  return (
    <Panel>
      {milesOffers.length > 0 && (
        <>
          <Title>{translate(`${texts}.miles-offers.title`)}</Title>
          <Description>{translate(`${texts}.miles-offers.description`)}</Description>
        </>
      )}
      {rows([...milesOffers, ...defaultOffers], (fare, color) => (
        <>
          <Amount $color={color}>
            {amountText(fare.total, search.currency)}{' '}
            <Currency>{getCurrencyLabelByCode(search.currency)}</Currency>
          </Amount>
          {search.mixesMiles && (
            <Small
              $color={color}
            >{`${translate(`${texts}.miles-offers.taxes-currency-label`)}${fare.taxes ?? ''}`}</Small>
          )}
          {fare.lowAvailability && (
            <Small $color={color}>{translate('flight-offer-card.available-seats')(fare.seats ?? 0)}</Small>
          )}
        </>
      ))}
      {milesAndCurrencyOffers.length > 0 && (
        <>
          <Title>{translate(`${texts}.miles-and-currency-offers.title`)}</Title>
          <Description>{translate(`${texts}.miles-and-currency-offers.description`)}</Description>
        </>
      )}
      {rows(milesAndCurrencyOffers, (fare, color) => (
        <>
          <Amount $color={color}>
            <Currency>{translate(`${texts}.miles-and-currency-offers.minimum-miles-label`)}</Currency>{' '}
            {numberWithDot(fare.requiredMinMiles)} <Currency>{currencyTitles.MILES}</Currency>
          </Amount>
          <Small $color={color}>{translate(`${texts}.miles-and-currency-offers.taxes-currency-label`)}</Small>
        </>
      ))}
      {hasRules && (
        <Conditions>
          <Link size={theme.sizes.s14} onPress={() => navigation.navigate('FareRules')}>
            {translate('label.see-conditions')}
          </Link>
        </Conditions>
      )}
    </Panel>
  );
}
