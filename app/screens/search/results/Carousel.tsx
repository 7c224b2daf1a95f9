import { cloneElement, type ReactElement } from 'react';
import { Animated, Platform } from 'react-native';
import styled from 'styled-components/native';
import type { SearchLeg } from '@/store/shopping/searchFilters';

const pageWidth = 250;
const dotSize = 8;

const Frame = styled.View`
  width: ${pageWidth}px;
`;

const Page = styled.View`
  width: ${pageWidth}px;
`;

const Dots = styled.View`
  flex-direction: row;
  justify-content: center;
  column-gap: 10px;
  margin-top: 6px;
`;

const Dot = styled.View`
  width: ${dotSize}px;
  height: ${dotSize}px;
  overflow: hidden;
  border-radius: ${dotSize / 2}px;
  background-color: ${({ theme }) => theme.colors.alto};
`;

const Marker = styled(Animated.View)`
  width: ${dotSize}px;
  height: ${dotSize}px;
  border-radius: ${dotSize / 2}px;
  background-color: ${({ theme }) => theme.colors.astral};
`;

/** One for all: the pages of both directions are at the same leg. */
const offset = new Animated.Value(0);
const followOffset = Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
  useNativeDriver: Platform.OS !== 'web',
});

/** The marker passes from dot to dot with the pages. */
const markerAt = (index: number) =>
  offset.interpolate({
    inputRange: [pageWidth * (index - 1), pageWidth * (index + 1)],
    outputRange: [-dotSize, dotSize],
    extrapolate: 'clamp',
  });

interface Props {
  legs: readonly SearchLeg[];
  /** Drawn once a leg, which it is given as `leg`. */
  children: ReactElement<{ leg: SearchLeg }>;
}

/** A page for each leg of a trip. */
export const Carousel = ({ legs, children }: Props) => (
  <Frame>
    <Animated.ScrollView
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={followOffset}
    >
      {legs.map((leg, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a leg is known by its place in the trip
        <Page key={index}>{cloneElement(children, { leg })}</Page>
      ))}
    </Animated.ScrollView>
    <Dots>
      {legs.map((_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: as above
        <Dot key={index} testID="carousel-dot">
          <Marker style={{ transform: [{ translateX: markerAt(index) }] }} />
        </Dot>
      ))}
    </Dots>
  </Frame>
);
