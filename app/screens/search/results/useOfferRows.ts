import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { getFilters } from '@/store/shopping/searchFilters';
import type { FareOffer } from '@/store/shopping/searchResults';
import type { RootState } from '@/store/types';
import type { OfferGroup } from './offerGroups';
import { amountToShow, getPages, getValidGroups } from './shownOffers';
import { useFareSearch } from './useFareSearch';

/** What the traveller has done to a list, by the ids of its groups. It is forgotten when the list closes. */
interface View {
  pages: number;
  /** Whose fares are listed. */
  opened: readonly string[];
  /** Whose fares were pressed since the screen came to the front. */
  pressed: readonly string[];
}

const fresh: View = { pages: 1, opened: [], pressed: [] };
const none: OfferGroup[] = [];

/** The cards of a direction, as many as are asked for, and how many the next press brings. */
export function useOfferRows(
  { opened, groups = none }: { opened: boolean; groups?: OfferGroup[] },
  inbound: boolean,
  onFare: (fare: FareOffer, inbound: boolean) => void,
) {
  const [view, setView] = useState(fresh);
  if (!opened && view !== fresh) setView(fresh);
  useFocusEffect(
    useCallback(() => setView((last) => (last.pressed.length > 0 ? { ...last, pressed: [] } : last)), []),
  );

  const search = useFareSearch(inbound);
  const { miles_and_currency: canMix } = useFeatures();
  const inLeastMiles = useSelector((state: RootState) => Boolean(getFilters(state).awardBooking)) && canMix;
  const priced = useMemo(() => {
    const valid = getValidGroups(groups, search);
    const amounts = valid.map((group) => amountToShow(group, inLeastMiles));
    const lowest = Math.min(...amounts);
    return valid.map((offer, index) => {
      const amount = amounts[index] ?? 0;
      return { offer, amount, isLowest: valid.length > 1 && amount === lowest };
    });
  }, [groups, search, inLeastMiles]);

  const onToggle = useCallback((id: string) => {
    setView((last) => ({
      ...last,
      opened: last.opened.includes(id) ? last.opened.filter((other) => other !== id) : [...last.opened, id],
    }));
  }, []);
  const onFarePress = useCallback(
    (fare: FareOffer, groupId: string) => {
      setView((last) => ({ ...last, pressed: [...last.pressed, groupId] }));
      onFare(fare, inbound);
    },
    [onFare, inbound],
  );
  const onMore = useCallback(() => setView((last) => ({ ...last, pages: last.pages + 1 })), []);

  const { shown, remaining } = getPages(priced, view.pages);
  return {
    cards: shown.map((card) => ({
      ...card,
      inbound,
      opened: view.opened.includes(card.offer.id),
      wasPressed: view.pressed.includes(card.offer.id),
      onToggle,
      onFarePress,
    })),
    remaining,
    onMore,
  };
}
