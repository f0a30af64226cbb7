import { checkLocation, getPosition } from '@/platform/Position';
import type { Position } from '@/platform/PositionTypes';

/** The position, if the shopper has allowed it before. Never asks for the permission. */
export async function getAllowedPosition(): Promise<Position | undefined> {
  try {
    return (await checkLocation()) === 'granted' ? await getPosition() : undefined;
  } catch {
    return undefined;
  }
}
