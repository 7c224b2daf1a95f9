import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

const Frame = styled.View`
  height: 30px;
  width: 180px;
  align-self: center;
  justify-content: center;
`;

const Track = styled.View`
  height: 4px;
  overflow: hidden;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.alto};
`;

const Bar = styled(Animated.View)`
  width: 60px;
  height: 4px;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

const slide = {
  animationName: {
    '0%': { transform: [{ translateX: -60 }, { scaleX: 0.4 }] },
    '50%': { transform: [{ translateX: 60 }, { scaleX: 1.4 }] },
    '100%': { transform: [{ translateX: 180 }, { scaleX: 0.4 }] },
  },
  animationDuration: '1.6s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** A blue bar that runs along its track without end, or stands still. */
export const LoadingBar = ({ still = false }: { still?: boolean }) => (
  <Frame>
    <Track>
      <Bar style={still ? null : slide} />
    </Track>
  </Frame>
);
