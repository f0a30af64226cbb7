import { Platform, Settings } from 'react-native';
import { hostModule } from './hostModule';

const bundleSwap = () => hostModule('RNBundleSwap');

export const HostBundles = {
  async getBroadleafTerritories(): Promise<string[]> {
    if (Platform.OS === 'ios') return Settings.get('BL_REGIONS_ARRAY') ?? [];
    const host = bundleSwap();
    return new Promise((resolve) => {
      if (host?.getTerritories) host.getTerritories((territories) => resolve(territories ?? []));
      else resolve([]);
    });
  },
  async resetBundleOnBadBackend(country: string, language: string): Promise<void> {
    bundleSwap()?.resetBundleOnBadBackend(country, language);
  },
};
