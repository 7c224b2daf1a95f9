import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { buildConfig } from '@/config/buildConfig';
import {
  defaultFeatureFlagValues,
  type Features,
  getFeatures,
  setFeaturesForFunctions,
} from '@/config/featureFlags';
import { loadRemoteFlags } from '@/platform/remoteFlags';

export const FeatureFlags = createContext({ features: defaultFeatureFlagValues });

export const useFeatures = () => useContext(FeatureFlags).features;

const twelveHours = 43_200_000;
const threeSeconds = 3_000;

export function FeatureFlagsProvider({ children }: { children: ReactNode }) {
  const [value, setValue] = useState({ features: defaultFeatureFlagValues });

  useEffect(() => {
    const released = ['PREPROD', 'PROD'].includes(buildConfig.ENV);
    loadRemoteFlags({ ...defaultFeatureFlagValues }, released ? twelveHours : threeSeconds)
      .then((texts) => {
        const features = getFeatures(texts);
        setFeaturesForFunctions(features);
        setValue({ features });
      })
      .catch(() => {
        // The built-in values stay for this run.
      });
  }, []);

  return <FeatureFlags.Provider value={value}>{children}</FeatureFlags.Provider>;
}

/** Draws its children while the flag is on; a flag that is a record counts as on. */
export const FeatureFlag = ({ name, children }: { name: keyof Features; children: ReactNode }) =>
  useFeatures()[name] ? children : null;
