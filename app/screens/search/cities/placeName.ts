import type { CitySuggestion } from '@/api/types/catalogs';

/** A place that a promotion has chosen comes with its city's name alone. */
export const placeName = (place?: CitySuggestion | null): string => place?.display ?? place?.cityName ?? '';
