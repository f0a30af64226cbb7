import { areaOfChoice } from '@/features/address/areaPickerParams';
import type { Area } from '@/features/address/models/Area';
import { placeOfPin } from '@/features/address/services/placeOfPin';
import { sharedAddressUtils } from '@/features/address/sharedAddressUtils';
import { getPosition } from '@/platform/Position';

/** The shop's area where the shopper is; nothing when phone, map or shop do not tell. */
export async function findArea(): Promise<Area | undefined> {
  const position = await getPosition();
  if (!position) return undefined;
  const found = await sharedAddressUtils.getLatAndLongFromAddress(
    `${position.latitude},${position.longitude}`,
  );
  const place = found && (await placeOfPin(found.locationDetails));
  return place && areaOfChoice(place.region, place.area);
}
