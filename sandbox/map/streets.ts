/** Streets, parks and houses around every area: a bent chessboard whose fields are quarters of a town. */
import { areas } from '../catalogue/places';
import { chance, isIn, kilometre, length, middle, type Point, pointOf, type View } from './geometry';

/** Fields across the whole map: a little more than a kilometre each in these countries. */
const FIELDS = 2 ** 15;
/** Radius of a town around the middle of an area, in kilometres. */
const REACH = 4.6;

const towns = areas.map(({ latitude, longitude }) => pointOf(latitude, longitude));

/** Changes slowly from field to field, so that avenues bend. */
function drift(i: number, j: number, salt: number): number {
  const [x, y] = [i / 7, j / 7];
  const [left, top] = [Math.floor(x), Math.floor(y)];
  const soft = (share: number) => share * share * (3 - 2 * share);
  const [right, down] = [soft(x - left), soft(y - top)];
  const at = (dx: number, dy: number) => chance(left + dx, top + dy, salt) - 0.5;
  const upper = at(0, 0) * (1 - right) + at(1, 0) * right;
  const lower = at(0, 1) * (1 - right) + at(1, 1) * right;
  return upper * (1 - down) + lower * down;
}

const corner = (i: number, j: number): Point => [
  (i + drift(i, j, 1) * 2 + (chance(i, j, 2) - 0.5) * 0.22) / FIELDS,
  (j + drift(i, j, 3) * 2 + (chance(i, j, 4) - 0.5) * 0.22) / FIELDS,
];

export type Corners = [Point, Point, Point, Point];

/** A point of a field, by its shares of the way across and down. */
const inside = ([a, b, c, d]: Corners, across: number, down: number): Point =>
  middle(middle(a, b, across), middle(d, c, across), down);

const part = (field: Corners, left: number, top: number, right: number, bottom: number): Corners => [
  inside(field, left, top),
  inside(field, right, top),
  inside(field, right, bottom),
  inside(field, left, bottom),
];

export interface Quarter {
  corners: Corners;
  isPark: boolean;
  /** Number of the avenue along the upper side. */
  number: number;
  /** Blocks in a row, and rows. */
  columns: number;
  rows: number;
}

/** The quarters that can be seen. */
export function quartersIn(view: View): Quarter[] {
  const nearTowns = towns.filter((town) => isIn(view, [town], (REACH + 2) * kilometre(town[1])));
  if (nearTowns.length === 0) return [];
  const quarters: Quarter[] = [];
  const [left, top] = [Math.floor(view.x * FIELDS) - 2, Math.floor(view.y * FIELDS) - 2];
  const right = Math.ceil((view.x + view.width) * FIELDS) + 2;
  const bottom = Math.ceil((view.y + view.height) * FIELDS) + 2;
  for (let j = top; j < bottom; j++) {
    for (let i = left; i < right; i++) {
      const corners: Corners = [corner(i, j), corner(i + 1, j), corner(i + 1, j + 1), corner(i, j + 1)];
      if (!isIn(view, corners, 8 / view.scale)) continue;
      const reach = (REACH + (chance(i, j, 5) - 0.5) * 2) * kilometre(corners[0][1]);
      if (!nearTowns.some((town) => length(town, corners[0]) < reach)) continue;
      quarters.push({
        corners,
        isPark: chance(i, j, 6) < 0.09,
        number: 2 + Math.floor(chance(j, 0, 7) * 90),
        columns: 3 + Math.floor(chance(i, j, 8) * 3),
        rows: 3 + Math.floor(chance(i, j, 9) * 3),
      });
    }
  }
  return quarters;
}

/** The small streets between a quarter's blocks. */
export function lanesOf({ corners, columns, rows }: Quarter): [Point, Point][] {
  const between = (count: number) => Array.from({ length: count - 1 }, (_, i) => (i + 1) / count);
  return [
    ...between(columns).map((at): [Point, Point] => [inside(corners, at, 0), inside(corners, at, 1)]),
    ...between(rows).map((at): [Point, Point] => [inside(corners, 0, at), inside(corners, 1, at)]),
  ];
}

export function housesOf({ corners, columns, rows, number }: Quarter, view: View): Corners[] {
  const houses: Corners[] = [];
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const block = part(corners, column / columns, row / rows, (column + 1) / columns, (row + 1) / rows);
      if (!isIn(view, block)) continue;
      const seed = Math.floor(block[0][0] * 2 ** 26);
      for (let lot = 0; lot < 8; lot++) {
        const size = chance(seed, lot, number);
        if (size < 0.16) continue;
        const [left, top] = [0.09 + (lot % 4) * 0.212, 0.1 + Math.floor(lot / 4) * 0.42];
        houses.push(part(block, left, top, left + 0.12 + size * 0.06, top + 0.22 + size * 0.14));
      }
    }
  }
  return houses;
}
