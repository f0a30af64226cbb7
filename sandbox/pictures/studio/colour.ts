/** Colour arithmetic in OKLab, so that light and shade on a navy shirt look as natural as on a yellow one. */

type Lab = [lightness: number, a: number, b: number];

const toLinear = (v: number) => (v <= 0.04045 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4);
const toGamma = (v: number) => (v <= 0.0031308 ? v * 12.92 : 1.055 * v ** (1 / 2.4) - 0.055);

function toLab(hex: string): Lab {
  const n = Number.parseInt(hex.slice(1), 16);
  const [r, g, b] = [n >> 16, (n >> 8) & 255, n & 255].map((v) => toLinear(v / 255));
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  return [
    0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s,
    0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s,
  ];
}

function toHex([lightness, a, b]: Lab): string {
  const l = (lightness + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const m = (lightness - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const s = (lightness - 0.0894841775 * a - 1.291485548 * b) ** 3;
  const rgb = [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ].map((v) => Math.round(255 * Math.min(1, Math.max(0, toGamma(Math.max(0, v))))));
  return `#${rgb.map((v) => v.toString(16).padStart(2, '0')).join('')}`;
}

const shades = new Map<string, string>();

/** Lit (towards 1) or shaded (towards -1) version of a colour. */
export function shade(hex: string, amount: number): string {
  const key = hex + amount;
  let result = shades.get(key);
  if (!result) {
    const [l, a, b] = toLab(hex);
    const up = amount > 0;
    const lightness = up ? l + (0.985 - l) * amount : l * (1 + amount * 0.8);
    const chroma = up ? 1 - amount * 0.75 : 1 + amount * 0.35;
    // Shadows turn a little towards blue, as they do under daylight lamps.
    result = toHex([lightness, a * chroma, b * chroma + (up ? 0 : amount * 0.012)]);
    shades.set(key, result);
  }
  return result;
}

export function mix(from: string, to: string, part: number): string {
  const [a, b] = [toLab(from), toLab(to)];
  return toHex(a.map((v, i) => v + (b[i] - v) * part) as Lab);
}

export const lightnessOf = (hex: string) => toLab(hex)[0];

/** A second colour that reads well on the first: for prints, trims and stitching. */
export function contrast(hex: string, strength = 0.75): string {
  return lightnessOf(hex) > 0.62 ? shade(hex, -strength) : shade(hex, strength);
}
