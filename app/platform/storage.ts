import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts kept on the device. Gives nothing for a key that was never written. */
export const getItem = (key: string, _unused?: unknown): Promise<string | null> => AsyncStorage.getItem(key);

export const setItem = (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text);

export const removeItem = (key: string): Promise<void> => AsyncStorage.removeItem(key);
