/** The building blocks of every shape: pieces in one colour that the relief later swells, creases and lights. */
import { group, mirrored, path, smooth, stitch, stroke } from './brush';
import type { Paint } from './paint';
import { n, type Point } from './Sheet';
import type { Relief } from './stencil';

export interface Look extends Partial<Omit<Relief, 'outline'>> {
  /** Direction of the print, in degrees. */
  turn?: number;
  /** Scale of the print. */
  scale?: number;
  /** Lighter or darker than the paint's own colour. */
  light?: number;
  /** Drawing on the piece, clipped at its edge. */
  inner?: string;
}

const cotton: Omit<Relief, 'outline'> = { form: 'tube', round: 30, puff: 0.5, crease: 0.5, gloss: 0 };

export const looks = {
  cushion: { form: 'pillow', round: 26, puff: 0.75, crease: 0.22 },
  leather: { form: 'pillow', round: 16, puff: 0.6, crease: 0.16, gloss: 0.3 },
  rubber: { form: 'pillow', round: 8, puff: 0.6, crease: 0, gloss: 0.12 },
  plastic: { form: 'pillow', round: 10, puff: 0.6, crease: 0, gloss: 0.45 },
  metal: { form: 'pillow', round: 5, puff: 0.8, crease: 0, gloss: 0.6 },
  wood: { form: 'pillow', round: 4, puff: 0.6, crease: 0, gloss: 0.05 },
  card: { form: 'pillow', round: 2, puff: 0.4, crease: 0, gloss: 0 },
  glazed: { form: 'turned', puff: 0.95, crease: 0, gloss: 0.75 },
  matt: { form: 'turned', puff: 0.95, crease: 0, gloss: 0.12 },
  steel: { form: 'turned', puff: 0.9, crease: 0, gloss: 0.9 },
} satisfies Record<string, Look>;

export function piece(paint: Paint, outline: string, look: Look = {}): string {
  const { turn = 0, light = 0, inner = '', scale = 1, ...relief } = look;
  paint.pieces.push({ ...cotton, ...relief, outline });
  return (
    path(outline, paint.tone(light)) +
    paint.print(outline, turn, scale) +
    (inner && paint.sheet.inside(outline, inner))
  );
}

/** Mirrors an outline at the middle. It may contain only absolute M, L, C, Q and Z. */
export function flip(outline: string): string {
  let isX = true;
  return outline.replace(/-?\d+(\.\d+)?/g, (value) => {
    const text = isX ? String(n(-Number(value))) : value;
    isX = !isX;
    return text;
  });
}

/** A piece and its twin on the other side. */
export const pair = (paint: Paint, outline: string, look: Look = {}) =>
  piece(paint, outline, look) +
  piece(paint, flip(outline), {
    ...look,
    turn: -(look.turn ?? 0),
    inner: look.inner && mirrored(0, look.inner),
  });

/** Half an outline from the top down the right side, as cubic segments. */
export type Half = [start: Point, ...curves: [number, number, number, number, number, number][]];

/** Closes a half outline with its mirror image; `top` draws the way back along the top edge. */
export function symmetric([start, ...curves]: Half, top = ''): string {
  const right = curves.map((c) => `C${c.map(n).join(' ')}`).join('');
  const ends = [start, ...curves.map((c): Point => [c[4], c[5]])];
  const left = curves
    .map((c, i) => `C${[-c[2], c[3], -c[0], c[1], -ends[i][0], ends[i][1]].map(n).join(' ')}`)
    .reverse()
    .join('');
  const last = ends[ends.length - 1];
  const bridge = last[0] === 0 ? '' : `L${n(-last[0])} ${n(last[1])}`;
  return `M${n(start[0])} ${n(start[1])}${right}${bridge}${left}${top}Z`;
}

/** The outline of something turned on a wheel, from its half widths top to bottom. */
export function turned(profile: Point[]): string {
  const right = smooth(profile);
  const left = smooth(profile.map(([x, y]): Point => [-x, y]).reverse());
  return `${right}L${left.slice(1)}Z`;
}

/** A rectangle with rounded corners; one radius, or top and bottom apart. */
export function slab(x: number, y: number, w: number, h: number, top = 4, bottom = top): string {
  const [r, b] = [x + w, y + h];
  return (
    `M${n(x + top)} ${n(y)}L${n(r - top)} ${n(y)}Q${n(r)} ${n(y)} ${n(r)} ${n(y + top)}` +
    `L${n(r)} ${n(b - bottom)}Q${n(r)} ${n(b)} ${n(r - bottom)} ${n(b)}` +
    `L${n(x + bottom)} ${n(b)}Q${n(x)} ${n(b)} ${n(x)} ${n(b - bottom)}` +
    `L${n(x)} ${n(y + top)}Q${n(x)} ${n(y)} ${n(x + top)} ${n(y)}Z`
  );
}

/** An ellipse as an outline, which a plain ellipse element cannot be. */
export function oval(cx: number, cy: number, rx: number, ry = rx): string {
  const [kx, ky] = [rx * 0.552, ry * 0.552];
  return (
    `M${n(cx - rx)} ${n(cy)}C${n(cx - rx)} ${n(cy - ky)} ${n(cx - kx)} ${n(cy - ry)} ${n(cx)} ${n(cy - ry)}` +
    `C${n(cx + kx)} ${n(cy - ry)} ${n(cx + rx)} ${n(cy - ky)} ${n(cx + rx)} ${n(cy)}` +
    `C${n(cx + rx)} ${n(cy + ky)} ${n(cx + kx)} ${n(cy + ry)} ${n(cx)} ${n(cy + ry)}` +
    `C${n(cx - kx)} ${n(cy + ry)} ${n(cx - rx)} ${n(cy + ky)} ${n(cx - rx)} ${n(cy)}Z`
  );
}

export const both = (content: string) => content + mirrored(0, content);

/** A hem: the fold line and its row of stitches. */
export const hem = (paint: Paint, d: string, gap = 9) =>
  group(`translate(0 ${-gap})`, stroke(d, paint.tone(-0.5), 1, 0.35) + stitch(d, paint.tone(-0.6), 0.5));

export const seam = (paint: Paint, d: string, opacity = 0.55) => stroke(d, paint.tone(-0.55), 1, opacity);

export function buttons(
  paint: Paint,
  x: number,
  from: number,
  to: number,
  count: number,
  size = 3.4,
): string {
  const step = count > 1 ? (to - from) / (count - 1) : 0;
  return Array.from({ length: count }, (_, i) => {
    const y = n(from + i * step);
    return (
      `<circle cx="${x + 0.8}" cy="${y + 1.2}" r="${size}" fill="${paint.tone(-0.75)}" fill-opacity=".45"/>` +
      `<circle cx="${x}" cy="${y}" r="${size}" fill="${paint.accent}"/>` +
      `<circle cx="${x}" cy="${y}" r="${size * 0.62}" fill="none" stroke="${paint.tone(-0.4)}" stroke-width=".7" stroke-opacity=".6"/>`
    );
  }).join('');
}
