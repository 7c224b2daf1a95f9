import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

// The phone's secure storage takes letters, digits, ".", "-" and "_" in a name.
const nameOf = (key: string) => key.replace(/[^\w.-]/g, '_');

export const getSecret = (key: string): Promise<string | null> => getItemAsync(nameOf(key));

export const setSecret = (key: string, text: string): Promise<void> => setItemAsync(nameOf(key), text);

export const deleteSecret = (key: string): Promise<void> => deleteItemAsync(nameOf(key));
