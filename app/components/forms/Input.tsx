import styled from 'styled-components/native';
import { getPlatform } from '@/config/buildConfig';
import { Icon } from '../Icon';
import { theme } from '../theme';
import { type FieldProps, TextInputField } from './TextInputField';

interface Props extends FieldProps {
  /** At the field's right end. */
  iconName?: string;
  colorIcon?: string;
  onIconPress?: () => void;
}

const iconTop = getPlatform() === 'android' ? 34 : 26;

const InputWrapper = styled.View`
  flex-direction: row;
  justify-content: flex-end;
`;

const TextFieldWrapper = styled.View`
  flex: 1;
  padding: 10px 0;
`;

const IconContainer = styled.View`
  position: absolute;
  top: ${iconTop}px;
  right: 0;
`;

/** The text field of every form. */
export const Input = ({ iconName, colorIcon = theme.colors.blue, onIconPress, ...field }: Props) => (
  <InputWrapper>
    <TextFieldWrapper>
      <TextInputField {...field} endRoom={iconName ? 32 : 0} />
    </TextFieldWrapper>
    {iconName && (
      <IconContainer>
        <Icon
          name={iconName}
          size={26}
          color={colorIcon}
          onPress={onIconPress}
          testID="icon-test"
          accessibilityLabel={onIconPress && field.label}
        />
      </IconContainer>
    )}
  </InputWrapper>
);
