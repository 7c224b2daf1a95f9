import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { CitySuggestion } from '@/api/types/catalogs';
import { noop } from '@/helpers/noop';
import { fetchSuggestions, resetSuggestions } from '@/store/shopping/suggestions';
import type { AppDispatch } from '@/store/types';
import type { CityPickerParams } from '../routes';
import { placeName } from './placeName';
import { addRecentPlace, getRecentPlaces } from './recentPlaces';

/** With fewer letters every second place would match. */
const fewestLetters = 3;

/** What is typed, the places that it finds, and the one that is chosen. */
export function useCityPicker({ value, filterItem, handleLocationChange }: CityPickerParams) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const [text, setText] = useState(placeName(value));
  const [recentPlaces, setRecentPlaces] = useState<CitySuggestion[]>([]);
  const isChosen = useRef(false);
  const first = useRef({ text, taken: [value?.id, filterItem] });

  /** The text whose places could not be had. */
  const [failedText, setFailedText] = useState<string | null>(null);
  const find = useCallback(
    async (typed: string) => {
      setFailedText(null);
      const { success } = await dispatch(fetchSuggestions(typed));
      if (!success) setFailedText(typed);
    },
    [dispatch],
  );

  useEffect(() => {
    const { text: given, taken } = first.current;
    getRecentPlaces().then((places) => setRecentPlaces(places.filter(({ id }) => !taken.includes(id))));
    if (given.length >= fewestLetters) find(given);
  }, [find]);

  const type = (typed: string) => {
    setText(typed);
    if (!typed) dispatch(resetSuggestions());
    else if (typed.length >= fewestLetters) find(typed);
  };

  const choose = async (place: CitySuggestion) => {
    if (isChosen.current) return;
    isChosen.current = true;
    await addRecentPlace(place).catch(noop);
    // Closed meanwhile: nothing was chosen, and there is nothing to go back from.
    if (!navigation.isFocused()) return;
    handleLocationChange(place);
    navigation.goBack();
  };

  return {
    text,
    type,
    choose,
    recentPlaces,
    isSearch: text.length >= fewestLetters,
    hasFailed: failedText === text,
    retry: () => find(text),
  };
}
