import { noop } from '@/helpers/noop';
import { Icon } from './Icon';
import { theme } from './theme';

interface Props {
  name?: string;
  size?: number;
  color?: string;
  onPress?: () => void;
  left?: number;
  testID?: string;
  accessibilityLabel?: string;
}

export const ButtonIcon = ({
  name = 'chevron-left',
  size = 24,
  color = theme.colors.blue,
  onPress = noop,
  testID = 'chevron-left',
  ...rest
}: Props) => <Icon {...rest} name={name} size={size} color={color} onPress={onPress} testID={testID} />;
