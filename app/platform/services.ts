import { getApps } from '@react-native-firebase/app';

/** Push, analytics and remote flags are off in a build without their configuration files. */
export const servicesConfigured = () => getApps().length > 0;
