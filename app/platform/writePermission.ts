import type { Rationale } from 'react-native';

/** Whether a file may be saved where the phone keeps its downloads. Only Android 9 and 10 have the traveller asked. */
export async function mayWriteFiles(_rationale: Rationale): Promise<boolean> {
  return true;
}
