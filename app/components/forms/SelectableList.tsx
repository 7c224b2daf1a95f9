import { useNavigation } from '@react-navigation/native';
import { IconNames } from '@/config/icons';
import { theme } from '../theme';
import { getNames, type ListOption } from './options';
import { TouchableInput } from './TouchableInput';

interface Props {
  options: readonly ListOption[];
  value?: readonly string[] | null;
  onOptionSelected: (codes: string[]) => void;
  label?: string;
  error?: string | null;
  name?: string;
  isMulti?: boolean;
  isSearchable?: boolean;
  searchBarPlaceholder?: string;
  notShowLabelOnHeader?: boolean;
  customHeaderTitle?: string;
  alignTitleLeft?: boolean;
  /** There is nothing to choose: the one option shows, and the form takes it as its value. */
  isOnlyOneOption?: boolean;
  disabled?: boolean;
  editable?: boolean;
  testID?: string;
}

/** A field that shows what was chosen, and opens the list to choose from. */
export function SelectableList({
  options,
  value,
  onOptionSelected,
  label,
  error,
  name,
  isMulti,
  isSearchable,
  searchBarPlaceholder,
  notShowLabelOnHeader = false,
  customHeaderTitle,
  alignTitleLeft,
  isOnlyOneOption = false,
  disabled = false,
  editable = true,
  testID,
}: Props) {
  const navigation = useNavigation();
  // A list that is lost or on its way would open as an empty page.
  const isClosed = isOnlyOneOption || disabled || options.length === 0;
  const open = () =>
    navigation.navigate('SelectableList', {
      options,
      onOptionSelected,
      value,
      name,
      isMulti,
      isSearchable,
      searchBarPlaceholder,
      alignTitleLeft,
      headerTitle: customHeaderTitle || (notShowLabelOnHeader ? '' : label),
    });

  return (
    <TouchableInput
      name={name}
      label={label}
      error={error}
      value={isOnlyOneOption ? (options[0]?.name ?? '') : getNames(options, value)}
      disabled={isClosed}
      editable={editable}
      iconName={isClosed ? undefined : IconNames.ChevronDown}
      colorIcon={theme.colors.gray}
      onPress={open}
      testID={testID}
    />
  );
}
