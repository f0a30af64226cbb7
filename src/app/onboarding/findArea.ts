import { getGeocodeGoogleMapsResults } from '@/api/geocoding';
import { getPosition } from '@/platform/Position';

const AREAS = ['neighborhood', 'sublocality', 'locality'];

/** The name of the area where the shopper is; nothing when phone or map do not tell. */
export async function findArea(): Promise<string | undefined> {
  const position = await getPosition();
  if (!position) return undefined;
  const { data } = await getGeocodeGoogleMapsResults(`${position.latitude},${position.longitude}`);
  const parts = data.results[0]?.address_components ?? [];
  return AREAS.map((area) => parts.find(({ types }) => types.includes(area))).find(Boolean)?.long_name;
}
