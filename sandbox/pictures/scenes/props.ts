/** Shared parts of scenes: walls, floors, sunlight, and things that stand around. */
import type { ShapeName } from '../shapes/shapes';
import { path, rect, stroke } from '../studio/brush';
import { lightnessOf, mix, shade } from '../studio/colour';
import { finish, put, type Spot } from '../studio/goods';
import type { PatternName } from '../studio/patterns';
import { n, type Sheet } from '../studio/Sheet';

/** A pale wall colour that goes with the goods. */
export function wallFor(hex: string, tint = '#d9c6b0'): string {
  const pale = mix(shade(hex, 0.45), tint, 0.55);
  return lightnessOf(hex) > 0.8 ? mix('#c9b49d', tint, 0.5) : shade(pale, 0.25);
}

export const prop = (
  sheet: Sheet,
  shape: ShapeName,
  hex: string,
  spot: Spot,
  pattern: PatternName = 'plain',
) => put(sheet, finish(sheet, { shape, hex, pattern }), spot);

/** Sunlight through a window, down to the ground, with the shadow of a branch. */
export function sunlight({ width: w, height: h, bleed }: Sheet, x: number, ground = h * 0.72): string {
  const lean = ground * 0.47;
  const pane = (at: number) => {
    const left = w * (x + at);
    const high = left + (lean * bleed) / ground;
    return path(
      `M${n(high)} ${-bleed}L${n(high + w * 0.2)} ${-bleed}L${n(left + w * 0.2 - lean)} ${n(ground)}L${n(left - lean)} ${n(ground)}Z`,
      '#fff',
      'fill-opacity=".2"',
    );
  };
  return pane(0) + pane(0.24) + branch(w * (x + 0.04), h * 0.02 - bleed, h * 0.5 + bleed);
}

/** The faint shadow of a branch that hangs before the window. */
function branch(x: number, y: number, length: number): string {
  const leaves = Array.from({ length: 13 }, (_, i) => {
    const along = (i + 1) / 13;
    const [side, size] = [i % 2 ? 1 : -1, length * (0.2 - along * 0.08)];
    const [lx, ly] = [x - length * 0.55 * along * along, y + length * along];
    const leaf = `M0 0Q${n(size * 0.2)} ${n(size * 0.4)} 0 ${n(size)}Q${n(-size * 0.2)} ${n(size * 0.4)} 0 0Z`;
    return path(
      leaf,
      '#4a3526',
      `fill-opacity=".05" transform="translate(${n(lx)} ${n(ly)}) rotate(${n(20 + along * 35 - side * 42)})"`,
    );
  });
  const stem = `M${n(x)} ${n(y)}Q${n(x)} ${n(y + length * 0.5)} ${n(x - length * 0.55)} ${n(y + length)}`;
  return stroke(stem, '#4a3526', length * 0.012, 0.05) + leaves.join('');
}

/** A wall and its floor from edge to edge. */
export function wall(sheet: Sheet, colour: string, ground: number, floor: string, glow = 0.35): string {
  const { width: w, height: h, bleed } = sheet;
  const light = sheet.radial(
    [
      [0, shade(colour, glow)],
      [1, shade(colour, -0.06)],
    ],
    [0.4, 0.3],
    0.85,
  );
  const boards = sheet.linear(
    [
      [0, shade(floor, -0.1)],
      [1, shade(floor, 0.14)],
    ],
    [0, 0],
    [0, 1],
  );
  // The floor covers the lower edge: two edges side by side would leave a bright line.
  return rect(0, -bleed, w, ground + bleed + 1, 0, light) + rect(0, ground, w, h - ground + bleed, 0, boards);
}

export const skirting = (colour: string, w: number, ground: number, unit: number) =>
  rect(0, ground - 11 * unit, w, 11 * unit, 0, shade(colour, 0.5)) +
  rect(0, ground - 12 * unit, w, 1.2 * unit, 0, shade(colour, -0.2), 'fill-opacity=".5"');
