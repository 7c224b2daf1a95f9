import { type Ref, useState } from 'react';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { applyMask } from './mask';
import { ErrorText, LabelText, StyledInput, Wrapper } from './TextInputField.styles';

export interface FieldProps extends Omit<TextInputProps, 'placeholder' | 'editable' | 'style'> {
  name?: string;
  label?: string;
  error?: string | null;
  placeHolder?: string;
  disabled?: boolean;
  /** "99/99/9999": each 9 is a digit, and only digits can be typed. */
  mask?: string;
  /** Kept free for an icon. */
  endRoom?: number;
  /** Of the whole field. */
  style?: StyleProp<ViewStyle>;
  /** The box: one field hands over to the next. */
  ref?: Ref<TextInput>;
}

/** A finger that lands on the label, or just below the line, still reaches the box. */
const reach = { top: 12, bottom: 6 };

function TextBox({
  disabled = false,
  error,
  endRoom = 0,
  mask,
  onChangeText,
  onFocus,
  onBlur,
  ...box
}: Omit<FieldProps, 'style' | 'label' | 'placeHolder'> & { placeholder: string }) {
  const [focused, setFocused] = useState(false);
  return (
    <Wrapper>
      <StyledInput
        hitSlop={reach}
        {...box}
        {...(mask && { keyboardType: 'number-pad' })}
        onChangeText={mask ? (typed) => onChangeText?.(applyMask(typed, mask)) : onChangeText}
        editable={!disabled}
        onFocus={(event) => {
          onFocus?.(event);
          setFocused(true);
        }}
        onBlur={(event) => {
          onBlur?.(event);
          setFocused(false);
        }}
        $disabled={disabled}
        $invalid={Boolean(error)}
        $focused={focused}
        $endRoom={endRoom}
      />
    </Wrapper>
  );
}

/** A label, a box to type in and, when there is one, the error. */
export function TextInputField({
  label,
  error,
  placeHolder = '',
  disabled = false,
  style,
  ...box
}: FieldProps) {
  return (
    <View style={style}>
      <LabelText $disabled={disabled} $invalid={Boolean(error)}>
        {label}
      </LabelText>
      <TextBox
        accessibilityLabel={label}
        {...box}
        disabled={disabled}
        error={error}
        placeholder={error ? '' : placeHolder}
      />
      {error ? (
        <ErrorText accessibilityLiveRegion="polite" testID={`${box.testID}-error`}>
          {error}
        </ErrorText>
      ) : null}
    </View>
  );
}
