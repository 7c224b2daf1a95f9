import type { CitySuggestion } from '@/api/types/catalogs';
import { getItem, setItem } from '@/platform/storage';

const key = '@tovi/recent-searches';
const most = 5;

/** The places chosen lately, the newest first. */
export async function getRecentPlaces(): Promise<CitySuggestion[]> {
  try {
    const places = JSON.parse((await getItem(key)) ?? '[]');
    return Array.isArray(places) ? places : [];
  } catch {
    return [];
  }
}

/** A place that is there already keeps its position, under the finger that looks for it. */
export async function addRecentPlace(place: CitySuggestion): Promise<void> {
  const places = await getRecentPlaces();
  if (places.some(({ id }) => id === place.id)) return;
  await setItem(key, JSON.stringify([place, ...places].slice(0, most)));
}
