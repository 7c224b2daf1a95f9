import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { Screen } from './Screen';
import { SpinnerLoader } from './SpinnerLoader';

const LoaderWrapper = styled.View`
  position: absolute;
  width: 100%;
  height: 100%;
  z-index: 10;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.shadows.white80};
`;

/** Covers the screen: nothing under it can be pressed. */
export const ScreenLoader = () => (
  <LoaderWrapper>
    <SpinnerLoader />
  </LoaderWrapper>
);

/** A `Screen` that waits for a request. */
export const ScreenWithLoader = ({
  isLoading = false,
  children,
  ...screen
}: ComponentProps<typeof Screen> & { isLoading?: boolean }) => (
  <Screen {...screen}>
    {children}
    {isLoading && <ScreenLoader />}
  </Screen>
);
