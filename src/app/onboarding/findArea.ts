import type { Area } from '@/features/address/models/Area';
import { placeAt, placeOfPin } from '@/features/address/services/placeOfPin';
import { getPosition } from '@/platform/Position';
import { Logger } from '@/utils/Logger';

/** The shop's area where the shopper is; nothing when phone, map or shop do not tell. */
export async function findArea(): Promise<Area | undefined> {
  const position = await getPosition();
  if (!position) return undefined;
  try {
    const place = await placeAt(position);
    return place && (await placeOfPin(place));
  } catch (error) {
    Logger.info('The shopper’s area was not found', error);
    return undefined;
  }
}
