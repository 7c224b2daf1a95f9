import { useState } from 'react';
import { FlatList, Modal } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { Icon } from '../Icon';
import { theme } from '../theme';
import {
  ChosenText,
  ClosedField,
  Outside,
  Panel,
  PanelTitle,
  Row,
  RowText,
  SearchBox,
  Sheet,
  TextFieldWrapper,
} from './DropdownComponent.styles';
import { filterOptions, type ListOption } from './options';
import { LabelText } from './TextInputField.styles';

interface Props {
  label?: string;
  options: readonly ListOption[];
  /** A list of one code, or of none. */
  value?: readonly string[] | null;
  onOptionSelected: (codes: string[]) => void;
  placeholder?: string;
  searchPlaceholder?: string;
  isSearchable?: boolean;
  disabled?: boolean;
  /** Only colours the label. */
  error?: string | null;
  testID?: string;
}

type ListProps = Pick<
  Props,
  'label' | 'options' | 'onOptionSelected' | 'searchPlaceholder' | 'isSearchable'
> & { chosen?: ListOption };

/** There only while the list is open, so each search starts anew. */
function OptionPanel({
  label,
  options,
  chosen,
  onOptionSelected,
  searchPlaceholder,
  isSearchable,
}: ListProps) {
  const { bottom } = useSafeAreaInsets();
  const [search, setSearch] = useState('');
  return (
    <Panel $bottom={bottom} accessibilityViewIsModal>
      <PanelTitle>{label}</PanelTitle>
      {isSearchable && (
        <SearchBox
          accessibilityLabel={searchPlaceholder}
          autoCorrect={false}
          onChangeText={setSearch}
          placeholder={searchPlaceholder}
          value={search}
        />
      )}
      <FlatList
        style={{ maxHeight: 300, flexGrow: 0, flexShrink: 1 }}
        data={filterOptions(options, search)}
        keyExtractor={({ code }) => code}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <Row
            accessibilityRole="button"
            accessibilityState={{ selected: item === chosen }}
            onPress={() => onOptionSelected([item.code])}
          >
            <RowText $chosen={item === chosen}>{item.name}</RowText>
            {item === chosen && <Icon name={IconNames.Check} size={20} color={theme.colors.blue} />}
          </Row>
        )}
      />
    </Panel>
  );
}

/** A choice among few: the list comes up from the bottom, under the thumb. */
export function DropdownComponent({
  label,
  options,
  value,
  onOptionSelected,
  placeholder,
  searchPlaceholder,
  isSearchable = false,
  disabled = false,
  error,
  testID,
}: Props) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  // A list that is lost or on its way would open empty.
  const isClosed = disabled || options.length === 0;
  const chosen = options.find(({ code }) => code === value?.[0]);

  return (
    <TextFieldWrapper>
      <LabelText $disabled={disabled} $invalid={Boolean(error)} testID={`${testID}-label`}>
        {label}
      </LabelText>
      <ClosedField
        accessibilityLabel={label}
        accessibilityState={{ disabled: isClosed, expanded: open }}
        accessibilityValue={{ text: chosen?.name }}
        disabled={isClosed}
        onPress={() => setOpen(true)}
        testID={testID}
      >
        <ChosenText $placeholder={!chosen || disabled}>{chosen?.name ?? placeholder}</ChosenText>
        {options.length > 0 && <Icon name={IconNames.ChevronDown} size={20} color={theme.colors.gray} />}
      </ClosedField>
      <Modal
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        visible={open}
        onRequestClose={close}
      >
        <Sheet>
          <Outside accessibilityLabel={translate('label.close')} accessibilityRole="button" onPress={close} />
          <OptionPanel
            label={label}
            options={options}
            chosen={chosen}
            searchPlaceholder={searchPlaceholder}
            isSearchable={isSearchable}
            onOptionSelected={(codes) => {
              close();
              onOptionSelected(codes);
            }}
          />
        </Sheet>
      </Modal>
    </TextFieldWrapper>
  );
}
