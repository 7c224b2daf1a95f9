import type { ReactNode } from 'react';
import { HeaderImage } from '@/components/HeaderImage';
import { images } from '@/components/images';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { ScreenWithLoader } from '@/components/ScreenLoader';

interface Props {
  color: string;
  isLoading?: boolean;
  children?: ReactNode;
}

/** The frame of the flight status: a picture, and what there is to tell or to ask below it. */
export const FlightStatusScreenContainer = ({ color, isLoading = false, children }: Props) => (
  <ScreenWithLoader bottom color={color} isLoading={isLoading}>
    <KeyboardAvoidingViewHOC>
      <HeaderImage asset={images.flight_status_header} />
      {children}
    </KeyboardAvoidingViewHOC>
  </ScreenWithLoader>
);
