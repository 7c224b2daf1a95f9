import type { Rationale } from 'react-native';

/** Whether a file may be saved where the phone keeps its downloads. Up to Android 10 the traveller is asked. */
export async function mayWriteFiles(_rationale: Rationale): Promise<boolean> {
  return true;
}
