/** Number fields over a small picture: distances, noise and smoothing, the raw matter of the relief. */

export interface Field {
  /**
   * Row by row: the value at x, y is at `y * width + x`.
   */
  values: Float32Array;
  width: number;
  height: number;
}

export const field = (width: number, height: number): Field => ({
  values: new Float32Array(width * height),
  width,
  height,
});

/**
 * Scrambles whole grid coordinates into a repeatable value from 0 to 1. `Math.imul` keeps 32-bit
 * wrapping exact where plain multiplication would lose low bits.
 */
function lattice(x: number, y: number): number {
  let h = Math.imul(x, 374761393) + Math.imul(y, 668265263);
  h = Math.imul(h ^ (h >>> 13), 1274126177);
  // `>>> 0` makes the number unsigned first; otherwise half the results would be negative.
  return ((h ^ (h >>> 16)) >>> 0) / 4294967295;
}

/** Smooth noise between 0 and 1, the same on every machine. */
export function noise(x: number, y: number): number {
  const ix = Math.floor(x);
  const iy = Math.floor(y);
  const fx = x - ix;
  const fy = y - iy;
  // Eases the step so that the slope is zero at grid points and cells join without creases: 0.25
  // becomes about 0.156.
  const u = fx * fx * (3 - 2 * fx);
  const v = fy * fy * (3 - 2 * fy);
  const top = lattice(ix, iy) * (1 - u) + lattice(ix + 1, iy) * u;
  const bottom = lattice(ix, iy + 1) * (1 - u) + lattice(ix + 1, iy + 1) * u;
  return top * (1 - v) + bottom * v;
}

/** Mean over a square window; three runs come close to a Gaussian blur. */
export function blur({ values, width: w, height: h }: Field, radius: number): Field {
  const across = new Float32Array(values.length);
  const result = field(w, h);
  // Always the full window, even at the border, so what lies outside counts as zero. In a field of
  // ones with radius 2, the first pixel of a row sees 3 of 5 and gets 0.6 from the first pass.
  const size = 2 * radius + 1;
  for (let y = 0; y < h; y++) {
    let sum = 0;
    // Starts early to fill the running sum before the first pixel is written. One value enters and
    // one leaves per step, so a larger radius costs hardly more.
    for (let x = -radius; x < w; x++) {
      if (x + radius < w) sum += values[y * w + x + radius];
      if (x > radius) sum -= values[y * w + x - radius - 1];
      if (x >= 0) across[y * w + x] = sum / size;
    }
  }
  // One running sum per column, so the downward pass can still read row by row.
  const sums = new Float32Array(w);
  for (let y = -radius; y < h; y++) {
    const enter = (y + radius) * w;
    const leave = (y - radius - 1) * w;
    for (let x = 0; x < w; x++) {
      if (y + radius < h) sums[x] += across[enter + x];
      if (y > radius) sums[x] -= across[leave + x];
      if (y >= 0) result.values[y * w + x] = sums[x] / size;
    }
  }
  return result;
}

/** Distance of every pixel from the border of its own piece. */
export function distances(ids: Uint8Array, w: number, h: number): Float32Array {
  // Stands for "not reached yet". The outermost pixels are never visited and keep it, so the
  // picture's edge does not count as a border.
  const far = new Float32Array(w * h).fill(1e4);
  const look = (i: number, j: number, step: number) => {
    // A neighbour of another piece means the border lies halfway between: pixels beside it get
    // 0.5, the next ones 1.5.
    const d = ids[i] === ids[j] ? far[j] + step : 0.5 * step;
    if (d < far[i]) far[i] = d;
  };
  // Carries distances right and down; the second pass brings them back left and up. Both
  // directions are needed, as each look relies on neighbours already settled.
  for (let y = 1; y < h - 1; y++)
    for (let i = y * w + 1; i < y * w + w - 1; i++) {
      look(i, i - 1, 1);
      look(i, i - w, 1);
      look(i, i - w - 1, 1.41);
      look(i, i - w + 1, 1.41);
    }
  for (let y = h - 2; y > 0; y--)
    for (let i = y * w + w - 2; i > y * w; i--) {
      look(i, i + 1, 1);
      look(i, i + w, 1);
      look(i, i + w + 1, 1.41);
      look(i, i + w - 1, 1.41);
    }
  return far;
}

/** Reads a coarse field between its samples. */
export function sample({ values, width: w, height: h }: Field, x: number, y: number): number {
  // Stops one short of the last column so that `i + 1` exists; at x = w - 1 the share `u` becomes
  // 1 and picks the last value. Expects coordinates from 0 up and at least two samples each way.
  const ix = Math.min(w - 2, x | 0);
  const iy = Math.min(h - 2, y | 0);
  const u = x - ix;
  const v = y - iy;
  const i = iy * w + ix;
  return (
    (values[i] * (1 - u) + values[i + 1] * u) * (1 - v) +
    (values[i + w] * (1 - u) + values[i + w + 1] * u) * v
  );
}
