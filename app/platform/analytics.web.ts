import type { EventParameters } from './analytics';

/** What would have been sent, for whoever wants to look: the browser journeys do. */
const events: { name: string; parameters?: EventParameters }[] = [];
Object.assign(globalThis, { analyticsEvents: events });

export async function logEvent(name: string, parameters?: EventParameters): Promise<void> {
  events.push({ name, parameters });
}
