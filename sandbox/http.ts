/** What the sandbox gets and gives, over a socket or without one. */
export interface SandboxRequest {
  method: string;
  path: string;
  /** The named pieces of the path, decoded. */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string | undefined>;
  body: unknown;
}

export interface SandboxAnswer {
  status: number;
  /** Sent as JSON. */
  body?: unknown;
  /** Sent as it is, for pages, pictures and documents. */
  raw?: { type: string; content: string | Uint8Array };
  headers?: Record<string, string>;
}

export type Route = (request: SandboxRequest) => SandboxAnswer;

/** By method and path, such as "GET /v1/catalog/countries/:code/provinces". */
export type Routes = Record<string, Route>;

export const ok = (body: unknown): SandboxAnswer => ({ status: 200, body });
