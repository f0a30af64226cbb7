import { AppProcess } from './AppProcess';
import { broadleafTerritories, refusedCountry } from './browser/territories';

export const HostBundles = {
  getBroadleafTerritories: async (): Promise<string[]> => broadleafTerritories,
  resetBundleOnBadBackend: async (country: string, _language: string): Promise<void> => {
    refusedCountry.set(country);
    AppProcess.restart();
  },
};
