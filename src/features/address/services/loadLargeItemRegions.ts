import { ConfigHelper } from '@/config/ConfigHelper';
import type { Region } from '@/models/Region';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { loadRegions } from './regionPlaces';

/**
 * Regions that large items can be delivered to. In Saudi Arabia one city's warehouse sends them; all regions where none
 * is known.
 */
export async function loadLargeItemRegions(): Promise<Region[]> {
  const regions = await loadRegions();
  if (ConfigHelper.getCountryCode() !== 'sa') return regions;
  const warehouse = await LocalStorage.get(LocalStorageKeys.SELECTED_GDMS_WAREHOUSE);
  const served = regions.filter(({ warehouseCode }) => warehouse && warehouseCode === warehouse);
  return served.length > 0 ? served : regions;
}
