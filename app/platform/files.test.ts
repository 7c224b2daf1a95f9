import { File } from 'expo-file-system';
import { fileExists, savedFilesFolder, writeFile } from './files';

test('a file that does not fit on the phone leaves nothing behind', async () => {
  const write = jest.spyOn(File.prototype, 'write').mockImplementation(() => {
    throw new Error('ENOSPC');
  });
  await expect(writeFile(savedFilesFolder(), 'pase.pdf', new Uint8Array([1]))).rejects.toThrow('ENOSPC');
  expect(await fileExists(savedFilesFolder(), 'pase.pdf')).toBe(false);
  write.mockRestore();
});
