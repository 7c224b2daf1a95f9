import { buildConfig } from '@/config/buildConfig';

/** In the browser the sandbox hands out the flags; one that it doesn't name keeps its default. */
export async function loadRemoteFlags(
  defaults: Record<string, unknown>,
  _minimumInterval: number,
): Promise<Record<string, string>> {
  const answer = await fetch(`${buildConfig.API_BASE_URL}/flags`);
  const flags: Record<string, unknown> = { ...defaults, ...(await answer.json()) };
  return Object.fromEntries(
    Object.entries(flags).map(([name, value]) => [
      name,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
}
