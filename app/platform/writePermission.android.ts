import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

export async function mayWriteFiles(rationale: Rationale): Promise<boolean> {
  if (Number(Platform.Version) > 29) return true;
  const permission = PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE;
  return (await PermissionsAndroid.request(permission, rationale)) === PermissionsAndroid.RESULTS.GRANTED;
}
