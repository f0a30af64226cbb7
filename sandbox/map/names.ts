import { countries } from '../catalogue/countries';
import { areas, regions } from '../catalogue/places';
import type { Text } from '../catalogue/types';
import { isIn, type Point, pointOf, type View } from './geometry';

export interface Name {
  at: Point;
  text: Text;
  kind: 'country' | 'region' | 'area';
}

const names: Name[] = [
  ...Object.values(countries).map(
    ({ name, capital }): Name => ({ at: pointOf(...capital), text: name, kind: 'country' }),
  ),
  ...regions
    .filter(({ areas }) => areas.length > 0)
    .map(
      ({ name, areas: [{ latitude, longitude }] }): Name => ({
        at: pointOf(latitude, longitude),
        text: name,
        kind: 'region',
      }),
    ),
  ...areas.map(
    ({ name, latitude, longitude }): Name => ({ at: pointOf(latitude, longitude), text: name, kind: 'area' }),
  ),
];

/** Kind of names at this size of the map, in pixels for the whole world. */
const kindAt = (scale: number): Name['kind'] =>
  scale < 256 * 2 ** 6 ? 'country' : scale < 256 * 2 ** 10 ? 'region' : 'area';

/** The room that a name needs, in picture points. */
const ROOM = { width: 96, height: 34 };

/** Names with enough room. The catalogue's order decides, so that names never flicker. */
export function namesIn(view: View): Name[] {
  const kind = kindAt(view.scale);
  const [width, height] = [ROOM.width / view.scale, ROOM.height / view.scale];
  const visibleNames: Name[] = [];
  for (const name of names) {
    if (name.kind !== kind) continue;
    const [x, y] = name.at;
    if (visibleNames.some(({ at }) => Math.abs(at[0] - x) < width && Math.abs(at[1] - y) < height)) continue;
    visibleNames.push(name);
  }
  return visibleNames.filter(({ at }) => isIn(view, [at], width));
}
