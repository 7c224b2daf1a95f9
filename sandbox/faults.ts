import type { SandboxAnswer } from './http';

/** What goes wrong on the paths that begin like this one. */
export interface Fault {
  path: string;
  /** The status answered instead of the right answer; 0 for no answer at all. */
  status?: number;
  /** Milliseconds before the answer. */
  delay?: number;
  /** How many requests it strikes; all of them when not given. */
  times?: number;
}

let faults: Fault[] = [];

export function setFaults(wanted: Fault[]): void {
  faults = wanted.map((fault) => ({ ...fault }));
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Gives the answer that the faults leave of the right one; nothing where there is no answer. */
export async function withFaults(path: string, right: () => SandboxAnswer): Promise<SandboxAnswer | null> {
  const fault = faults.find((candidate) => path.startsWith(candidate.path) && candidate.times !== 0);
  if (!fault) return right();
  if (fault.times) fault.times -= 1;
  if (fault.delay) await wait(fault.delay);
  if (fault.status === undefined) return right();
  return fault.status === 0
    ? null
    : { status: fault.status, body: { statusCode: fault.status, errorMessage: 'SANDBOX_FAULT' } };
}
