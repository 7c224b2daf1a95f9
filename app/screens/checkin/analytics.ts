import { FlowEvent, TypeEvent } from '@/helpers/analytics/events';

/** What every event of the check-in says of itself. */
export const pressed = { type: TypeEvent.UI_INTERACTION, flow: FlowEvent.CHECK_IN };
export const viewed = { type: TypeEvent.SCREEN_VIEW, flow: FlowEvent.CHECK_IN };
