/** The parts of an animation document, as the player reads them. */
const EASE = { i: { x: [0.68], y: [1] }, o: { x: [0.33], y: [0] } };

/**
 * The flag a tells the player how to read k: 0 for one fixed value, 1 for a list of keyframes, as
 * in moving.
 */
export const still = (value) => ({ a: 0, k: value });

/** Values at frames. Changes between them are eased, unless `holds` is set. */
export const moving = (...steps) => ({
  a: 1,
  k: steps.map(([frame, value, holds]) => ({
    t: frame,
    s: Array.isArray(value) ? value : [value],
    ...(holds ? { h: 1 } : EASE),
  })),
});

/**
 * Gives the channels as shares of 1, then full alpha: #F5A623 becomes about 0.96, 0.65, 0.14 and
 * 1. It needs all six digits, as a short form like #fff leaves blue as NaN.
 */
const rgb = (hex) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255).concat(1);

export const fill = (hex, opacity = 100) => ({
  ty: 'fl',
  c: still(rgb(hex)),
  o: still(opacity),
  r: 1,
  nm: 'fill',
});
/**
 * opacity must already be wrapped by still or moving, so that it can change over time; fill takes
 * a plain number instead.
 */
export const stroke = (hex, width, opacity = still(100)) => ({
  ty: 'st',
  c: still(rgb(hex)),
  o: opacity,
  w: still(width),
  lc: 2,
  lj: 2,
  nm: 'stroke',
});

/** A closed outline, still or moving. */
export const outline = (curve) => ({ ty: 'sh', nm: 'path', ks: curve });

/** A circle around the origin, for `outline`. */
export function circle(diameter) {
  const r = diameter / 2;
  // This is the usual handle length for drawing a quarter circle with a Bézier curve. Handles are
  // relative to their point: diameter 12 gives r 6 and handles of about 3.3.
  const k = r * 0.5523;
  return {
    c: true,
    v: [
      [0, -r],
      [r, 0],
      [0, r],
      [-r, 0],
    ],
    i: [
      [-k, 0],
      [0, -k],
      [k, 0],
      [0, k],
    ],
    o: [
      [k, 0],
      [0, k],
      [-k, 0],
      [0, -k],
    ],
  };
}

export const rectangle = (width, height, radius = 0) => ({
  ty: 'rc',
  nm: 'rectangle',
  d: 1,
  s: still([width, height]),
  p: still([0, 0]),
  r: still(radius),
});

/**
 * The transform closes the list of items, and entries passed in replace its defaults under the
 * same short keys.
 */
export const group = (name, items, transform = {}) => ({
  ty: 'gr',
  nm: name,
  it: [
    ...items,
    {
      ty: 'tr',
      p: still([0, 0]),
      a: still([0, 0]),
      s: still([100, 100]),
      r: still(0),
      o: still(100),
      ...transform,
    },
  ],
});

/**
 * place is either a fixed [x, y], which gets a depth of 0 here, or a value from moving, whose
 * points must already have three numbers. The layer shows from frame `from` until `to`.
 */
export const layer = (
  index,
  name,
  [from, to],
  place,
  shapes,
  { scale, opacity, rotation, effects } = {},
) => ({
  ddd: 0,
  ind: index,
  ty: 4,
  nm: name,
  sr: 1,
  ks: {
    o: opacity ?? still(100),
    r: rotation ?? still(0),
    p: Array.isArray(place) ? still([...place, 0]) : place,
    a: still([0, 0, 0]),
    s: scale ?? still([100, 100, 100]),
  },
  ao: 0,
  ...(effects && { ef: effects }),
  shapes,
  ip: from,
  op: to,
  st: 0,
  bm: 0,
});

/**
 * end is in frames: 150 at the default rate last 2.5 seconds.
 */
export const animation = (name, { size, rate = 60, end, version = '5.7.0' }, layers) => ({
  v: version,
  fr: rate,
  ip: 0,
  op: end,
  w: size[0],
  h: size[1],
  nm: name,
  ddd: 0,
  assets: [],
  layers,
});
