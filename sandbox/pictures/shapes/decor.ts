/** Lamps, textiles and ornaments of a home. */
import { ellipse, path, rect, stroke } from '../studio/brush';
import { type Paint, type Shape, thing } from '../studio/paint';
import { both, looks, oval, piece, slab, turned } from '../studio/piece';

const brass = '#c9a45c';

/**
 * Fades to zero opacity at the rim, so the light has no visible edge. It is flattened to 0.8 of
 * its width: r 90 gives 90 by 72.
 */
const glow = (p: Paint, x: number, y: number, r: number) =>
  ellipse(
    x,
    y,
    r,
    r * 0.8,
    p.sheet.radial([
      [0, '#ffe9b8', 0.75],
      [1, '#ffe9b8', 0],
    ]),
  );

/**
 * Top and bottom are half-widths. The lower edge sags by 5, half of its control point's 10, as a
 * quadratic curve does. The inner glow is centred on that edge, as if the bulb sat at the opening.
 */
const shade = (p: Paint, y: number, top: number, bottom: number, h: number) =>
  piece(p, `M${-top} ${y}L${top} ${y}L${bottom} ${y + h}Q0 ${y + h + 10} ${-bottom} ${y + h}Z`, {
    ...looks.matt,
    gloss: 0,
    puff: 0.5,
    inner: glow(p, 0, y + h, bottom * 1.1),
  });

/**
 * The shade comes last, hiding the pole's top end and the part of the glow behind it; the rest of
 * the glow spills out below.
 */
const floorlamp = (p: Paint) =>
  piece(p.in(brass), slab(-3, 90, 6, 262, 1), looks.steel) +
  piece(p.in(brass), 'M-44 356C-44 346 44 346 44 356L44 362L-44 362Z', { ...looks.metal, round: 5 }) +
  glow(p, 0, 104, 90) +
  shade(p, 0, 44, 72, 96);

/**
 * Here the given paint colours the glazed foot while the shade stays cream, the reverse of the
 * floor lamp.
 */
const tablelamp = (p: Paint) =>
  piece(p.in(brass), slab(-4, 96, 8, 44, 1), looks.steel) +
  piece(
    p,
    turned([
      [10, 136],
      [38, 160],
      [52, 196],
      [40, 232],
      [26, 244],
      [34, 252],
    ]),
    looks.glazed,
  ) +
  glow(p, 0, 112, 84) +
  shade(p.in('#efe6d4'), 4, 48, 80, 100);

/**
 * The bright oval has the same half-width, 112, and the same y, 148, as the shade's lower edge, so
 * it reads as the lit opening. Move both together.
 */
const pendant = (p: Paint) =>
  stroke('M0 -70L0 30', '#3a3a3e', 3) +
  piece(p.in(brass), slab(-9, 20, 18, 26, 4), looks.steel) +
  glow(p, 0, 150, 110) +
  piece(p, 'M-12 42L12 42C70 52 108 96 112 148L-112 148C-108 96 -70 52 -12 42Z', {
    ...looks.glazed,
    gloss: 0.5,
  }) +
  path(oval(0, 148, 112, 14), '#fff1cf');

/**
 * The accent bands run from -80 to 80, wider than the belly's 72, and are confined to a second
 * copy of the profile. Both copies must stay equal for the bands to end at the silhouette.
 */
const vase = (p: Paint) =>
  piece(
    p,
    turned([
      [24, 0],
      [20, 16],
      [26, 44],
      [62, 92],
      [72, 140],
      [58, 196],
      [36, 226],
      [38, 236],
    ]),
    { ...looks.glazed, gloss: 0.6 },
  ) +
  ellipse(0, 2, 23, 5, p.tone(-0.6)) +
  p.sheet.inside(
    turned([
      [24, 0],
      [20, 16],
      [26, 44],
      [62, 92],
      [72, 140],
      [58, 196],
      [36, 226],
      [38, 236],
    ]),
    stroke('M-80 116C-30 134 30 134 80 116M-80 124C-30 142 30 142 80 124', p.accent, 2.4, 0.6),
  );

const stems = (colour: string) =>
  [-34, -20, -6, 8, 22, 36]
    .map((x, i) => {
      // Stems near the middle stand tallest: index 2 tops out at -110, index 0 at -78. The bend
      // widens the fan in proportion to the starting x.
      const [top, bend] = [-118 + Math.abs(i - 2.5) * 16, x * 1.5];
      // Nine overlapping ellipses, 8 apart down the stem, alternate sides and tilt to form a
      // feathery head.
      const plume = Array.from({ length: 9 }, (_, k) =>
        ellipse(
          bend * 1.2 + (k % 2 ? 5 : -5),
          top + k * 8,
          5.4,
          9,
          colour,
          `fill-opacity=".9" transform="rotate(${k % 2 ? 24 : -24} ${bend} ${top + k * 8})"`,
        ),
      ).join('');
      return stroke(`M${x * 0.2} 30Q${x * 0.7} -30 ${bend * 1.2} ${top}`, '#a98f62', 2.4) + plume;
    })
    .join('');

/**
 * The stems go first, so the vase hides everything below its rim, where they run down to y 30.
 */
const flowers = (p: Paint) => stems('#dcc7a1') + vase(p);

const mirror = (p: Paint) => {
  // The quick change from light to grey between 0.45 and 0.55 makes a diagonal streak, which reads
  // as a reflection.
  const glass = p.sheet.linear(
    [
      [0, '#dfe6ea'],
      [0.45, '#f7fafb'],
      [0.55, '#c9d3d9'],
      [1, '#e8eef1'],
    ],
    [0, 0],
    [1, 1],
  );
  // The glass outline lies 9 inside the metal at the sides and bottom and 10 at the top; that
  // difference is the visible rim.
  return (
    piece(p, 'M0 -130C74 -130 104 -80 104 -16L104 130L-104 130L-104 -16C-104 -80 -74 -130 0 -130Z', {
      ...looks.metal,
      round: 7,
    }) + path('M0 -120C66 -120 95 -74 95 -14L95 121L-95 121L-95 -14C-95 -74 -66 -120 0 -120Z', glass)
  );
};

const frame = (p: Paint) => {
  const paint = p.tone(0.3);
  // Layers run from the wood through the mount and the abstract picture to a faint white triangle,
  // which must stay last to look like glazing over everything.
  return (
    piece(p.in('#b98f5e'), slab(-92, -120, 184, 240, 2), { ...looks.wood, round: 6 }) +
    rect(-82, -110, 164, 220, 0, '#f8f5ef') +
    path('M-56 60C-40 -10 -4 -30 30 -74C60 -50 62 20 50 64C10 78 -30 76 -56 60Z', paint) +
    path('M-58 78C-20 30 10 40 58 6L58 84L-58 84Z', p.base) +
    ellipse(26, -42, 20, 20, p.accent) +
    stroke('M-46 66C-20 20 10 0 34 -60', p.tone(-0.5), 1.6, 0.7) +
    path('M-82 -110L20 -110L-82 60Z', '#fff', 'fill-opacity=".12"')
  );
};

const plant = (p: Paint) => {
  // The turn is in degrees from upright, with positive values leaning right. Each leaf grows from
  // a point near 0 150, inside the pot.
  const leaf = (turn: number, length: number, tone: number) => {
    // A fixed green, so the given paint colours the pot and not the leaves.
    const green = p.in('#4f7a55');
    const [rad, wide] = [(turn * Math.PI) / 180, length * 0.2];
    // Converts a distance along the leaf and one across it into a point. With turn 0, (10, 0)
    // gives 0.0 140.0, since y grows downwards; with turn 90 it gives 10.0 150.0.
    const at = (along: number, across: number) =>
      `${(Math.sin(rad) * along + Math.cos(rad) * across).toFixed(1)} ${(150 - Math.cos(rad) * along + Math.sin(rad) * across).toFixed(1)}`;
    // The control points lie at twice the wanted half-width because a quadratic curve reaches
    // halfway to its control point. A leaf of length 130 bulges 26 to each side.
    return (
      piece(
        green,
        `M${at(10, 0)}Q${at(length * 0.5, wide * 2)} ${at(length, 0)}Q${at(length * 0.5, -wide * 2)} ${at(10, 0)}Z`,
        { ...looks.plastic, round: 12, gloss: 0.2, light: tone },
      ) + stroke(`M${at(10, 0)}L${at(length * 0.94, 0)}`, green.tone(0.35), 1.6, 0.6)
    );
  };
  // Long upright leaves come after the low outer ones and overlap them. The pot and its rim
  // follow, covering the bases of the leaves.
  return (
    [
      [-62, 130, -0.2],
      [60, 126, -0.16],
      [-38, 168, -0.08],
      [40, 172, 0],
      [-14, 192, 0.06],
      [16, 184, 0.12],
      [-78, 96, 0.04],
      [80, 92, 0.1],
    ]
      .map(([turn, length, tone]) => leaf(turn, length, tone))
      .join('') +
    piece(p, 'M-52 142L52 142L42 232C40 240 -40 240 -42 232Z', looks.matt) +
    piece(p, slab(-57, 134, 114, 18, 4), { ...looks.matt, light: 0.05 })
  );
};

const basket = (p: Paint) =>
  both(stroke('M70 70C96 40 118 60 92 96', p.tone(-0.2), 9)) +
  piece(p, 'M-90 56L90 56C92 110 84 160 72 186C40 194 -40 194 -72 186C-84 160 -92 110 -90 56Z', {
    ...looks.matt,
    gloss: 0,
    puff: 0.7,
    inner: weave(p),
  }) +
  piece(p, 'M-94 48C-40 58 40 58 94 48L94 64C40 74 -40 74 -94 64Z', { ...looks.leather, round: 8, gloss: 0 });

/**
 * Alternate rows shift by 7, half the 14 pitch, like brickwork. The tiles reach x -104, beyond the
 * basket's 90, so they are handed over as the inner part of the body piece.
 */
const weave = (p: Paint) =>
  Array.from({ length: 9 }, (_, row) =>
    Array.from({ length: 15 }, (_, i) =>
      rect(
        -104 + i * 14 + (row % 2) * 7,
        66 + row * 14,
        12,
        10,
        4,
        p.tone(i % 2 ? 0.12 : -0.16),
        'fill-opacity=".75"',
      ),
    ).join(''),
  ).join('');

/**
 * Each mark is drawn at twelve o'clock and rotated about the origin in steps of 30 degrees, so the
 * dial must stay centred on 0 0. Every third mark is 18 long instead of 9.
 */
const clock = (p: Paint) =>
  piece(p, oval(0, 0, 104), { ...looks.wood, round: 10 }) +
  ellipse(0, 0, 90, 90, '#faf7f1') +
  Array.from({ length: 12 }, (_, i) =>
    rect(-2, -82, 4, i % 3 ? 9 : 18, 1, '#4a4239', `transform="rotate(${i * 30})"`),
  ).join('') +
  stroke('M0 8L-34 -30', '#3a332c', 7) +
  stroke('M0 10L50 -40', '#3a332c', 5) +
  ellipse(0, 0, 6, 6, brass);

/**
 * The handles come first so that the tray covers their inner ends at x 112, inside its half-width
 * of 124.
 */
const tray = (p: Paint) =>
  both(stroke('M112 6C140 -6 140 34 112 24', brass, 6)) +
  piece(p, oval(0, 14, 124, 44), { ...looks.metal, round: 10, gloss: 0.5 }) +
  path(oval(0, 12, 108, 34), p.tone(-0.16)) +
  stroke(oval(0, 12, 96, 28), p.tone(0.4), 1.6, 0.6);

/** A Ramadan lantern with coloured panes. */
const lantern = (p: Paint) => {
  // Hides the module's picture frame function of the same name within this drawing.
  const frame = p.in(brass);
  // Three panes, 30 wide and 4 apart, spanning x -49 to 49 within the housing's -56 to 56.
  const panes = [-1, 0, 1].map((i) => slab(i * 34 - 15, 92, 30, 108, 15, 3));
  // Each pane gets its base colour, then the glow, then a brass outline. The flame comes after the
  // panes because it sits in the middle one.
  return (
    stroke(oval(0, -12, 13), brass, 4) +
    piece(frame, 'M0 0C10 20 50 44 62 72L-62 72C-50 44 -10 20 0 0Z', { ...looks.steel, gloss: 0.7 }) +
    piece(frame, slab(-66, 70, 132, 14, 3), looks.steel) +
    piece(frame, slab(-56, 82, 112, 126, 3), { ...looks.matt, gloss: 0.5, light: -0.15 }) +
    panes
      .map(
        (d) =>
          path(d, p.base) +
          path(
            d,
            p.sheet.radial(
              [
                [0, '#ffe9b0', 0.95],
                [1, '#ffe9b0', 0],
              ],
              [0.5, 0.7],
              0.65,
            ),
          ) +
          stroke(d, brass, 2.4),
      )
      .join('') +
    path('M0 132C10 142 10 160 0 170C-10 160 -10 142 0 132Z', '#fff3cf') +
    piece(frame, slab(-68, 206, 136, 14, 3), looks.steel) +
    piece(frame, 'M-46 218L46 218L58 236L-58 236Z', looks.steel)
  );
};

/**
 * The pendant, mirror, frame and clock pass false as the third argument; the others leave it to
 * the default in thing.
 */
export const decor = {
  lantern: thing(lantern, [-70, -28, 140, 266]),
  floorlamp: thing(floorlamp, [-76, -2, 152, 366]),
  tablelamp: thing(tablelamp, [-84, 2, 168, 254]),
  pendant: thing(pendant, [-114, -72, 228, 238], false),
  vase: thing(vase, [-74, -6, 148, 244]),
  flowers: thing(flowers, [-96, -126, 192, 364]),
  mirror: thing(mirror, [-106, -132, 212, 264], false),
  frame: thing(frame, [-94, -122, 188, 244], false),
  plant: thing(plant, [-104, -46, 208, 286]),
  basket: thing(basket, [-108, 42, 216, 152]),
  clock: thing(clock, [-106, -106, 212, 212], false),
  tray: thing(tray, [-138, -34, 276, 94]),
} satisfies Record<string, Shape>;
