/** Finds the places of a scene's goods: in rows, one before the other, as large as the format allows. */
import { type ShapeName, shapes } from '../shapes/shapes';
import { Paint } from '../studio/paint';
import { Sheet } from '../studio/Sheet';
import type { Piece, StageSet } from './stages';

export interface Area {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface Place {
  piece: Piece;
  /** True for things on a wall or rail; all others stand. */
  hangs: boolean;
  /** Position of the middle. */
  x: number;
  foot: number;
  width: number;
  height: number;
}

interface Item {
  piece: Piece;
  hangs: boolean;
  /** True for things that must not be covered, such as those on a wall. */
  isWhole: boolean;
  width: number;
  height: number;
}

/** Part of the width up to which neighbours may overlap. */
const CLOSE = 0.93;
/** Part of the lowest thing behind it that a row may hide. */
const HIDDEN = 0.35;
/** Highest difference in size between rows, as if one was nearer. */
const MOST_GROWTH = 1.35;

const proportions = new Map<ShapeName, number>();

function proportionOf(shape: ShapeName): number {
  let proportion = proportions.get(shape);
  if (proportion === undefined) {
    const [, , width, height] = shapes[shape](new Paint(new Sheet(1, 1), '#888888')).box;
    proportion = width / height;
    proportions.set(shape, proportion);
  }
  return proportion;
}

const itemOf = (piece: Piece, hangs: boolean, isWhole = false): Item => ({
  piece,
  hangs,
  isWhole,
  height: piece.size,
  width: piece.size * proportionOf(piece.shape),
});

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
const highest = (row: Item[]) => Math.max(...row.map(({ height }) => height));
const hidden = (row: Item[]) =>
  row.some(({ isWhole }) => isWhole) ? 0 : HIDDEN * Math.min(...row.map(({ height }) => height));
/** Visible width of the outer two. */
const ends = (row: Item[]) => ((row[0].width + row[row.length - 1].width) / 2) * (1 - CLOSE);
const widthOf = (row: Item[]) => sum(row.map(({ width }) => width)) * CLOSE + ends(row);

/** Height that each row adds to the scene. */
const steps = (rows: Item[][]) =>
  rows.map((row, at) => highest(row) - (at < rows.length - 1 ? hidden(row) : 0));

/** Every way to put the goods into rows without changing their order. */
function divisions(items: Item[], rows: number): Item[][][] {
  if (rows === 1 || items.length < 2) return [[items]];
  const rest = (from: number) => divisions(items.slice(from), rows - 1);
  return [
    [items],
    ...items.slice(1).flatMap((_, at) => rest(at + 1).map((others) => [items.slice(0, at + 1), ...others])),
  ];
}

/** The rows as large as they fit into the area: first all alike, then each as far as there is still room. */
function enlarge(rows: Item[][], { width, height }: Area): Item[][] {
  const heights = steps(rows);
  const scale = Math.min(width / Math.max(...rows.map(widthOf)), height / sum(heights));
  const growth = rows.map((row) => Math.min(MOST_GROWTH, width / (widthOf(row) * scale)) - 1);
  const addedHeight = sum(heights.map((part, at) => part * scale * growth[at]));
  const granted = addedHeight > 0 ? Math.min(1, (height - sum(heights) * scale) / addedHeight) : 0;
  return rows.map((row, at) => {
    const rowScale = scale * (1 + growth[at] * granted);
    return row.map((item) => ({ ...item, width: item.width * rowScale, height: item.height * rowScale }));
  });
}

/** Visible part of the goods. Low rows in high pictures count less. */
function worth(rows: Item[][], { height }: Area): number {
  const goods = sum(rows.flat().map((item) => item.width * item.height));
  const covered = rows
    .slice(1)
    .map((row, at) => hidden(rows[at]) * Math.min(widthOf(row), widthOf(rows[at])));
  return (goods - sum(covered)) * Math.min(1, sum(steps(rows)) / (height * 0.85));
}

function rowsOf({ hang = [], stand, room = false }: StageSet, area: Area): Item[][] {
  const hung = hang.map((piece) => itemOf(piece, true, room));
  const standing = stand.map((piece) => itemOf(piece, false));
  // Narrow formats do without the last piece of a full rail.
  const choices = hung.length > 2 ? [hung, hung.slice(0, -1)] : [hung];
  return choices
    .flatMap((above) =>
      divisions([...above, ...standing], hung.length > 0 && !room ? 2 : 3).filter(([back]) =>
        room ? back.length === Math.max(1, above.length) : back.length >= above.length,
      ),
    )
    .map((rows) => enlarge(rows, area))
    .reduce((a, b) => (worth(b, area) > worth(a, area) ? b : a));
}

export function compose(set: StageSet, area: Area): Place[] {
  const rows = rowsOf(set, area);
  const free = (area.height - sum(steps(rows))) / Math.max(1, rows.length - 1);
  let foot = area.top - free;
  return rows.flatMap((row) => {
    foot += free + highest(row);
    const ground = foot;
    foot -= hidden(row);
    const gap = (area.width - widthOf(row)) / (row.length + 1);
    let x = area.left + (row[0].width * (1 - CLOSE)) / 2;
    // Every second thing at the back is a step lower.
    const step = ground < area.top + area.height - 1 ? Math.min(free / 2, area.height * 0.05) : 0;
    return row.map((item, at) => {
      const wide = item.width * CLOSE;
      x += gap + wide;
      return {
        ...item,
        x: x - wide / 2,
        foot: item.hangs ? area.top + item.height : ground + (at % 2) * step,
      };
    });
  });
}
