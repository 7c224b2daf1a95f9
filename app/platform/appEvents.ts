/** The social network's app events. Its SDK is not part of this build: nothing is tracked. */
export async function allowAdvertiserTracking(): Promise<void> {}
