/** Resolves once the start-up sequence has made the API client: work that falls due earlier waits for it. */
export let markClientReady: () => void;

export const clientReady = new Promise<void>((resolve) => {
  markClientReady = resolve;
});
