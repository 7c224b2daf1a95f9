import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

/** Where people look for what they saved: the phone's downloads or, on an iPhone, the app's documents. */
export const savedFilesFolder = (): string =>
  Platform.OS === 'android' ? 'file:///sdcard/Download' : Paths.document.uri;

export const fileExists = async (folder: string, name: string): Promise<boolean> =>
  new File(folder, name).exists;

export async function writeFile(folder: string, name: string, content: Uint8Array): Promise<void> {
  // The folder makes the file: outside the app's own folders, a file that is not there can't be written to.
  const file = new Directory(folder).createFile(name, null);
  try {
    file.write(content);
  } catch (failure) {
    // On a full phone, half a boarding pass must not stay behind.
    if (file.exists) file.delete();
    throw failure;
  }
}
