import { AppProcess } from './AppProcess';
import { refusedCountry } from './browser/territories';

export const HostBundles = {
  resetBundleOnBadBackend: async (country: string, _language: string): Promise<void> => {
    refusedCountry.set(country);
    AppProcess.restart();
  },
};
