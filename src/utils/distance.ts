import type { Position } from '@/platform/PositionTypes';

const EARTH_RADIUS = 6371;

const radians = (degrees: number): number => (degrees * Math.PI) / 180;

/** Distance as the crow flies, in kilometres. */
export function distanceBetween(from: Position, to: Position): number {
  const halfWay = (one: number, other: number) => Math.sin(radians(other - one) / 2) ** 2;
  const share =
    halfWay(from.latitude, to.latitude) +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * halfWay(from.longitude, to.longitude);
  return 2 * EARTH_RADIUS * Math.asin(Math.min(1, Math.sqrt(share)));
}

/** A coordinate of 0 means a missing one: there are no shops in the Gulf of Guinea. */
export const isPlace = (place?: Partial<Position> | null): place is Position =>
  Boolean(place?.latitude && place.longitude);
