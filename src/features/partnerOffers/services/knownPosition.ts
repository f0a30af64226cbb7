import { checkLocation, getPosition } from '@/platform/Position';
import type { Position } from '@/platform/PositionTypes';

/** Nobody is asked here: who has allowed it sees the nearest first. */
export async function knownPosition(): Promise<Position | undefined> {
  try {
    return (await checkLocation()) === 'granted' ? await getPosition() : undefined;
  } catch {
    return undefined;
  }
}
