import { type AddressComponent, getGeocodeGoogleMapsResults } from '@/api/geocoding';
import { getEmirateAreaData, isInShoppersScript } from '@/api/placeNames';
import type { MapLocationDetails } from '@/features/address/sharedAddressUtils';
import type { Position } from '@/platform/PositionTypes';

/** What a point of the map is called. */
export interface PinnedPlace {
  formattedAddress: string;
  emirate?: AddressComponent;
  details: MapLocationDetails;
}

export const NO_DETAILS: MapLocationDetails = {
  area: '',
  areaShortName: '',
  emirate: '',
  emirateShortName: '',
  placeId: '',
};

/** Nothing where the map knows no name. The names are in the shopper's script where it has both. */
export async function placeAt({ latitude, longitude }: Position): Promise<PinnedPlace | undefined> {
  const { data } = await getGeocodeGoogleMapsResults(`${latitude},${longitude}`);
  const [first, second] = data.results.map(getEmirateAreaData);
  const place = isInShoppersScript(first?.getEmirate?.long_name) ? first : second;
  if (!place) return undefined;
  const { getEmirate: emirate, area = '', formattedAddress, placeId } = place;
  // Some places are called like the emirate around them: that says nothing of the area.
  const areaName = area === emirate?.long_name ? '' : area;
  return {
    formattedAddress,
    emirate,
    details: {
      area: areaName,
      areaShortName: areaName,
      emirate: emirate?.long_name ?? '',
      emirateShortName: emirate?.short_name ?? '',
      placeId,
    },
  };
}
