/**
 * Light on round and soft things. The pieces of a drawing are shaped like cushions or tubes, creased like cloth and
 * lit from the upper left. The result is a layer of light and shade over the flat colours. It depends on the shape
 * only, so one relief fits every colour and print.
 */
import { blur, distances, type Field, field, noise, sample } from './field';
import { greyPng } from './greyPng';
import { type Box, GRAIN, type Relief, type Stencil, spans, stencil } from './stencil';

/** A spot where cloth is under tension and creases run outwards: armpits, elbows, knees. */
export type Pull = [x: number, y: number, reach: number, strength?: number];

export interface Light {
  /** Light and shade to lay over the drawing's box. */
  shade: string;
  /** The blurred outline; it covers the box and `shadowMargin` of its longer side around it. */
  shadow: string;
}

const SHADOW = { step: 4, margin: 12 };
export const shadowMargin = (SHADOW.step * SHADOW.margin) / GRAIN;
/** Creases are smooth, so a coarse grid of them is enough. */
const COARSE = 4;

/** Long falling folds, bent a little, with a few sharper ridges. */
function foldAt(x: number, y: number): number {
  const bend = (noise(x / 70, y / 80) - 0.5) * 70;
  const fall = noise((x + bend) / 30, y / 130 + 7);
  const ridge = 1 - Math.abs(2 * noise((x + bend * 1.4) / 44 + 31, y / 90) - 1);
  return fall * 8 + ridge * ridge * 7;
}

function pullAt(x: number, y: number, pulls: Pull[]): number {
  let sum = 0;
  for (const [px, py, reach, strength = 1] of pulls) {
    const dx = x - px;
    const dy = y - py;
    const far = Math.hypot(dx, dy) / reach;
    if (far > 2.2) continue;
    const fan = Math.cos(Math.atan2(dy, dx) * 7 + noise(x / 30 + px, y / 30) * 3.2);
    sum += strength * 4.2 * fan * Math.min(1, far * 2.4) * Math.exp(-far * far * 1.5);
  }
  return sum;
}

function creases(pulls: Pull[], [left, top, wide, high]: Box, w: number, h: number, scale: number): Field {
  // No two shapes crease alike.
  const seed = Math.round(wide * 7 + high * 13);
  const coarse = field(Math.ceil(w / COARSE) + 2, Math.ceil(h / COARSE) + 2);
  for (let y = 0, i = 0; y < coarse.height; y++)
    for (let x = 0; x < coarse.width; x++, i++) {
      const [ux, uy] = [(x * COARSE) / scale + left, (y * COARSE) / scale + top];
      coarse.values[i] = (foldAt(ux + seed, uy) + pullAt(ux, uy, pulls)) * scale;
    }
  return coarse;
}

/** Raises every piece of one stencil by its own form. */
function raise(
  swell: Float32Array,
  { ids, width: w, height: h, scale }: Stencil,
  pieces: Relief[],
  folds?: Field,
) {
  const far = distances(ids, w, h);
  const ends = spans(ids, pieces, w, h);
  for (let y = 0, i = 0; y < h; y++)
    for (let x = 0; x < w; x++, i++) {
      if (!ids[i]) continue;
      const p = pieces[ids[i] - 1];
      if (p.form === 'pillow') {
        const t = 1 - Math.min(1, far[i] / (p.round * scale));
        swell[i] += p.puff * p.round * scale * Math.sqrt(1 - t * t);
      } else {
        const span = ends[ids[i]];
        const left = span[0][y];
        const half = (span[1][y] - left + 1) / 2;
        const t = Math.min(1, Math.abs(x + 1.5 - left - half) / half);
        swell[i] += p.puff * half * Math.sqrt(1 - t * t);
      }
    }
  if (pieces.some((p) => p.round > 40)) plump(swell, far, { ids, width: w, height: h, scale }, pieces);
  if (folds)
    for (let i = 0; i < swell.length; i++) {
      const crease = ids[i] && pieces[ids[i] - 1].crease;
      if (crease) swell[i] += crease * sample(folds, (i % w) / COARSE, Math.floor(i / w) / COARSE);
    }
  return far;
}

/** Slopes meet in sharp ridges, which a plump cushion does not have: its middle is smoothed, its edge kept. */
function plump(
  swell: Float32Array,
  far: Float32Array,
  { ids, width, height, scale }: Stencil,
  pieces: Relief[],
) {
  const smooth = blur(blur(blur({ values: swell, width, height }, 10), 10), 10).values;
  for (let i = 0; i < swell.length; i++) {
    if (!ids[i] || pieces[ids[i] - 1].round <= 40) continue;
    const part = Math.min(1, far[i] / (34 * scale));
    swell[i] += (smooth[i] - swell[i]) * part * part;
  }
}

export function relief(pieces: Relief[], pulls: Pull[], box: Box): Light {
  const base = stencil(pieces, false, box);
  const { width: w, height: h, scale } = base;
  const folds = pieces.some((p) => p.crease) ? creases(pulls, box, w, h, scale) : undefined;
  const swell = field(w, h);
  const far = raise(swell.values, base, pieces, folds);
  const ids = base.ids.slice();
  if (pieces.some((p) => p.trim)) {
    const trim = stencil(pieces, true, box);
    const edge = raise(swell.values, trim, pieces);
    for (let i = 0; i < ids.length; i++) {
      if (trim.ids[i]) ids[i] = trim.ids[i];
      far[i] = Math.min(far[i], edge[i]);
    }
  }
  return { shade: shadePng(blur(blur(swell, 2), 2), far, ids, pieces, scale), shadow: shadowPng(ids, w, h) };
}

/** Squaring five times is far quicker than the general power, and a highlight asks for it at every pixel. */
function power40(x: number): number {
  const x2 = x * x;
  const x4 = x2 * x2;
  const x8 = x4 * x4;
  const x16 = x8 * x8;
  return x16 * x16 * x8;
}

function shadePng(swell: Field, far: Float32Array, ids: Uint8Array, pieces: Relief[], scale: number): string {
  const { values, width: w, height: h } = swell;
  const lit = field(w, h);
  const steep = (slope: number) => Math.max(-1.1, Math.min(1.1, slope / 2));
  const above = Math.max(1, Math.round(2.5 * scale)) * (w + 1);
  for (let y = 1; y < h - 1; y++)
    for (let x = 1; x < w - 1; x++) {
      const i = y * w + x;
      if (!ids[i]) continue;
      const p = pieces[ids[i] - 1];
      const sx = steep(values[i + 1] - values[i - 1]);
      const sy = steep(values[i + w] - values[i - w]);
      const up = 1 / Math.sqrt(1 + sx * sx + sy * sy);
      const lamp = sx * 0.42 + sy * 0.5;
      // Lambert's law, measured against a flat cloth, which keeps its own colour.
      let s = ((0.76 + lamp) * up) / 0.76 - 1;
      if (p.gloss) s += p.gloss * 1.2 * power40(Math.max(0, (0.94 + lamp * 0.53) * up));
      if (far[i] < 9 * scale) s -= 0.17 * Math.exp(-far[i] / (2.6 * scale));
      // Pieces on top cast a short shadow down and to the right.
      for (let step = 1, j = i - above; step <= 3 && j >= 0; step++, j -= above)
        if (ids[j] > ids[i]) s -= 0.09;
      lit.values[i] = s;
    }
  grow(lit, ids);
  const smooth = blur(lit, 1).values;
  const out = new Uint8Array(w * h * 2);
  for (let i = 0; i < smooth.length; i++) {
    const s = smooth[i];
    out[i * 2] = s > 0 ? 255 : 0;
    out[i * 2 + 1] = Math.min(235, s > 0 ? s * 150 : s * -160);
  }
  return greyPng(out, w, h);
}

/** Carries the light two pixels beyond the outline, where the drawing itself cuts it off cleanly. */
function grow({ values, width: w }: Field, ids: Uint8Array) {
  const steps = [-1, 1, -w, w, -2, 2, -2 * w, 2 * w];
  for (let i = w * 2; i < ids.length - w * 2; i++) {
    if (ids[i]) continue;
    for (const step of steps)
      if (ids[i + step]) {
        values[i] = values[i + step];
        break;
      }
  }
}

function shadowPng(ids: Uint8Array, w: number, h: number): string {
  const { step, margin } = SHADOW;
  let mask = field(Math.ceil(w / step) + 2 * margin, Math.ceil(h / step) + 2 * margin);
  for (let y = 0; y < h; y += step)
    for (let x = 0; x < w; x += step)
      if (ids[y * w + x]) mask.values[(y / step + margin) * mask.width + x / step + margin] = 255;
  for (let pass = 0; pass < 3; pass++) mask = blur(mask, 3);
  const out = new Uint8Array(mask.values.length * 2);
  mask.values.forEach((value, i) => {
    out[i * 2 + 1] = value * 0.3;
  });
  return greyPng(out, mask.width, mask.height);
}
