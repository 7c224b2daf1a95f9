import type { RouteProp } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { headerRight, headerTitle, navigationHeaderScreen } from '../navigation/headers';
import { Screen } from '../Screen';
import { theme } from '../theme';
import { OptionList, type OptionListHandle } from './OptionList';
import { filterOptions, type ListOption } from './options';
import { SearchBar } from './SearchBar';

export interface SelectableListParams {
  options: readonly ListOption[];
  value?: readonly string[] | null;
  /** Called once, with the choice that was confirmed. */
  onOptionSelected: (codes: string[]) => void;
  isMulti?: boolean;
  isSearchable?: boolean;
  searchBarPlaceholder?: string;
  headerTitle?: string;
  alignTitleLeft?: boolean;
  name?: string;
}

type SelectableListRoutes = { SelectableList: SelectableListParams };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SelectableListRoutes {}
  }
}

/** Options to choose from, on a screen of their own. Only "Aceptar" hands over the choice. */
export function SelectableListScreen({
  route,
}: {
  route: RouteProp<SelectableListRoutes, 'SelectableList'>;
}) {
  const { options, value, onOptionSelected, isMulti, isSearchable, searchBarPlaceholder } = route.params;
  const { headerTitle: title, alignTitleLeft } = route.params;
  const navigation = useNavigation();
  const list = useRef<OptionListHandle>(null);
  const [search, setSearch] = useState('');

  useLayoutEffect(() => {
    const confirm = () => {
      list.current?.onButtonPressed();
      navigation.goBack();
    };
    navigation.setOptions({
      ...navigationHeaderScreen({ headerLeftOnPress: () => navigation.goBack() }),
      headerShown: true,
      headerTitle: () => headerTitle(title),
      headerTitleAlign: alignTitleLeft ? 'left' : 'center',
      headerRight: () => headerRight({ headerRightOnPress: confirm }),
      headerShadowVisible: !isSearchable,
    });
  }, [navigation, title, alignTitleLeft, isSearchable]);

  return (
    <Screen bottom color={theme.colors.white}>
      {isSearchable && (
        <SearchBar placeholder={searchBarPlaceholder} value={search} onValueChange={setSearch} />
      )}
      <OptionList
        ref={list}
        options={filterOptions(options, search)}
        selectedOptions={value}
        isMulti={isMulti}
        onOptionSelected={onOptionSelected}
      />
    </Screen>
  );
}
