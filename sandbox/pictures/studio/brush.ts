/** Strokes and fills that every shape is drawn with. */
import { n, type Point } from './Sheet';

/**
 * `more` is pasted in as it stands and must be complete attributes. The outline is not rounded
 * here either, so callers round computed numbers with `n`.
 */
export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/**
 * Round caps reach half the width past both ends of a line, which matters when a box is drawn
 * tightly round it.
 */
export const stroke = (d: string, colour: string, width: number, opacity = 1, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" ` +
  `stroke-linejoin="round"${opacity === 1 ? '' : ` stroke-opacity="${opacity}"`} ${more}/>`;

/** A soft fold or glow: four strokes on top of each other cost a twentieth of a blur filter. */
export function soft(d: string, colour: string, width: number, opacity: number): string {
  // Parts of the full width. All the strokes overlap in the middle and just the widest reaches the
  // rim, so the colour fades outwards.
  const layers = [1, 0.72, 0.46, 0.22];
  const lines = layers.map((part) => `<path d="${d}" stroke-width="${n(width * part)}"/>`).join('');
  // The opacity is inherited by each stroke and adds up where they overlap; on the group as a
  // whole there would be no fade. An opacity of 0.5 gives 0.192 a stroke and about 0.57 in the
  // middle.
  const each = n((opacity * 100) / 2.6) / 100;
  return `<g fill="none" stroke="${colour}" stroke-linecap="round" stroke-opacity="${each}">${lines}</g>`;
}

/** A fold that opens downwards: a soft wedge from a point to the given width. */
export function wedge(
  [x, y]: Point,
  [toX, toY]: Point,
  width: number,
  colour: string,
  opacity: number,
): string {
  // The bend lies 40% across but 55% down, so the fold drops steeply first and then swings towards
  // its end.
  const [bendX, bendY] = [x + (toX - x) * 0.4, y + (toY - y) * 0.55];
  const each = n((opacity * 100) / 2.4) / 100;
  const layers = [1, 0.7, 0.42, 0.2].map((part) => {
    // Half the layer's width, used in full at the foot and halved again at the bend, which keeps
    // the wedge pointed at the top.
    const w = (width * part) / 2;
    return (
      `M${n(x)} ${n(y)}Q${n(bendX + w * 0.5)} ${n(bendY)} ${n(toX + w)} ${n(toY)}L${n(toX - w)} ${n(toY)}` +
      `Q${n(bendX - w * 0.5)} ${n(bendY)} ${n(x)} ${n(y)}Z`
    );
  });
  return `<g fill="${colour}" fill-opacity="${each}">${layers.map((d) => `<path d="${d}"/>`).join('')}</g>`;
}

/**
 * The round caps add half a unit to both ends of a dash, so 3.2 and 2.2 look like stitches of 4.2
 * with gaps of 1.2.
 */
export const stitch = (d: string, colour: string, opacity = 0.55) =>
  stroke(d, colour, 1, opacity, 'stroke-dasharray="3.2 2.2"');

export const ellipse = (cx: number, cy: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${n(cx)}" cy="${n(cy)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}" ${more}/>`;

export const rect = (x: number, y: number, w: number, h: number, r: number, fill: string, more = '') =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${r}" fill="${fill}" ${more}/>`;

export const group = (transform: string, content: string, more = '') =>
  `<g transform="${transform}" ${more}>${content}</g>`;

/** Mirrors content at a vertical axis. */
export const mirrored = (axis: number, content: string) =>
  group(`translate(${2 * axis} 0) scale(-1 1)`, content);

/** A smooth curve through the points. */
export function smooth(points: Point[]): string {
  // Past either end the outermost point is repeated, so the first and last stretch need no special
  // case.
  const at = (i: number) => points[Math.min(points.length - 1, Math.max(0, i))];
  // Needs at least one point; a single one gives a bare move that draws nothing.
  let d = `M${n(points[0][0])} ${n(points[0][1])}`;
  for (let i = 0; i < points.length - 1; i++) {
    const [a, b, c, e] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    // A Catmull-Rom curve as Bézier pieces: the direction at a point is that between its
    // neighbours. For 0,0 then 60,30 then 120,0 the first piece has control points 10,5 and 40,30.
    const first = [b[0] + (c[0] - a[0]) / 6, b[1] + (c[1] - a[1]) / 6];
    const second = [c[0] - (e[0] - b[0]) / 6, c[1] - (e[1] - b[1]) / 6];
    d += `C${n(first[0])} ${n(first[1])} ${n(second[0])} ${n(second[1])} ${n(c[0])} ${n(c[1])}`;
  }
  return d;
}
