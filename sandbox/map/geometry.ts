/** The map is a square of one by one: x grows to the east, y to the south. */
export type Point = readonly [x: number, y: number];

/** The part of the map that a picture shows. */
export interface View {
  x: number;
  y: number;
  width: number;
  height: number;
  /** Picture points for the whole map. */
  scale: number;
}

const EQUATOR = 40_075;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

export const pointOf = (latitude: number, longitude: number): Point => [
  longitude / 360 + 0.5,
  0.5 - Math.asinh(Math.tan(radians(latitude))) / (2 * Math.PI),
];

/** Length of a kilometre at this height of the map. */
export const kilometre = (y: number): number => Math.cosh((0.5 - y) * 2 * Math.PI) / EQUATOR;

export const middle = ([ax, ay]: Point, [bx, by]: Point, share = 0.5): Point => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
];

export const length = ([ax, ay]: Point, [bx, by]: Point): number => Math.hypot(bx - ax, by - ay);

/** A pseudo-random number between 0 and 1, always the same for the same input. */
export function chance(a: number, b: number, salt = 0): number {
  let hash = Math.imul(a ^ 0x9e3779b9, 0x85ebca6b) ^ Math.imul(b ^ (salt * 0x27d4eb2f), 0xc2b2ae35);
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39);
  return ((hash ^ (hash >>> 15)) >>> 0) / 2 ** 32;
}

/** Tells whether something at these points, or within this distance, is visible. */
export function isIn(view: View, points: readonly Point[], margin = 0): boolean {
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  return (
    Math.max(...xs) + margin >= view.x &&
    Math.min(...xs) - margin <= view.x + view.width &&
    Math.max(...ys) + margin >= view.y &&
    Math.min(...ys) - margin <= view.y + view.height
  );
}

const FINEST = 5;
const ROUGHNESS = 0.16;

/**
 * A natural line through the given points, because coasts and rivers are never straight. Details are added only where
 * visible, and always the same ones.
 */
export function naturalLine(points: readonly Point[], view: View, shortest = 0): Point[] {
  const line: Point[] = [points[0]];
  const bend = (from: Point, to: Point): void => {
    const long = length(from, to);
    if (long < shortest || long * view.scale < FINEST || !isIn(view, [from, to], long * 0.3)) {
      line.push(to);
      return;
    }
    const [x, y] = middle(from, to);
    const by = (chance(x * 2 ** 31, y * 2 ** 31) - 0.5) * ROUGHNESS;
    const bent: Point = [x - (to[1] - from[1]) * by, y + (to[0] - from[0]) * by];
    bend(from, bent);
    bend(bent, to);
  };
  for (const [place, point] of points.slice(1).entries()) bend(points[place], point);
  return line;
}

/** The part of a surface in or near the view. */
export function cut(surface: readonly Point[], view: View): Point[] {
  const margin = 30 / view.scale;
  const sides: [axis: 0 | 1, limit: number, sign: 1 | -1][] = [
    [0, view.x - margin, 1],
    [0, view.x + view.width + margin, -1],
    [1, view.y - margin, 1],
    [1, view.y + view.height + margin, -1],
  ];
  return sides.reduce<Point[]>((points, [axis, limit, sign]) => {
    const isInside = (point: Point) => (point[axis] - limit) * sign >= 0;
    return points.flatMap((point, place) => {
      const previous = points.at(place - 1)!;
      const crossing = () =>
        middle(previous, point, (limit - previous[axis]) / (point[axis] - previous[axis]));
      if (isInside(point) === isInside(previous)) return isInside(point) ? [point] : [];
      return isInside(point) ? [crossing(), point] : [crossing()];
    });
  }, surface as Point[]);
}

/** Writes a line in the picture's own measures. */
export function path(points: readonly Point[], view: View, isClosed = false): string {
  const coordinates = points.map(
    ([x, y]) => `${((x - view.x) * view.scale).toFixed(1)} ${((y - view.y) * view.scale).toFixed(1)}`,
  );
  return coordinates.length > 1 ? `M${coordinates.join('L')}${isClosed ? 'Z' : ''}` : '';
}
