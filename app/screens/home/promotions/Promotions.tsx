import { memo, useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { useFeatures } from '@/components/FeatureFlags';
import type { ListOption } from '@/components/forms/options';
import { text } from '@/components/theme';
import { EventOrigin } from '@/helpers/analytics/events';
import { type TextKey, translate } from '@/i18n/translate';
import { addCheckoutOrigin } from '@/store/analytics';
import {
  CODE,
  getGeolocatedPromotions,
  getInternationalPromotions,
  getNationalPromotions,
  getOriginOfGeolocatedPromotions,
  getRegionalPromotions,
  type PromotionOffer,
} from '@/store/home/promotions';
import { getGeolocationCode } from '@/store/postbooking/device';
import { getArgentinaIataCodesFromAirports } from '@/store/shopping/catalogs/airports';
import type { AppDispatch, RootState } from '@/store/types';
import { Carousel } from './Carousel';
import { gap } from './cardSize';
import { SelectableOriginList } from './SelectableOriginList';

const SectionTitle = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's13', 'doveGray')}
  letter-spacing: 0.5px;
  text-transform: uppercase;
  margin: 0 ${gap}px;
`;

const OriginRow = styled.View`
  margin: 0 ${gap}px 4px;
`;

interface SectionProps {
  title: TextKey;
  items: readonly PromotionOffer[];
  /** How a purchase that starts here is said to have begun. */
  origin?: string;
}

const Section = memo(({ title, items, origin = EventOrigin.OFFER }: SectionProps) => {
  const dispatch = useDispatch<AppDispatch>();
  if (items.length === 0) return null;
  return (
    <>
      <SectionTitle>{translate(title)}</SectionTitle>
      <Carousel items={items} onItemClick={() => dispatch(addCheckoutOrigin(origin))} />
    </>
  );
});

/** The cities to choose from, by name. One that is no city of ours is not listed; without our cities, none is. */
function useOriginOptions(origins: readonly string[]): ListOption[] {
  const cities = useSelector(getArgentinaIataCodesFromAirports);
  return useMemo(
    () =>
      origins
        .flatMap((code) => cities.find((city) => city.code === code) ?? [])
        .sort((a, b) => a.name.localeCompare(b.name)),
    [origins, cities],
  );
}

/** The promotions from the city that the traveller chose, then the market's. */
export function Promotions() {
  const { geolocated_offers: geolocated } = useFeatures();
  const closest = useSelector(getGeolocationCode);
  const origins = useSelector(getOriginOfGeolocatedPromotions);
  const options = useOriginOptions(origins);
  const [origin, setOrigin] = useState<string[]>([CODE.BUE]);
  const fromOrigin = useSelector((state: RootState) => getGeolocatedPromotions(state, origin));
  const national = useSelector((state: RootState) => getNationalPromotions(state, geolocated));
  const regional = useSelector((state: RootState) => getRegionalPromotions(state, geolocated));
  const international = useSelector((state: RootState) => getInternationalPromotions(state, geolocated));

  // Where the traveller is wins over an earlier choice.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the origins only come once, before this
  useEffect(() => {
    if (closest && origins.includes(closest[0] ?? '')) setOrigin(closest);
  }, [closest]);

  return (
    <>
      {geolocated && (
        <>
          {options.length > 0 && (
            <OriginRow>
              <SelectableOriginList
                label={translate('promotions.selector-origin.label')}
                value={origin}
                options={options}
                onOptionSelected={setOrigin}
              />
            </OriginRow>
          )}
          <Section
            title="promotions.geolocated-flights"
            items={fromOrigin}
            origin={EventOrigin.GEOLOCATED_OFFER}
          />
        </>
      )}
      <Section title="promotions.national-flights" items={national} />
      <Section title="promotions.regional-flights" items={regional} />
      <Section title="promotions.international-flights" items={international} />
    </>
  );
}
