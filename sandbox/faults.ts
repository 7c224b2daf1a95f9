import type { SandboxAnswer } from './http';

/** What goes wrong on the paths that begin like this one. */
export interface Fault {
  path: string;
  /** The status answered instead of the right answer; 0 for no answer at all. */
  status?: number;
  /** Answered in place of the usual error: a record as JSON, a text as an HTML page. Status 200 if there is none. */
  body?: unknown;
  /** The airline does what it was asked to; only its answer is replaced or lost. */
  done?: boolean;
  /** Milliseconds before the answer. */
  delay?: number;
  /** Before the answer, in a test: see `holdAnswers`. */
  held?: Promise<unknown>;
  /** How many requests it strikes; all of them when not given. */
  times?: number;
}

let faults: Fault[] = [];

export function setFaults(wanted: Fault[]): void {
  faults = wanted.map((fault) => ({ ...fault }));
}

/** Answers wait until the function that this gives is called: nothing in a test races against the clock. */
export function holdAnswers(fault: Fault): () => void {
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  setFaults([{ ...fault, held }]);
  return release;
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Gives the answer that the faults leave of the right one; nothing where there is no answer. */
export async function withFaults(path: string, right: () => SandboxAnswer): Promise<SandboxAnswer | null> {
  const fault = faults.find((candidate) => path.startsWith(candidate.path) && candidate.times !== 0);
  if (!fault) return right();
  if (fault.times) fault.times -= 1;
  if (fault.delay) await wait(fault.delay);
  await fault.held;
  const { status, body } = fault;
  if (status === undefined && body === undefined) return right();
  if (fault.done) right();
  if (status === 0) return null;
  if (typeof body === 'string') return { status: status ?? 200, raw: { type: 'text/html', content: body } };
  return { status: status ?? 200, body: body ?? { statusCode: status, errorMessage: 'SANDBOX_FAULT' } };
}
