import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

const Frame = styled.View<{ $size: number }>`
  width: ${({ $size }) => $size}px;
  height: ${({ $size }) => $size}px;
  align-items: center;
  justify-content: center;
`;

const Sky = styled.View<{ $size: number }>`
  position: absolute;
  width: 100%;
  height: 100%;
  overflow: hidden;
  border-radius: ${({ $size }) => $size / 2}px;
  background-color: ${({ theme }) => theme.colors.anakiwa};
`;

const endless = { animationIterationCount: 'infinite' } as const;

const hover = {
  ...endless,
  animationName: { from: { transform: [{ translateY: -3 }] }, to: { transform: [{ translateY: 3 }] } },
  animationDuration: '1.4s',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/** A cloud crosses the porthole from right to left; it starts on its way, `begun` seconds ago. */
const drift = (size: number, seconds: number, begun: number) =>
  ({
    ...endless,
    animationName: {
      from: { transform: [{ translateX: size }] },
      to: { transform: [{ translateX: -size * 0.5 }] },
    },
    animationDuration: `${seconds}s`,
    animationDelay: `${-begun}s`,
    animationTimingFunction: 'linear',
  }) as const;

const clouds = [
  { top: 0.12, width: 0.3, seconds: 4, begun: 1.4 },
  { top: 0.6, width: 0.42, seconds: 2.6, begun: 0.5 },
  { top: 0.78, width: 0.34, seconds: 3.2, begun: 2.4 },
];

/** An airplane on its way, seen through a porthole. It flies without end, or stands still. */
export const Porthole = ({ size, still = false }: { size: number; still?: boolean }) => (
  <Frame $size={size}>
    <Sky $size={size}>
      {clouds.map(({ top, width, seconds, begun }) => (
        <Animated.Image
          key={top}
          source={require('@/assets/images/loading/cloud.png')}
          style={[
            { position: 'absolute', top: size * top, width: size * width, height: (size * width * 24) / 44 },
            still ? { left: size * top } : drift(size, seconds, begun),
          ]}
        />
      ))}
    </Sky>
    <Animated.Image
      source={require('@/assets/images/loading/airplane.png')}
      style={[{ width: size * 0.96, height: size * 0.96 * 0.4 }, !still && hover]}
    />
  </Frame>
);
