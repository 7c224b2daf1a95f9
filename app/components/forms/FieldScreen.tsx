import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import type { TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { Icon } from '../Icon';
import { Screen } from '../Screen';
import { theme } from '../theme';
import {
  ActionButtonText,
  ActionButtonWrapper,
  FieldScreenHeader,
  FieldScreenWrapper,
  HeaderRow,
  IconWrapper,
} from './FieldScreen.styles';
import { SearchBar } from './SearchBar';

interface Props {
  value?: string;
  placeholder?: string;
  /** Empties the value; there only while it holds something. */
  actionButtonText?: string;
  onValueChange?: (text: string) => void;
  shouldNotBlockOnError?: boolean;
  bottomColor?: string;
  children?: ReactNode;
}

/** The frame of a picker that covers the screen: dates, passengers, cities. */
export function FieldScreen({
  value,
  placeholder,
  actionButtonText,
  onValueChange,
  shouldNotBlockOnError,
  bottomColor = theme.colors.white,
  children,
}: Props) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const field = useRef<TextInput>(null);

  const clear = () => {
    onValueChange?.('');
    field.current?.focus();
  };

  return (
    <Screen bottom color={bottomColor} shouldNotBlockOnError={shouldNotBlockOnError}>
      <FieldScreenWrapper>
        <FieldScreenHeader $top={Math.max(55, top + 8)}>
          <HeaderRow>
            <IconWrapper>
              <Icon
                name={IconNames.Close}
                size={30}
                color={theme.colors.gray}
                onPress={() => navigation.goBack()}
                accessibilityLabel={translate('label.close')}
              />
            </IconWrapper>
            {value ? (
              <ActionButtonWrapper onPress={clear}>
                <ActionButtonText>{actionButtonText}</ActionButtonText>
              </ActionButtonWrapper>
            ) : null}
          </HeaderRow>
          <SearchBar ref={field} value={value} placeholder={placeholder} onValueChange={onValueChange} />
        </FieldScreenHeader>
        {children}
      </FieldScreenWrapper>
    </Screen>
  );
}
