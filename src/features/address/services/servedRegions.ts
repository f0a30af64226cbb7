import { ConfigHelper } from '@/config/ConfigHelper';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import type { PlaceChoice } from '../areaPickerParams';
import { regionsOf } from './regionPlaces';

/**
 * Regions that can be delivered to. In Saudi Arabia one city's warehouse sends large items; all regions where none is
 * known.
 */
export async function servedRegions(): Promise<PlaceChoice[] | undefined> {
  if (ConfigHelper.getCountryCode() !== 'sa') return undefined;
  const warehouse = await LocalStorage.get(LocalStorageKeys.SELECTED_GDMS_WAREHOUSE);
  const regions = await regionsOf();
  const served = regions.filter(({ warehouseCode }) => warehouse && warehouseCode === warehouse);
  return (served.length > 0 ? served : regions).map(({ toDropdownOption }) => toDropdownOption);
}
