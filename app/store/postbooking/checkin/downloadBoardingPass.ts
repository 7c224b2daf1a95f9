/*
 * Downloads a reservation's boarding passes as PDF bytes and writes them to the phone under a name
 * that is still free. Fetching and saving run inside one slice request, so success is stored only
 * once the file is written, and a failure of either step ends in the same branch. Saving takes the
 * name from the header, asks for permission and then looks for a free number.
 */
import type { AxiosResponse } from 'axios';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { translate } from '@/i18n/translate';
import { fileExists, savedFilesFolder, writeFile } from '@/platform/files';
import { mayWriteFiles } from '@/platform/writePermission';
import { clientFirst, requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import { hiddenLastName, inWords, reportCheckinFailure } from './checkinFailure';

type Result = { status: 'success' } | { status: 'failed'; error: string };

/**
 * An error with an empty message still gives a text, such as "Error".
 */
const textOf = (failure: Error) => failure.message || String(failure);

const download = requestSlice<ArrayBuffer, number, string>('GET_DOWNLOAD_BOARDING_PASS', {
  // The file is on the phone: its bytes have no business in the store.
  data: ({ status }) => status,
  error: textOf,
});

/** All boarding passes of a reservation as one PDF file on the phone. */
export const {
  start: getDownloadBoardingPassStart,
  success: getDownloadBoardingPassSuccess,
  error: getDownloadBoardingPassError,
  reducer: downloadBoardingPassPDF,
} = download;

export async function requestWritePermission(): Promise<boolean> {
  try {
    // The await matters: without it a rejected question would pass by the catch and reach the
    // caller.
    return await mayWriteFiles({
      title: translate('checkin.writting-permission.title'),
      message: translate('checkin.writting-permission.message'),
      buttonPositive: translate('checkin.writting-permission.button'),
    });
  } catch {
    return false;
  }
}

/** "bp.pdf", else "bp_1.pdf", "bp_2.pdf" and so on: the first that the folder does not hold. */
export async function findUniqueFilename(name: string, folder: string, counter = 0): Promise<string> {
  // Without a dot the whole name is the stem: "pase" gives "pase_1", and "pase.de.pdf" gives
  // "pase.de_1.pdf".
  const dot = name.includes('.') ? name.lastIndexOf('.') : name.length;
  const candidate = counter ? `${name.slice(0, dot)}_${counter}${name.slice(dot)}` : name;
  // Passes on the plain name, not the candidate, so that numbers do not pile up as in
  // "bp_1_2.pdf".
  return (await fileExists(folder, candidate)) ? findUniqueFilename(name, folder, counter + 1) : candidate;
}

/**
 * Drops the control signs, 0x00 to 0x1f and 0x7f to 0x9f; accented letters stay.
 */
const isPrintable = (sign: string) => sign >= ' ' && (sign < '\x7f' || sign > '\x9f');

/** The name that the answer gives. A name with folders in it must not lead out of ours. */
export function filenameOf(disposition: unknown, pnr: string, lastName: string): string {
  // A missing header becomes the text "undefined", which does not match and so leads to the
  // fallback name.
  const quoted = /filename="([^"]*)"/.exec(String(disposition))?.[1] ?? '';
  const name = [...(quoted.split(/[/\\]/).at(-1) ?? '')].filter(isPrintable).join('');
  // Tested after the control signs are gone, as their removal may leave nothing or only dots.
  if (name && name !== '.' && name !== '..') return name;
  return `QY-CorvanaSolvane_${pnr.toUpperCase()}_${lastName.toUpperCase()}.pdf`.replace(/[/\\]/g, '_');
}

/**
 * Bounds the attempts, not the numbers, so that a folder where every write fails ends in an error.
 */
const mostBlocked = 20;

async function save({ data, headers }: AxiosResponse<ArrayBuffer>, pnr: string, lastName: string) {
  const name = filenameOf(headers['content-disposition'], pnr, lastName);
  const denied = translate('checkin.writting-permission.error');
  if (!(await requestWritePermission())) throw new Error(denied);
  const folder = savedFilesFolder();
  // A file that an earlier installation left can't be seen, and blocks its name: the next number is free.
  for (let counter = 0; counter < mostBlocked; counter += 1) {
    // The counter is the lowest number to try: with the bare name, _1 and _2 taken and _3 blocked,
    // counters 0 to 3 all come to _3, and 4 gives _4.
    const free = await findUniqueFilename(name, folder, counter);
    const isWritten = await writeFile(folder, free, new Uint8Array(data)).then(
      () => true,
      () => false,
    );
    if (isWritten) return;
  }
  throw new Error(denied);
}

interface Request {
  pnr: string;
  lastName: string;
  screen: string;
}

export const getDownloadBoardingPass =
  ({ pnr, lastName, screen }: Request): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    const code = pnr.toUpperCase();
    const path = endpoints.CHECKIN_DOWNLOAD_BOARDINGPASS_MVP3(encodePathPart(code), encodePathPart(lastName));
    // Set between fetching and saving, so that the report can tell a failed request from a file
    // that could not be written.
    let received = false;
    const { failure } = await dispatch(
      download.request(async (api) => {
        const response = await api.get<ArrayBuffer>(path, { responseType: 'arraybuffer' });
        received = true;
        await save(response, pnr, lastName);
        return response;
      }, clientFirst),
    );
    if (!failure) return { status: 'success' };
    // Once the bytes are here no address is to blame, so the step is named instead and the
    // check-in context left out. The client's message is used because JSON makes only {} of an
    // ArrayBuffer.
    dispatch(
      reportCheckinFailure(failure, {
        endpoint: received
          ? 'getDownloadBoardingPass'
          : endpoints.CHECKIN_DOWNLOAD_BOARDINGPASS_MVP3(code, hiddenLastName),
        screen,
        words: inWords.client,
        withoutContext: received,
      }),
    );
    return { status: 'failed', error: textOf(failure) };
  };

export const isFetchingDownloadBoardingPass = (state: RootState) => state.downloadBoardingPassPDF.isFetching;
/**
 * Gives the text of the failure, not a boolean.
 */
export const isDownloadBoardingPassError = (state: RootState) => state.downloadBoardingPassPDF.error;
