/*
 * Tests how boarding passes are saved as files: the numbering of names, blocked names, a denied
 * permission, a refused request and the name taken from the header. The downloads run through one
 * test store and write into one folder, so the order counts: the first test leaves three files
 * behind, and the next ones go on from there.
 */
import { File } from 'expo-file-system';
import * as files from '@/platform/files';
import { mayWriteFiles } from '@/platform/writePermission';
import { startInTest } from '@/store/startInTest';
import {
  filenameOf,
  findUniqueFilename,
  getDownloadBoardingPass,
  isDownloadBoardingPassError,
} from './downloadBoardingPass';

// Granted unless a test says otherwise. Jest lifts this call above the imports, so the code under
// test gets the mock.
jest.mock('@/platform/writePermission', () => ({ mayWriteFiles: jest.fn(async () => true) }));

const { store } = startInTest();
const { savedFilesFolder } = files;
const request = { pnr: 'hechos', lastName: 'NUNEZ', screen: 'Booking' };
const saved = (name: string) => new File(savedFilesFolder(), name);

test('each download is a file of its own', async () => {
  // Every round finds the files of the rounds before it, which moves the name on to _1 and _2.
  for (const name of ['BP_HECHOS.pdf', 'BP_HECHOS_1.pdf', 'BP_HECHOS_2.pdf']) {
    expect(saved(name).exists).toBe(false);
    expect(await store.dispatch(getDownloadBoardingPass(request))).toEqual({ status: 'success' });
    expect(saved(name).textSync()).toMatch(/^%PDF-1\.4.*%%EOF\n$/s);
  }
});

test('a name that a file of an earlier installation blocks gives way to the next number', async () => {
  // Taken before the spy is set, so that the mock can still write the other names.
  const { writeFile } = files;
  const write = jest.spyOn(files, 'writeFile').mockImplementation(async (folder, name, content) => {
    // The bare name, _1 and _2 are taken, so _3 is tried first; its write fails and the save has
    // to reach _4.
    if (name === 'BP_HECHOS_3.pdf') throw new Error('EACCES');
    await writeFile(folder, name, content);
  });
  expect(await store.dispatch(getDownloadBoardingPass(request))).toEqual({ status: 'success' });
  expect(saved('BP_HECHOS_4.pdf').exists).toBe(true);
  write.mockRestore();
});

// A rejected question has to end like a refusal, as requestWritePermission turns it into false.
test.each([
  ['refused', async () => false],
  ['not answered', async () => Promise.reject(new Error('gone'))],
])('nothing is written when the permission is %s', async (_, answer) => {
  jest.mocked(mayWriteFiles).mockImplementationOnce(answer);
  const result = await store.dispatch(getDownloadBoardingPass(request));
  expect(result).toEqual({ status: 'failed', error: 'Permiso de escritura denegado.' });
  expect(isDownloadBoardingPassError(store.getState())).toBe('Permiso de escritura denegado.');
  // This would have been the next name, since the test before could not write it.
  expect(saved('BP_HECHOS_3.pdf').exists).toBe(false);
});

test('a refused download fails with what the client says', async () => {
  const result = await store.dispatch(getDownloadBoardingPass({ ...request, pnr: 'REGION' }));
  expect(result).toEqual({ status: 'failed', error: '400' });
});

const usual = 'QY-CorvanaSolvane_ABC123_PEREZ.pdf';
// Only a quoted name counts, so BP.pdf without quotes falls back to the usual one. Of a path the
// last part stays, and an empty part or two dots count as no name.
test.each([
  [undefined, usual],
  ['attachment', usual],
  ['attachment; filename=BP.pdf', usual],
  ['attachment; filename="BP_ABC123.pdf"', 'BP_ABC123.pdf'],
  ['attachment; filename="a.pdf"; size="9"', 'a.pdf'],
  ['attachment; filename="../../etc/x.pdf"', 'x.pdf'],
  ['attachment; filename="C:\\temp\\x.pdf"', 'x.pdf'],
  ['attachment; filename="a\u0000\nb.pdf"', 'ab.pdf'],
  ['attachment; filename="../.."', usual],
  ['attachment; filename="folder/"', usual],
])('the header %j names the file %s', (header, name) => {
  expect(filenameOf(header, 'abc123', 'Perez')).toBe(name);
});

test('a last name can not lead out of the folder, and a name may have no or many dots', async () => {
  expect(filenameOf('', 'abc123', '../x')).toBe('QY-CorvanaSolvane_ABC123_.._X.pdf');
  // Both names are taken, so a number is needed: at the end where there is no dot, else before the
  // last dot.
  for (const name of ['pase', 'pase.de.pdf']) saved(name).create();
  expect(await findUniqueFilename('pase', savedFilesFolder())).toBe('pase_1');
  expect(await findUniqueFilename('pase.de.pdf', savedFilesFolder())).toBe('pase.de_1.pdf');
});
