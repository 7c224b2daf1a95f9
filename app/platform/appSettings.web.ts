/** A browser has no such page: its settings stand beside the address. */
export const openAppSettings = async (): Promise<unknown> => undefined;
