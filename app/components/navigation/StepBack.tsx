import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useHardwareBack } from './useHardwareBack';

/**
 * A screen from which the phone's back button leads one step back, whatever the screens below it do with that
 * button. As the layout of a route: `layout={({ children }) => <StepBack>{children}</StepBack>}`.
 */
export function StepBack({ children }: { children: ReactNode }) {
  useHardwareBack(useNavigation().goBack);
  return children;
}
