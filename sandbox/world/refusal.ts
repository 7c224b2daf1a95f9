import type { ServerError } from '../../app/api/types/errors';
import type { SandboxAnswer } from '../http';

/** What the check-in service says in place of doing what it was asked. */
export class Refusal extends Error {
  readonly answer: SandboxAnswer;

  constructor(body: ServerError | string) {
    super('refused');
    this.answer =
      typeof body === 'string'
        ? { status: 400, raw: { type: 'text/plain', content: body } }
        : { status: 400, body: { statusCode: 400, ...body } satisfies ServerError };
  }
}

export function refuse(key: string, errorMessage?: string): never {
  throw new Refusal({ errorMessage, errorMessages: [key], description: [key] });
}
