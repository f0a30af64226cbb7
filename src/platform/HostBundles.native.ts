import { hostModule } from './hostModule';

export const HostBundles = {
  async resetBundleOnBadBackend(country: string, language: string): Promise<void> {
    hostModule('RNBundleSwap')?.resetBundleOnBadBackend(country, language);
  },
};
