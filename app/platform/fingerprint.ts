/**
 * The device fingerprint that helps the bank to tell a traveller from a thief. Its SDK is not public:
 * this one takes everything and does nothing. A build that has the SDK puts it behind these two functions.
 */
interface FingerprintService {
  init(settings: { organisation: string; host: string }): Promise<void>;
  /** Resolves when the service has taken the session of a purchase. */
  setSession(id: string): Promise<void>;
}

export const fingerprint: FingerprintService = {
  init: async () => {},
  setSession: async () => {},
};
