import type { Area } from '@/features/address/models/Area';
import { findAreaOfPlace, lookUpPlace } from '@/features/address/services/findAreaOfPlace';
import { getPosition } from '@/platform/Position';
import { Logger } from '@/utils/Logger';

/** The delivery area at the shopper's position; undefined if the phone, the map or the shop doesn't know it. */
export async function findArea(): Promise<Area | undefined> {
  const position = await getPosition();
  if (!position) return undefined;
  try {
    const place = await lookUpPlace(position);
    return place && (await findAreaOfPlace(place));
  } catch (error) {
    Logger.info('The shopper’s area was not found', error);
    return undefined;
  }
}
