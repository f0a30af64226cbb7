/** Finds the piece of a drawing that covers each pixel, and the piece's width there. */
import { Resvg } from '@resvg/resvg-js';
import { n } from './Sheet';

export interface Relief {
  outline: string;
  /** `tube` curves from side to side like a sleeve, `turned` like a vase on its wheel, `pillow` on every edge. */
  form: 'tube' | 'turned' | 'pillow';
  /** Width of a pillow's round edge, in drawing units. */
  round: number;
  /** Depth of the swelling: 0 is flat, 1 as deep as wide. */
  puff: number;
  /** Creases: 0 pressed, 1 crumpled. */
  crease: number;
  /** Shine: 0 cotton, 1 glazed. */
  gloss: number;
  /** True for parts that follow the curve below: pockets, collars, buttons. */
  trim?: boolean;
}

export type Box = [x: number, y: number, width: number, height: number];

/** Pixels along the longer side. */
export const GRAIN = 400;

export interface Stencil {
  /** Number of the piece at every pixel, from 1; 0 where there is none. */
  ids: Uint8Array;
  width: number;
  height: number;
  scale: number;
}

export function stencil(pieces: Relief[], trim: boolean, [x, y, w, h]: Box): Stencil {
  const paths = pieces.map((p, i) => {
    if (!p.trim === !trim) return `<path d="${p.outline}" fill="rgb(${i + 1},0,0)"/>`;
    // Trimmings on top of a pocket hide it; those below don't matter.
    return trim ? `<path d="${p.outline}"/>` : '';
  });
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${n(x)} ${n(y)} ${n(w)} ${n(h)}" ` +
    `width="${n(w)}" height="${n(h)}" shape-rendering="crispEdges">${paths.join('')}</svg>`;
  const scale = GRAIN / Math.max(w, h);
  const fitTo = { mode: 'width', value: Math.max(8, Math.round(w * scale)) } as const;
  const image = new Resvg(svg, { fitTo, font: { loadSystemFonts: false } }).render();
  const { width, height, pixels } = image;
  const ids = new Uint8Array(width * height);
  for (let i = 0; i < ids.length; i++) ids[i] = pixels[i * 4 + 3] > 127 ? pixels[i * 4] : 0;
  return { ids, width, height, scale };
}

type Span = [left: Float32Array, right: Float32Array];

/** Left and right end of every piece in every row. */
export function spans(ids: Uint8Array, pieces: Relief[], w: number, h: number): Span[] {
  const ends = Array.from(
    { length: pieces.length + 1 },
    (): Span => [new Float32Array(h), new Float32Array(h)],
  );
  for (let y = 0, i = 0; y < h; y++)
    for (let x = 1; x <= w; x++, i++) {
      const [left, right] = ends[ids[i]];
      if (!left[y]) left[y] = x;
      right[y] = x;
    }
  return ends.map((span, id) =>
    pieces[id - 1]?.form === 'pillow' ? span : even(span, pieces[id - 1]?.form === 'tube'),
  );
}

/**
 * Smooths both ends. Cloth doesn't follow every curve of its cut, so shoulders and round hems take the width of
 * nearby rows.
 */
function even([left, right]: Span, cloth: boolean): Span {
  const h = left.length;
  let [widest, from, to] = [0, h, 0];
  for (let y = 0; y < h; y++)
    if (right[y]) {
      widest = Math.max(widest, right[y] - left[y]);
      from = Math.min(from, y);
      to = y;
    }
  const reach = cloth ? Math.min(28, Math.round(widest * 0.14)) : 0;
  const extreme = (row: Float32Array, pick: (a: number, b: number) => number) =>
    row.map((value, y) => {
      let best = value;
      for (let k = Math.max(from, y - reach); k <= Math.min(to, y + reach); k += 2)
        if (row[k]) best = pick(best, row[k]);
      return best;
    });
  const smooth = (row: Float32Array) =>
    row.map((value, y) => {
      if (!value) return 0;
      const window = Math.min(cloth ? 12 : 9, y - from, to - y);
      let sum = 0;
      for (let k = y - window; k <= y + window; k++) sum += row[k] || value;
      return sum / (2 * window + 1);
    });
  return [smooth(smooth(extreme(left, Math.min))), smooth(smooth(extreme(right, Math.max)))];
}
