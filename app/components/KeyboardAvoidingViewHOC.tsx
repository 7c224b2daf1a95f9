import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ComponentProps, type ReactNode, useContext } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

interface Props extends Pick<ComponentProps<typeof KeyboardAwareScrollView>, 'contentContainerStyle'> {
  /** The scroll view itself, to take a person to the first field in error. */
  innerRef?: ComponentProps<typeof KeyboardAwareScrollView>['ref'];
  testID?: string;
  children?: ReactNode;
}

/** Below the field being typed in, there is room for its error and for a glimpse of the next one. */
const roomBelowField = 48;

/** A form that scrolls: the field being typed in stays above the keyboard. */
export function KeyboardAvoidingViewHOC({ innerRef, testID = 'keyboard-scroll-view', ...content }: Props) {
  // The keyboard covers the tab bar first.
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  return (
    <KeyboardAwareScrollView
      ref={innerRef}
      bottomOffset={roomBelowField}
      extraKeyboardSpace={-tabBar}
      keyboardShouldPersistTaps="handled"
      testID={testID}
      {...content}
    />
  );
}
