import type { SelectableListParams } from '@/components/forms/SelectableListScreen';
import type { routeOfState } from './machine/routeOfState';

/** The road of a check-in. The flow machine leads along it: screens send it events, and don't navigate. */
export type CheckInRoutes = Record<(typeof routeOfState)[keyof typeof routeOfState], undefined> & {
  SelectableList: SelectableListParams;
};
