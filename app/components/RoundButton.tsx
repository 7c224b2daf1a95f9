import styled from 'styled-components/native';
import { Icon } from './Icon';
import { ShadowBox } from './ShadowBox';
import { theme } from './theme';

interface Props {
  icon?: string;
  size?: number;
  /** In degrees. */
  rotation?: number;
  onPress?: () => void;
  accessibilityLabel?: string;
}

const ButtonWrapper = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', hitSlop: 6 })``;

const ButtonShadow = styled(ShadowBox)`
  width: 35px;
  height: 35px;
  align-items: center;
  justify-content: center;
  border-radius: 18px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const ButtonLabel = styled.View<{ $rotation: number }>`
  transform: rotate(${({ $rotation }) => $rotation}deg);
`;

export const RoundButton = ({ icon, size = 20, rotation = 0, onPress, accessibilityLabel }: Props) => (
  <ButtonWrapper onPress={onPress} accessibilityLabel={accessibilityLabel} testID="button-wrapper">
    <ButtonShadow testID="button-shadow">
      <ButtonLabel $rotation={rotation} testID="button-label">
        {icon && <Icon name={icon} size={size} color={theme.colors.astral} testID="button-icon" />}
      </ButtonLabel>
    </ButtonShadow>
  </ButtonWrapper>
);
