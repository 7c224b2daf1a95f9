/** The browser saves where it always does, and finds a free name by itself. */
export const savedFilesFolder = (): string => '';

export const fileExists = async (): Promise<boolean> => false;

export async function writeFile(
  _folder: string,
  name: string,
  content: Uint8Array<ArrayBuffer>,
): Promise<void> {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([content]));
  link.download = name;
  link.click();
  // The browser reads it after this: it is let go of when that is done.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
