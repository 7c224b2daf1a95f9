// A browser has no safe place for a secret: it is kept for the visit only.
const secrets = new Map<string, string>();

export const getSecret = async (key: string): Promise<string | null> => secrets.get(key) ?? null;

export const setSecret = async (key: string, text: string): Promise<void> => {
  secrets.set(key, text);
};

export const deleteSecret = async (key: string): Promise<void> => {
  secrets.delete(key);
};
