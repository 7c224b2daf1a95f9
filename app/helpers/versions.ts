const pieces = (version: string) => version.split('.').map((piece) => Number(piece) || 0);

/** 2.10.0 is greater than 2.9.9, and 2.9 equals 2.9.0. */
export function isVersionGreaterOrEqual(version: string, reference: string): boolean {
  const ours = pieces(version);
  const theirs = pieces(reference);
  for (let i = 0; i < Math.max(ours.length, theirs.length); i++) {
    const difference = (ours[i] ?? 0) - (theirs[i] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return true;
}
