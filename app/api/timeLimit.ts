/** How long an answer is waited for. A phone sets no limit of its own: some networks take a request and stay silent. */
export const timeLimit = 60_000;
