import { getGeocodeGoogleMapsResults } from '@/api/geocoding';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Logger } from '@/utils/Logger';
import type { AreaPlaceChoice, PlaceChoice } from '../areaPickerParams';
import type { Pin } from './AddressValues';

/** A pin in the middle of the area, until the shopper puts it at the door. */
export async function pinIn(region: PlaceChoice, area: AreaPlaceChoice): Promise<Pin | undefined> {
  const formattedAddress = `${area.label}, ${region.label}`;
  const [latitude, longitude] = [Number(area.latitude), Number(area.longitude)];
  if (latitude && longitude) return { latitude, longitude, formattedAddress };
  if (!ConfigHelper.isMapsReverseGeoCodingEnabled()) return undefined;
  try {
    const [found] = (await getGeocodeGoogleMapsResults(formattedAddress)).data.results;
    if (!found) return undefined;
    const { lat, lng } = found.geometry.location;
    return { latitude: lat, longitude: lng, formattedAddress: found.formatted_address };
  } catch (error) {
    Logger.info('An area was not found on the map', error);
    return undefined;
  }
}
