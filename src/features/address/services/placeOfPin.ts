import { findArea, findRegion } from '@/api/placeNames';
import type { AreaPlaceChoice, PlaceChoice } from '../areaPickerParams';
import type { MapLocationDetails } from '../sharedAddressUtils';
import { areasOf, regionsOf } from './regionPlaces';

/** The shop's own region and area for what the map calls a place; nothing when it has none like it. */
export async function placeOfPin(
  names: MapLocationDetails,
): Promise<{ region: PlaceChoice; area: AreaPlaceChoice } | undefined> {
  const details = { placeId: '', ...names };
  const regions = await regionsOf();
  const option = findRegion(
    regions.map(({ toDropdownOption }) => toDropdownOption),
    details,
  );
  const region = regions.find(({ isoCode }) => isoCode === option?.value);
  const area = region && findArea(await areasOf(region), details);
  if (!region || !area) return undefined;
  return {
    region: region.toDropdownOption,
    area: {
      label: area.name,
      value: area.code,
      rmsStoreCode: area.storeCode,
      wareHouseCode: area.warehouseCode,
      deliveryZone: area.zone,
    },
  };
}
