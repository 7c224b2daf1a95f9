import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';
import { settings } from '../config/settings';
import { translate } from '../i18n/translate';
import { Icon } from './Icon';
import { IconNames } from './icons';
import { theme } from './theme';

const Space = styled.View<{ $height: number }>`
  height: ${({ $height }) => $height}px;
  align-items: center;
  justify-content: center;
`;

const size = 64;

const Route = styled.View`
  position: absolute;
  width: ${size}px;
  height: ${size}px;
  border: 2px dashed ${({ theme }) => theme.colors.anakiwa};
  border-radius: ${size / 2}px;
`;

// The plane leads the turning box: it sits on its upper edge and so flies around the route.
const orbit = {
  width: size,
  height: size,
  alignItems: 'center',
} as const;

const flight = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: '1.8s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const Plane = styled.View`
  margin-top: -13px;
  padding: 1px;
  border-radius: 13px;
  background-color: ${({ theme }) => theme.colors.white};
`;

/** A plane that circles until the answer is there. */
export const SpinnerLoader = ({ height = 150 }: { height?: number }) => (
  <Space
    $height={height}
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={translate('label.loading')}
  >
    <Route />
    <Animated.View style={[orbit, settings.automatedRun !== 'true' && flight]}>
      <Plane>
        <Icon name={IconNames.AirplaneHorizontal} size={24} color={theme.colors.blue} />
      </Plane>
    </Animated.View>
  </Space>
);
