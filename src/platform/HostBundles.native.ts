import { Platform, Settings } from 'react-native';
import { hostModule } from './hostModule';

const bundleSwap = () => hostModule('RNBundleSwap');

export const HostBundles = {
  async getTerritories(): Promise<string[]> {
    if (Platform.OS === 'ios') return Settings.get('BL_REGIONS_ARRAY') ?? [];
    const host = bundleSwap();
    if (!host) return [];
    return new Promise((resolve) => host.getTerritories((territories) => resolve(territories ?? [])));
  },
  async resetBundleOnBadBackend(country: string, language: string): Promise<void> {
    bundleSwap()?.resetBundleOnBadBackend(country, language);
  },
};
