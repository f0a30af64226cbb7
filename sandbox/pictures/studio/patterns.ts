/** Prints and weaves that repeat over cloth, rugs and ceramics. */
import { ellipse, path, rect, stroke } from './brush';
import { contrast, lightnessOf, mix, shade } from './colour';
import type { Sheet } from './Sheet';

/**
 * Inks for one print. Apart from the fixed warm and heart tints they derive from the base colour
 * of the cloth, so a tile that draws only with these fits any paint.
 */
interface Inks {
  base: string;
  strong: string;
  soft: string;
  warm: string;
  petal: string;
  heart: string;
}

/**
 * One repeat of a print, drawn from 0, 0 to its size. It leaves the ground unpainted, because
 * piece has already filled the outline and the print goes on top.
 */
interface Tile {
  size: [number, number];
  /**
   * The print's own slant in degrees, which patternFill adds to the turn of the piece.
   */
  turn?: number;
  draw: (inks: Inks) => string;
}

/** Five petals with a lighter vein each, turned a little so that no two look stamped. */
function blossom(x: number, y: number, r: number, turn: number, petal: string, heart: string): string {
  // Every petal is drawn upwards from the origin, then rotated about its foot and moved to x, y. A
  // turn of 12 puts them at 12, 84, 156, 228 and 300 degrees.
  const petals = [0, 72, 144, 216, 288].map(
    (at) =>
      path(
        `M0 0C${r * 0.75} ${-r * 0.3} ${r * 0.5} ${-r * 1.05} 0 ${-r}C${-r * 0.5} ${-r * 1.05} ${-r * 0.75} ${-r * 0.3} 0 0Z`,
        petal,
        `transform="translate(${x} ${y}) rotate(${at + turn})"`,
      ) +
      stroke(
        `M0 ${-r * 0.25}V${-r * 0.7}`,
        heart,
        r * 0.07,
        0.5,
        `transform="translate(${x} ${y}) rotate(${at + turn})"`,
      ),
  );
  // Drawn last to cover the point where the petals meet. Its radius of 0.22 r ends just short of
  // the veins, which start at 0.25 r.
  return petals.join('') + ellipse(x, y, r * 0.22, r * 0.22, heart);
}

/**
 * Grows from its foot at x, y, straight up at turn 0. The curve reaches half as far out as its
 * control points, so a leaf is 0.32 of its length wide. Inside a twig or frond the turn adds to
 * that of the group.
 */
const leaf = (x: number, y: number, turn: number, length: number, colour: string) =>
  path(
    `M0 0Q${length * 0.32} ${-length * 0.5} 0 ${-length}Q${-length * 0.32} ${-length * 0.5} 0 0Z`,
    colour,
    `transform="translate(${x} ${y}) rotate(${turn})"`,
  );

/** A twig with small leaves on both sides. */
const twig = (x: number, y: number, turn: number, length: number, colour: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${
    stroke(`M0 0Q${length * 0.12} ${-length * 0.5} 0 ${-length}`, colour, 1) +
    [0.3, 0.5, 0.7, 0.9]
      .map((at, i) => leaf(length * 0.05, -length * at, i % 2 ? 52 : -52, length * 0.36, colour))
      .join('')
  }</g>`;

/** A palm frond: long thin leaflets along a bent rib. */
const frond = (x: number, y: number, turn: number, length: number, colour: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${
    stroke(`M0 0Q${length * 0.2} ${-length * 0.5} 0 ${-length}`, colour, 1.4) +
    Array.from({ length: 18 }, (_, i) => {
      const at = 0.14 + Math.floor(i / 2) * 0.1;
      const bend = length * 0.4 * at * (1 - at);
      return leaf(
        bend,
        -length * at,
        (i % 2 ? 1 : -1) * (72 - at * 46),
        length * (0.44 - Math.abs(at - 0.45) * 0.35),
        colour,
      );
    }).join('')
  }</g>`;

/**
 * The keys are the pattern names: a new entry extends PatternName and isPattern by itself. Using
 * satisfies checks each entry as a Tile yet keeps the literal keys, which a Record annotation
 * would widen to string.
 */
const tiles = {
  stripes: { size: [600, 18], draw: (k) => rect(0, 0, 600, 8, 0, k.strong) },
  pinstripes: { size: [9, 600], draw: (k) => rect(0, 0, 1.3, 600, 0, k.soft) },
  check: {
    size: [34, 34],
    // Where the two broad bars cross, their opacities add up to 1 - 0.58 * 0.58, about 0.66, which
    // gives the darker squares of a woven check.
    draw: (k) =>
      rect(0, 0, 12, 34, 0, k.strong, 'fill-opacity=".42"') +
      rect(0, 0, 34, 12, 0, k.strong, 'fill-opacity=".42"') +
      rect(22, 0, 1.6, 34, 0, k.warm, 'fill-opacity=".8"') +
      rect(0, 22, 34, 1.6, 0, k.warm, 'fill-opacity=".8"'),
  },
  dots: { size: [20, 20], turn: 45, draw: (k) => ellipse(10, 10, 3.4, 3.4, k.strong) },
  floral: {
    size: [96, 96],
    // Twigs come first so that blossoms lie over their feet: the foot at 30, 42 is 10 from the
    // blossom centre at 24, 34, within its radius of 13.
    draw: (k) =>
      twig(30, 42, 28, 30, k.soft) +
      twig(16, 40, 250, 24, k.soft) +
      twig(80, 88, -38, 30, k.soft) +
      twig(62, 78, 200, 14, k.soft) +
      blossom(24, 34, 13, 12, k.petal, k.heart) +
      blossom(72, 78, 15, 40, k.petal, k.heart) +
      blossom(74, 24, 8, 60, k.warm, k.heart) +
      blossom(26, 80, 7, 5, k.warm, k.heart) +
      blossom(50, 52, 5, 30, k.petal, k.heart),
  },
  palm: {
    size: [120, 120],
    draw: (k) => frond(32, 56, -18, 46, k.strong) + frond(86, 114, 20, 46, k.soft),
  },
  geo: {
    size: [44, 44],
    // The corner triangles are quarters of one diamond, completed where four tiles meet.
    draw: (k) =>
      stroke('M22 3L41 22L22 41L3 22Z', k.strong, 2.6) +
      path('M22 13L31 22L22 31L13 22Z', k.warm) +
      path('M0 0L7 0L0 7ZM44 0L37 0L44 7ZM0 44L7 44L0 37ZM44 44L37 44L44 37Z', k.strong),
  },
  leopard: {
    size: [46, 46],
    // Each row is x, y and turn. Only the broken ring turns, about the spot's own centre.
    draw: (k) =>
      [
        [9, 10, 20],
        [31, 7, 120],
        [22, 27, 250],
        [40, 30, 60],
        [8, 37, 170],
      ]
        .map(
          ([x, y, turn]) =>
            ellipse(x, y, 4.4, 3.4, k.strong, 'fill-opacity=".35"') +
            stroke(
              `M${x - 5} ${y + 2}Q${x - 5} ${y - 6} ${x + 2} ${y - 5}M${x + 6} ${y - 1}Q${x + 5} ${y + 6} ${x - 1} ${y + 5}`,
              k.strong,
              2.8,
              1,
              `transform="rotate(${turn} ${x} ${y})"`,
            ),
        )
        .join(''),
  },
  knit: {
    size: [7, 8],
    // The V is repeated 8 units up and down, the height of the tile, so that the stroke width of
    // the next row that spills over the lower edge is drawn too.
    draw: (k) =>
      stroke('M0 0L3.5 4.4L7 0M0 8L3.5 12.4L7 8M0 -8L3.5 -3.6L7 -8', k.soft, 1.5, 0.5) +
      rect(3.1, 0, 0.9, 8, 0, k.soft, 'fill-opacity=".25"'),
  },
  rib: { size: [6, 6], draw: (k) => rect(0, 0, 2, 6, 0, k.soft, 'fill-opacity=".38"') },
  twill: { size: [4, 4], turn: 32, draw: (k) => rect(0, 0, 1.1, 4, 0, k.soft, 'fill-opacity=".2"') },
  weave: {
    size: [3, 3],
    draw: (k) =>
      rect(0, 0, 1.5, 1.5, 0, k.soft, 'fill-opacity=".2"') +
      rect(1.5, 1.5, 1.5, 1.5, 0, k.soft, 'fill-opacity=".12"'),
  },
  linen: {
    size: [11, 9],
    draw: (k) =>
      rect(0, 2, 11, 0.8, 0, k.soft, 'fill-opacity=".3"') +
      rect(0, 6.4, 7, 0.7, 0, k.soft, 'fill-opacity=".22"') +
      rect(3, 0, 0.8, 9, 0, k.soft, 'fill-opacity=".25"') +
      rect(8, 0, 0.6, 9, 0, k.soft, 'fill-opacity=".16"'),
  },
} satisfies Record<string, Tile>;

/**
 * Plain has no tile, so callers must deal with it before patternFill, as Paint.print does by
 * returning an empty string.
 */
export type PatternName = 'plain' | keyof typeof tiles;

/**
 * Looks at own keys only, so an inherited name such as toString is refused.
 */
export const isPattern = (name: string): name is PatternName =>
  name === 'plain' || Object.hasOwn(tiles, name);

function inksFor(base: string): Inks {
  // One threshold switches the whole set, so inks never mix the two schemes. A lightness of
  // exactly 0.62 counts as dark.
  const light = lightnessOf(base) > 0.62;
  return {
    base,
    strong: contrast(base, light ? 0.62 : 0.78),
    soft: light ? mix(shade(base, -0.42), '#5f7a5c', 0.35) : mix(shade(base, 0.45), '#9fb59a', 0.3),
    warm: light ? '#c9776b' : '#e6b48c',
    petal: light ? mix('#b5485a', base, 0.12) : mix('#fbf3e6', base, 0.12),
    heart: light ? '#f0c36a' : '#d9964a',
  };
}

/**
 * Returns the fill for a path. The inks follow the paint's base, not the light of a single piece,
 * so lighter and darker pieces of one cloth carry the same print colours.
 */
export function patternFill(
  sheet: Sheet,
  name: Exclude<PatternName, 'plain'>,
  base: string,
  turn = 0,
  scale = 1,
) {
  // The annotation is needed: entries without a turn have no such property in their inferred type.
  const tile: Tile = tiles[name];
  // Dots on a piece turned by 10 end up at 45 + 10 = 55 degrees.
  const place = `rotate(${(tile.turn ?? 0) + turn}) scale(${scale})`;
  return sheet.pattern(tile.size[0], tile.size[1], tile.draw(inksFor(base)), place);
}
