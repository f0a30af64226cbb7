/** Phones, screens and sound. */
import { ellipse, path, rect, stroke } from '../studio/brush';
import { type Paint, type Shape, thing } from '../studio/paint';
import { both, looks, oval, pair, piece, slab } from '../studio/piece';

/**
 * Finishes that the drawings below spread and then adjust, mostly by a different round; a change
 * here reaches each part that does not override the key.
 */
const shell = { ...looks.plastic, round: 9, gloss: 0.4 };
const metal = { ...looks.metal, round: 6 };
const dark = '#2b2c31';

/** A lit screen with a quiet landscape and a reflection. */
function screen(p: Paint, x: number, y: number, w: number, h: number, r: number): string {
  // One outline serves as the clipping shape and as the area of the sky, so dunes drawn to the
  // full rectangle stay within the rounded corners.
  const glass = slab(x, y, w, h, r);
  const sky = p.sheet.linear(
    [
      [0, '#1f3d5c'],
      [0.45, '#d98f6a'],
      [0.62, '#f3cf9a'],
      [1, '#e9b58a'],
    ],
    [0, 0],
    [0.15, 1],
  );
  // Takes its heights as fractions of the screen and closes along the bottom edge, so each dune
  // fills everything below its ridge. A positive bend rises first and then dips; a negative one
  // does the reverse. With top 0.62 and bend 0.1 the ridge starts at 62% of the height and leaves
  // at 56%.
  const dune = (top: number, bend: number, colour: string) =>
    path(
      `M${x} ${y + h * top}C${x + w * 0.3} ${y + h * (top - bend)} ${x + w * 0.55} ${y + h * (top + bend)} ${x + w} ${y + h * (top - bend * 0.6)}L${x + w} ${y + h}L${x} ${y + h}Z`,
      colour,
    );
  // Painted from far to near: sky, sun, three dunes with ever lower ridges, then a faint glare
  // over all. The sun's radius comes from the shorter side, so it stays round on tall and wide
  // screens: 11.2 on the phone, 20.2 on the television.
  return p.sheet.inside(
    glass,
    path(glass, sky) +
      ellipse(x + w * 0.68, y + h * 0.42, Math.min(w, h) * 0.1, Math.min(w, h) * 0.1, '#fff0cf') +
      dune(0.62, 0.1, '#b9694f') +
      dune(0.74, -0.08, '#7c4546') +
      dune(0.88, 0.06, '#43303f') +
      path(`M${x} ${y}L${x + w * 0.55} ${y}L${x} ${y + h * 0.8}Z`, '#fff', 'fill-opacity=".08"'),
  );
}

/** The back is in front, because only it shows a phone's colour. */
const phone = (p: Paint) =>
  piece(p.in(dark), slab(-38, 0, 126, 262, 24), { ...metal, round: 6 }) +
  screen(p, -31, 7, 112, 248, 19) +
  rect(8, 15, 34, 9, 4.5, '#0d0e12') +
  piece(p, slab(-88, 22, 128, 262, 24), { ...metal, round: 8 }) +
  piece(p, slab(-80, 32, 52, 86, 16), { ...shell, round: 6, trim: true, light: 0.06 }) +
  [50, 77, 101]
    .map((y, i) =>
      piece(p.in(dark), oval(-55, y, i === 2 ? 6 : 12), {
        ...looks.plastic,
        gloss: 0.9,
        trim: true,
        round: 5,
      }),
    )
    .join('');

/**
 * The dark border is inset by 5 and the lit screen by 13 on all four sides. The small dot at
 * height 9 sits in the strip between them, so it needs that strip to keep its width.
 */
const tablet = (p: Paint) =>
  piece(p, slab(-100, 0, 200, 272, 18), metal) +
  path(slab(-95, 5, 190, 262, 14), '#0e0f13') +
  screen(p, -87, 13, 174, 246, 6) +
  ellipse(0, 9, 1.8, 1.8, '#3d4048');

/**
 * The deck begins at 178, exactly where the lid ends, and widens from 136 to 176 on each side,
 * which makes it seem to come towards the viewer.
 */
const laptop = (p: Paint) =>
  piece(p, slab(-136, 0, 272, 178, 12, 2), metal) +
  path(slab(-131, 5, 262, 168, 9, 1), '#0e0f13') +
  screen(p, -125, 12, 250, 154, 3) +
  piece(p, 'M-136 178L136 178L176 204C178 212 172 214 164 214L-164 214C-172 214 -178 212 -176 204Z', {
    ...metal,
    round: 5,
  }) +
  path('M-120 182L120 182L134 195L-134 195Z', '#3a3b41', 'fill-opacity=".75"') +
  path('M-30 198L30 198L34 205L-34 205Z', p.tone(-0.25));

/**
 * The stand is drawn before the panel, whose lower edge at 200 hides the top of the neck at 180.
 * The foot starts at 222, above the neck's end at 226, to close that joint as well.
 */
const monitor = (p: Paint) =>
  piece(p.in('#3a3c42'), 'M-12 180L12 180L16 226L-16 226Z', metal) +
  piece(p.in('#3a3c42'), slab(-60, 222, 120, 12, 6), metal) +
  piece(p.in(dark), slab(-176, 0, 352, 200, 7), { ...metal, round: 4 }) +
  screen(p, -171, 5, 342, 188, 3);

/**
 * The feet start at 206, behind a panel that reaches 212. The little bar from 208 to 210 fits in
 * the border left under the screen, which ends at 206.
 */
const tv = (p: Paint) =>
  pair(p.in('#3a3c42'), 'M122 206L132 206L146 232L134 232Z', metal) +
  piece(p.in(dark), slab(-196, 0, 392, 212, 5), { ...metal, round: 3 }) +
  screen(p, -192, 4, 384, 202, 2) +
  rect(-10, 208, 20, 2, 1, '#9aa0a8');

/**
 * The band is one curve stroked twice, dark at 20 wide and then lighter at 14 and shifted by -1,
 * which leaves a thicker shadow on the lower right. Its crown is at -52.5, not at the control
 * height of -90, so with half the stroke it reaches -62.5 and fits a box that starts at -66. The
 * cups come last and leave about 20 units of each ear cushion in view.
 */
const headphones = (p: Paint) =>
  stroke('M-88 60C-92 -90 92 -90 88 60', p.tone(-0.3), 20) +
  stroke('M-88 60C-92 -90 92 -90 88 60', p.tone(0), 14, 1, 'transform="translate(-1 -1)"') +
  stroke('M-60 -32C-30 -68 20 -66 46 -48', p.tone(0.5), 4, 0.6) +
  pair(p.in('#c9cdd2'), slab(80, 22, 15, 44, 5), looks.metal) +
  pair(p.in(p.tone(-0.35)), slab(58, 48, 34, 112, 17), { ...looks.cushion, round: 15 }) +
  pair(p, slab(78, 52, 44, 104, 22), { ...shell, round: 20, gloss: 0.5 });

/**
 * The buds are drawn before the case, whose top at 26 hides their lower parts, so they seem to sit
 * in it.
 */
const earbuds = (p: Paint) =>
  pair(p.in(p.tone(-0.45)), oval(26, 12, 12, 14), { ...shell, round: 10 }) +
  pair(p, 'M50 -20C78 -22 90 6 80 28C72 46 50 50 38 38C24 22 28 -16 50 -20Z', {
    ...shell,
    round: 24,
    gloss: 0.7,
  }) +
  both(stroke('M60 -6C70 0 74 10 70 20', p.accent, 3, 0.7)) +
  piece(p, slab(-88, 26, 176, 132, 40, 52), { ...shell, round: 44, gloss: 0.7 }) +
  stroke('M-80 44Q0 54 80 44', p.tone(-0.5), 2, 0.6) +
  ellipse(0, 106, 4, 4, '#7ed98a');

/**
 * The call to mesh works although that constant is declared further down, because this body runs
 * only when called and the function is first handed on below both.
 */
const speaker = (p: Paint) =>
  piece(p, slab(-78, 0, 156, 212, 44, 34), { ...looks.matt, gloss: 0.05, inner: mesh(p) }) +
  piece(p.in(dark), 'M-62 14C-40 2 40 2 62 14C40 24 -40 24 -62 14Z', { ...shell, trim: true }) +
  piece(p.in(p.accent), slab(-20, 160, 40, 12, 6), { ...shell, round: 4, trim: true });

/**
 * Two dots in each 7 by 7 tile, half a tile apart both ways, give staggered rows. With a radius of
 * 1.5 they span 0.5 to 3.5 and 4 to 7, so neither is cut at the tile's edge.
 */
const mesh = (p: Paint) =>
  path(
    slab(-80, 0, 160, 216, 40),
    p.sheet.pattern(
      7,
      7,
      ellipse(2, 2, 1.5, 1.5, p.tone(-0.6)) + ellipse(5.5, 5.5, 1.5, 1.5, p.tone(-0.6)),
      '',
    ),
    'fill-opacity=".55"',
  );

/**
 * The parts on top come first so that the body, from 4 down, covers their lower edges. The lens is
 * built from circles of 66, 48 and 34 around the same centre, 2, 92; move them together.
 */
const camera = (p: Paint) =>
  piece(p.in(dark), slab(-30, -18, 64, 30, 6, 2), shell) +
  piece(p.in('#c9cdd2'), slab(64, -8, 30, 16, 5), metal) +
  piece(p, slab(-122, 4, 244, 152, 18), { ...looks.leather, round: 14 }) +
  piece(p.in('#c3c7cd'), slab(-122, 4, 244, 34, 16, 2), { ...metal, trim: true }) +
  piece(p.in(dark), oval(2, 92, 66), { ...looks.plastic, round: 12, trim: true }) +
  piece(p.in('#15161a'), oval(2, 92, 48), { ...looks.plastic, round: 10, trim: true }) +
  ellipse(
    2,
    92,
    34,
    34,
    p.sheet.radial(
      [
        [0, '#6f4f9a'],
        [0.5, '#24446b'],
        [1, '#0c0e14'],
      ],
      [0.4, 0.35],
      0.7,
    ),
  ) +
  ellipse(-10, 78, 10, 7, '#fff', 'fill-opacity=".55" transform="rotate(-30 -10 78)"') +
  ellipse(-92, 21, 6, 6, '#e0524b');

/**
 * The cross on the left is centred on -86, 52 and the four buttons lie 20 away from 86, 52, so the
 * two groups balance. The casts are needed because the mixed rows are inferred as arrays of string
 * or number.
 */
const gamepad = (p: Paint) =>
  piece(
    p,
    'M-70 8C-40 -2 40 -2 70 8C110 2 132 40 144 110C150 150 116 164 94 132C80 108 60 100 40 100L-40 100C-60 100 -80 108 -94 132C-116 164 -150 150 -144 110C-132 40 -110 2 -70 8Z',
    { ...shell, round: 30 },
  ) +
  piece(
    p.in(dark),
    'M-92 34L-80 34L-80 46L-68 46L-68 58L-80 58L-80 70L-92 70L-92 58L-104 58L-104 46L-92 46Z',
    { ...shell, round: 4, trim: true },
  ) +
  [
    ['#6fb1a0', 86, 32],
    ['#e0a24b', 106, 52],
    ['#d9655b', 86, 72],
    ['#7d8fc8', 66, 52],
  ]
    .map(([colour, x, y]) =>
      piece(p.in(colour as string), oval(x as number, y as number, 9), { ...shell, trim: true }),
    )
    .join('') +
  pair(p.in(dark), oval(36, 82, 18), { ...shell, round: 9, trim: true });

/**
 * Indexes 0 to 2 are lit and the last is a faint white, which reads as three quarters charged. The
 * lights lie at -18, -6, 6 and 18, even about the centre.
 */
const powerbank = (p: Paint) =>
  piece(p, slab(-64, 0, 128, 226, 22), { ...shell, round: 18 }) +
  [0, 1, 2, 3]
    .map((i) => ellipse(-18 + i * 12, 28, 3, 3, i < 3 ? '#8fe0a0' : '#fff', i < 3 ? '' : 'fill-opacity=".4"'))
    .join('') +
  stroke('M0 226C0 262 60 262 60 232', '#f1efea', 7) +
  path('M6 84L-18 124L-2 124L-8 156L18 112L2 112Z', p.accent, 'fill-opacity=".85"');

/**
 * Each box gives left, top, width and height and has to enclose the finished art. The phone's rear
 * half ends at 22 + 262 = 284, and its box at -2 + 290 = 288.
 */
export const electronics = {
  phone: thing(phone, [-90, -2, 180, 290], true, [-24, 82, 124]),
  tablet: thing(tablet, [-102, -2, 204, 276]),
  laptop: thing(laptop, [-180, -2, 360, 220]),
  monitor: thing(monitor, [-178, -2, 356, 240]),
  tv: thing(tv, [-198, -2, 396, 236]),
  headphones: thing(headphones, [-126, -66, 252, 228]),
  earbuds: thing(earbuds, [-92, -24, 184, 184]),
  speaker: thing(speaker, [-80, -2, 160, 216]),
  camera: thing(camera, [-124, -22, 248, 182]),
  gamepad: thing(gamepad, [-150, -4, 300, 158], false),
  powerbank: thing(powerbank, [-66, -2, 132, 266]),
} satisfies Record<string, Shape>;
