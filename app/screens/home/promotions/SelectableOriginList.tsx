import { useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import { getNames, type ListOption } from '@/components/forms/options';
import { Icon } from '@/components/Icon';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';

const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  column-gap: 4px;
`;

const Label = styled.Text`
  ${text('regular', 's14', 'gray')}
`;

const ValueArea = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  flex-shrink: 1;
  flex-direction: row;
  align-items: center;
  min-height: 44px;
`;

const Value = styled.Text`
  ${text('bold', 's14', 'blue')}
  flex-shrink: 1;
`;

interface TextProps {
  label: string;
  value: string;
  onPress: () => void;
}

export const TextWithTouchable = ({ label, value, onPress }: TextProps) => (
  <Row>
    <Label>{label.trim()}</Label>
    <ValueArea onPress={onPress}>
      <Value>{value}</Value>
      <Icon name={IconNames.ChevronDown} size={26} testID="icon-test" />
    </ValueArea>
  </Row>
);

interface Props {
  label: string;
  value: readonly string[];
  options: readonly ListOption[];
  onOptionSelected: (codes: string[]) => void;
}

/** The city that the promotions leave from: a press opens the list of cities. */
export function SelectableOriginList({ label, value, options, onOptionSelected }: Props) {
  const navigation = useNavigation();
  const choose = () =>
    navigation.navigate('SelectableList', {
      options,
      onOptionSelected,
      value,
      headerTitle: translate('promotions.selector-origin.header'),
    });
  return <TextWithTouchable label={label} value={getNames(options, value)} onPress={choose} />;
}
