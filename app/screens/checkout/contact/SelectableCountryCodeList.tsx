import { useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import type { SelectableListParams } from '@/components/forms/SelectableListScreen';
import { Icon } from '@/components/Icon';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';

interface CountryOption {
  code: string;
  name: string;
  areaCode: string;
  countryCode: string;
}

interface Props extends Pick<SelectableListParams, 'isSearchable' | 'searchBarPlaceholder'> {
  value: readonly string[];
  options: readonly CountryOption[];
  onOptionSelected: (codes: string[]) => void;
  /** The title of the list. */
  label?: string;
  disabled?: boolean;
  testID?: string;
}

const Row = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  flex-direction: row;
  align-items: center;
  min-height: 44px;
  margin-top: 15px;
  border-bottom-width: 0.5px;
  border-bottom-color: ${({ theme }) => theme.colors.silver};
`;

const CountryCode = styled.Text`
  ${text('regular', 's16', 'blue')}
`;

const AreaCode = styled.Text`
  ${text('regular', 's16', 'gray')}
`;

/** A country with its dialling code: "AR +54". */
export function SelectableCountryCodeList({
  value,
  options,
  onOptionSelected,
  label,
  isSearchable,
  searchBarPlaceholder,
  disabled = false,
  testID,
}: Props) {
  const navigation = useNavigation();
  const chosen = options.find(({ code }) => code === value[0]);
  const open = () =>
    navigation.navigate('SelectableList', {
      options,
      onOptionSelected,
      value,
      headerTitle: label,
      isSearchable,
      searchBarPlaceholder,
    });

  return (
    <Row
      accessibilityLabel={label || translate('form.country-code')}
      accessibilityState={{ disabled }}
      accessibilityValue={{ text: chosen?.name }}
      disabled={disabled}
      onPress={open}
      testID={testID}
    >
      {chosen && <CountryCode>{chosen.countryCode}</CountryCode>}
      <Icon name={IconNames.ChevronDown} size={24} color={disabled ? theme.colors.gray : theme.colors.blue} />
      {chosen && <AreaCode>{chosen.areaCode}</AreaCode>}
    </Row>
  );
}
