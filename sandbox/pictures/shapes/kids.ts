/** Baby wear, toys and nursery gear. */
import { ellipse, path, rect, stitch, stroke } from '../studio/brush';
import { type Paint, type Shape, thing } from '../studio/paint';
import { both, buttons, flip, looks, oval, pair, piece, seam, slab, turned } from '../studio/piece';
import { neckBand, top } from './tops';

const plush = { ...looks.cushion, round: 34, puff: 0.85, crease: 0.12 };
const toy = { ...looks.plastic, round: 12, gloss: 0.5 };

/**
 * Ten corners 36 degrees apart alternate between the full radius and 45% of it: r = 24 gives tips
 * at 24 and notches at 10.8. The cosine is subtracted because y grows downwards, so the first tip
 * points up.
 */
const star = (x: number, y: number, r: number, colour: string) =>
  path(
    `M${Array.from({ length: 10 }, (_, i) => {
      const [turn, far] = [(i * Math.PI) / 5, i % 2 ? r * 0.45 : r];
      return `${(x + Math.sin(turn) * far).toFixed(1)} ${(y - Math.cos(turn) * far).toFixed(1)}`;
    }).join('L')}Z`,
    colour,
  );

/**
 * The length of 214 covers the trunk only. The box reaches 272 because the part between the legs
 * is added in over and goes down to almost 270.
 */
const bodysuit = top({
  box: [-134, -12, 268, 284],
  length: 214,
  shoulder: 84,
  chest: 84,
  waist: 82,
  hem: 76,
  sleeve: 'short',
  crease: 0.4,
  inner: (p, s) => (s.back ? '' : star(0, 110, 24, p.accent)),
  over: (p, s) => {
    // Starts at 196, above the trunk's end at 214, so the two overlap and no gap opens at the hip.
    const crotch =
      'M-78 196C-70 226 -44 236 -34 262C-20 272 20 272 34 262C44 236 70 226 78 196C30 210 -30 210 -78 196Z';
    // The leg bindings go over the crotch piece to hide its raw edges, and the fasteners go over
    // both. One sits in the middle and a pair at 18 beside it, one unit higher to follow the
    // curve.
    return (
      piece(p, crotch, { crease: 0.4 }) +
      stroke('M-76 204C-66 230 -42 240 -34 260M76 204C66 230 42 240 34 260', p.tone(-0.1), 7) +
      buttons(p, 0, 258, 258, 1, 4) +
      both(buttons(p, 18, 257, 257, 1, 4)) +
      neckBand(p, s, 9)
    );
  },
});

/**
 * As with the bodysuit, top draws only the trunk, here to 200, and the box runs to 380 to make
 * room for legs and feet.
 */
const sleepsuit = top({
  box: [-128, -12, 256, 392],
  length: 200,
  shoulder: 84,
  chest: 86,
  waist: 88,
  hem: 88,
  sleeve: 'long',
  crease: 0.55,
  // The buttons stand at 7, beside the opening at 0 and not on it, as on an overlapping front
  // edge. Both are left off the back.
  inner: (p, s) => (s.back ? '' : seam(p, 'M0 30L0 210', 0.8) + buttons(p, 7, 44, 190, 6, 4)),
  over: (p, s) => {
    // Leg and foot are one outline. It starts at 190, inside the trunk, and crosses the centre to
    // -2, so the flipped copy overlaps it down to 262, where the legs part.
    const leg =
      'M-2 190L88 190C96 240 98 300 96 350C98 372 76 378 60 374C44 372 40 356 40 340C36 300 20 270 -2 262Z';
    return piece(p, leg, { crease: 0.5 }) + piece(p, flip(leg), { crease: 0.5 }) + neckBand(p, s, 9);
  },
});

/**
 * The neck opening is part of the outline, dipping to -20 between the two shoulder tips. The
 * stitching runs about 9 inside the edge and is left open at the top, so it does not cross the
 * neck.
 */
const bib = (p: Paint) =>
  piece(
    p,
    'M-40 -92C-84 -70 -104 -10 -92 40C-78 92 -36 110 0 110C36 110 78 92 92 40C104 -10 84 -70 40 -92C52 -60 40 -20 0 -20C-40 -20 -52 -60 -40 -92Z',
    { ...looks.cushion, round: 16, crease: 0.4 },
  ) +
  stitch(
    'M-44 -80C-78 -58 -94 -8 -84 38C-70 84 -34 101 0 101C34 101 70 84 84 38C94 -8 78 -58 44 -80',
    p.accent,
    0.7,
  ) +
  ellipse(0, 44, 26, 24, p.accent, 'fill-opacity=".85"') +
  both(ellipse(20, 24, 9, 9, p.accent, 'fill-opacity=".85"')) +
  both(ellipse(9, 40, 3, 3, '#fff')) +
  ellipse(0, 50, 5, 4, '#fff');

/**
 * Each height is counted from y, so the features move as one when the head does. The teddy passes
 * -44, which puts the eyes at -52 and the muzzle's centre at -32. Call it after the head is drawn,
 * or the head will cover it.
 */
const face = (p: Paint, y: number) =>
  piece(p.in('#f4e6d2'), oval(0, y + 12, 26, 20), { ...plush, round: 16, trim: true }) +
  both(ellipse(24, y - 8, 5.4, 6, '#2b2422') + ellipse(22.4, y - 10, 1.8, 1.8, '#fff')) +
  path(`M-9 ${y + 4}C-4 ${y} 4 ${y} 9 ${y + 4}C8 ${y + 11} -8 ${y + 11} -9 ${y + 4}Z`, '#3a2b26') +
  stroke(
    `M0 ${y + 10}L0 ${y + 16}Q8 ${y + 24} 13 ${y + 17}M0 ${y + 16}Q-8 ${y + 24} -13 ${y + 17}`,
    '#3a2b26',
    2,
  );

/**
 * Order sets the depth here: ears before the head and arms before the body, so their inner edges
 * vanish, then the legs in front of the body with their pads on top. The head ends at 16, and the
 * bow at 18 is drawn last to cover the neck.
 */
const teddy = (p: Paint) =>
  pair(p, oval(56, -86, 24), plush) +
  both(ellipse(55, -84, 12, 12, '#f0dcc4', 'fill-opacity=".8"')) +
  pair(p, 'M50 10C84 6 112 40 108 74C104 92 80 90 74 72C70 56 56 44 46 44Z', plush) +
  piece(p, 'M-58 10C-70 60 -66 120 0 122C66 120 70 60 58 10Z', plush) +
  pair(p, 'M22 92C50 76 92 84 98 112C100 138 66 146 40 138C18 132 8 106 22 92Z', plush) +
  both(ellipse(74, 118, 15, 17, '#f0dcc4', 'fill-opacity=".85"')) +
  piece(p, oval(0, -46, 72, 62), plush) +
  face(p, -44) +
  piece(p.in(p.accent), 'M0 18C-20 2 -44 2 -42 18C-44 34 -20 34 0 18C20 34 44 34 42 18C44 2 20 2 0 18Z', {
    ...looks.cushion,
    round: 9,
    trim: true,
  });

/**
 * The hair comes in two parts, one behind everything and a fringe over the face, so the head sits
 * between them. The legs start at 130 beneath the dress and the shoes overlap their ends at 192.
 */
const doll = (p: Paint) =>
  piece(
    p.in('#6b4230'),
    'M-58 -60C-64 -120 64 -120 58 -60C70 -10 66 30 56 44L-56 44C-66 30 -70 -10 -58 -60Z',
    { ...plush, round: 26 },
  ) +
  pair(p.in('#eec3a4'), 'M34 30C54 34 74 66 82 96C80 108 66 106 62 98L30 60Z', { ...plush, round: 12 }) +
  pair(p.in('#eec3a4'), slab(8, 130, 22, 62, 8), { ...plush, round: 12 }) +
  pair(p.in(p.accent), slab(4, 178, 32, 22, 8), toy) +
  piece(p, 'M-36 24C-20 34 20 34 36 24C44 60 64 110 76 144C30 160 -30 160 -76 144C-64 110 -44 60 -36 24Z', {
    ...looks.cushion,
    round: 20,
    crease: 0.8,
  }) +
  piece(p.in('#f2cbae'), oval(0, -32, 46, 48), { ...plush, round: 34 }) +
  piece(p.in('#6b4230'), 'M-50 -40C-52 -92 52 -92 50 -40C30 -56 10 -62 -6 -62C-20 -58 -40 -50 -50 -40Z', {
    ...plush,
    round: 14,
    trim: true,
  }) +
  both(ellipse(17, -26, 4.6, 5.6, '#3a2a24') + ellipse(26, -12, 7, 5, '#ef9d92', 'fill-opacity=".6"')) +
  stroke('M-8 -8Q0 0 8 -8', '#b9585a', 2.6) +
  star(-34, -66, 12, p.accent);

/**
 * Rim and hub scale with the radius: 30 gives 16.8 and 6. Vehicles call this after their bodies,
 * so the wheels lie in front.
 */
const wheel = (p: Paint, x: number, y: number, r = 30) =>
  piece(p.in('#2e2f34'), oval(x, y, r), { ...looks.rubber, round: 10 }) +
  ellipse(x, y, r * 0.56, r * 0.56, '#e9e6df') +
  ellipse(x, y, r * 0.2, r * 0.2, p.accent);

/**
 * The wheels are centred at 98, almost on the body's lower edge at 100, so their upper halves
 * cover it and no wheel arches are needed. They reach 128, just inside the box, which ends at 130.
 */
const toycar = (p: Paint) =>
  piece(
    p,
    'M-134 76C-138 52 -126 44 -96 42C-80 12 -60 -8 -34 -10L34 -10C60 -8 78 16 92 40C122 44 136 54 134 80C132 96 122 100 110 100L-112 100C-126 100 -132 92 -134 76Z',
    { ...toy, round: 26 },
  ) +
  path('M-78 40C-68 20 -56 6 -34 4L-8 4L-8 40ZM6 4L32 4C52 6 64 22 74 40L6 40Z', '#cfe3ea') +
  path('M-66 40C-60 26 -50 14 -40 12L-54 40ZM18 12L30 12L22 40L14 40Z', '#fff', 'fill-opacity=".6"') +
  ellipse(-124, 66, 8, 10, '#ffe7a3') +
  rect(116, 58, 14, 14, 5, '#d94a48') +
  path('M-134 78L134 78L134 84L-134 84Z', p.accent, 'fill-opacity=".8"') +
  wheel(p, -72, 98) +
  wheel(p, 72, 98);

const blocks = (p: Paint) => {
  // The mark is drawn around 0, 0 and the group moves it to x + 38, y + 38, the middle of a 76
  // wide cube. Any new mark should therefore be centred on the origin.
  const cube = (x: number, y: number, colour: string, mark: string) =>
    piece(p.in(colour), slab(x, y, 76, 76, 9), { ...looks.wood, round: 7, gloss: 0.25 }) +
    `<g transform="translate(${x + 38} ${y + 38})">${mark}</g>`;
  const white = '#fffaf0';
  // Cubes in a row are 80 apart, leaving gaps of 4, and each row above is shifted by 40, so a cube
  // rests across the joint of the two beneath it. Only the first one takes the base colour.
  return (
    cube(-118, 78, p.base, star(0, 0, 22, white)) +
    cube(-38, 78, '#e9b44c', ellipse(0, 0, 18, 18, white)) +
    cube(42, 78, '#6fa8a0', path('M0 -20L22 18L-22 18Z', white)) +
    cube(-78, 0, '#e07a5f', path('M0 18C-30 -4 -18 -24 0 -10C18 -24 30 -4 0 18Z', white)) +
    cube(2, 0, '#7d8fb8', rect(-16, -16, 32, 32, 4, white)) +
    cube(-38, -78, '#a8b77f', path('M-20 6C-20 -22 20 -22 20 6L12 6C12 -10 -12 -10 -12 6Z', white))
  );
};

/**
 * Rings are listed from the bottom up. Each starts 11 further in and is 22 narrower, so all stay
 * centred on 0. They rise by 36 but are 38 high, so each overlaps the one below by 2. The fifth is
 * 76 wide with its top at 16, where the knob, ending at 17, just touches it.
 */
const stacker = (p: Paint) => {
  const rings = [p.base, '#e9b44c', '#6fa8a0', '#e07a5f', '#7d8fb8'];
  return (
    piece(p.in('#dcb98a'), slab(-86, 196, 172, 24, 12), looks.wood) +
    rings
      .map((colour, i) =>
        piece(p.in(colour), slab(-82 + i * 11, 160 - i * 36, 164 - i * 22, 38, 19), { ...toy, round: 18 }),
      )
      .join('') +
    piece(p.in('#f2dfc2'), oval(0, -6, 23), { ...toy, round: 20 })
  );
};

/**
 * Each stripe runs from pole to pole at -96 and 96. Its two sides have controls 40 apart, which
 * makes it 30 wide at the middle, and the base colour shows in between. The small cap is added
 * after the ball to cover the point where the stripes meet.
 */
const ball = (p: Paint) =>
  piece(p, oval(0, 0, 104), {
    ...toy,
    round: 104,
    puff: 1,
    gloss: 0.8,
    inner: ['#e9b44c', '#fffaf0', '#6fa8a0']
      .map((colour, i) =>
        path(
          `M0 -96C${-90 + i * 70} -60 ${-90 + i * 70} 60 0 96C${-50 + i * 70} 60 ${-50 + i * 70} -60 0 -96Z`,
          colour,
        ),
      )
      .join(''),
  }) + ellipse(0, -92, 14, 7, '#fffaf0');

/**
 * The frame is drawn first and its lower ends lie at -60, 150 and 92, 150. The wheels at -70 and
 * 90 come last and cover those ends, so move a wheel and its tube together.
 */
const stroller = (p: Paint) =>
  stroke('M104 -96C120 -60 60 20 -60 150M-40 60L92 150', '#4a4c52', 8) +
  stroke('M92 -108L124 -92', '#7a5038', 13) +
  piece(p, 'M-96 20C-100 -70 -30 -110 34 -92L10 24Z', { ...looks.cushion, round: 30, crease: 0.3 }) +
  seam(p, 'M10 22C-10 -20 -10 -60 0 -94M8 22C-40 0 -66 -30 -76 -56', 0.8) +
  piece(p, 'M-100 22L70 22C76 60 50 92 10 96L-52 96C-84 92 -100 60 -100 22Z', {
    ...looks.cushion,
    round: 22,
    crease: 0.3,
    light: -0.08,
  }) +
  piece(p.in('#f4ede0'), slab(-88, 14, 150, 20, 9), { ...looks.cushion, round: 9 }) +
  wheel(p, -70, 152, 32) +
  wheel(p, 90, 152, 32);

/**
 * The two shoulder straps end at 76 and the middle one starts at 84. The buckle spans 70 to 98 and
 * is drawn last, to hide that break and look as if it joins all three.
 */
const carseat = (p: Paint) =>
  piece(p.in('#3a3b41'), 'M-76 140C-80 180 80 180 76 140L92 190L-92 190Z', toy) +
  piece(
    p.in('#46474e'),
    'M-90 -60C-96 -130 96 -130 90 -60L100 120C100 160 70 176 0 176C-70 176 -100 160 -100 120Z',
    { ...toy, round: 24 },
  ) +
  piece(p, 'M-64 -62C-66 -108 66 -108 64 -62L70 84C70 110 -70 110 -70 84Z', { ...looks.cushion, round: 24 }) +
  piece(p, slab(-78, 80, 156, 66, 28, 26), { ...looks.cushion, round: 26 }) +
  pair(p, slab(40, -92, 34, 70, 16), { ...looks.cushion, round: 16, light: -0.12 }) +
  stroke('M-26 -50L-10 76M26 -50L10 76M0 84L0 116', '#26272b', 11) +
  piece(p.in('#d3453f'), slab(-15, 70, 30, 28, 7), { ...toy, trim: true });

const cot = (p: Paint) => {
  // Thirteen bars at steps of 19.3 run from -120 to 118.6, inside the posts that begin at 128. A
  // different count needs a different step to fill the same width.
  const bars = Array.from({ length: 13 }, (_, i) =>
    piece(p, slab(-120 + i * 19.3, 10, 7, 118, 2), { ...looks.wood, round: 3 }),
  ).join('');
  // Mattress and blanket come before the bars so that they are seen through them. The rails follow
  // and cover the bar ends at 10 and 128.
  return (
    piece(p.in('#efe8dc'), slab(-126, 76, 252, 46, 10), { ...looks.cushion, round: 16 }) +
    piece(p.in('#b9c9c0'), slab(-20, 62, 140, 44, 14), { ...looks.cushion, round: 18, crease: 0.8 }) +
    bars +
    piece(p, slab(-140, 0, 280, 14, 6), looks.wood) +
    piece(p, slab(-140, 122, 280, 16, 4), looks.wood) +
    pair(p, slab(128, -8, 15, 196, 5), looks.wood)
  );
};

/**
 * The tray is the last and widest part, 196 against a seat of 144, so it passes in front of the
 * child's place. The crossbar ends at 74, inside the legs at that height.
 */
const highchair = (p: Paint) =>
  pair(p.in('#c49a68'), 'M48 76L62 76L92 260L78 260Z', looks.wood) +
  stroke('M-74 190L74 190', '#c49a68', 10) +
  piece(p, 'M-58 -50C-60 -86 60 -86 58 -50L62 60L-62 60Z', { ...looks.cushion, round: 22 }) +
  piece(p, slab(-72, 48, 144, 40, 14), { ...looks.cushion, round: 16 }) +
  piece(p.in('#f6f3ee'), slab(-98, 22, 196, 20, 10), { ...toy, round: 9 });

/**
 * The teat's profile ends at 44, below the collar's top at 40, so the collar drawn next hides the
 * joint. The milk fills the bottle from 136. The scale comes after it, with marks every 18 from
 * 112 to 238, long and short in turn.
 */
const babybottle = (p: Paint) =>
  piece(
    p.in('#f3dcc0'),
    turned([
      [7, -8],
      [12, 10],
      [14, 26],
      [34, 44],
    ]),
    { ...looks.glazed, gloss: 0.5 },
  ) +
  piece(p, slab(-44, 40, 88, 36, 6), { ...looks.glazed, gloss: 0.4 }) +
  piece(p.in('#f3f6f6'), slab(-48, 76, 96, 186, 16, 18), { ...looks.glazed, gloss: 0.7 }) +
  path(slab(-42, 136, 84, 120, 2, 14), '#fffdf7') +
  Array.from({ length: 8 }, (_, i) => stroke(`M42 ${112 + i * 18}l${i % 2 ? -12 : -20} 0`, p.base, 2.2)).join(
    '',
  ) +
  star(-10, 190, 17, p.base);

/**
 * The ring is an outline stroked 13 wide, with a thin light line shifted by 1 for a sheen. It
 * starts at about 26 and is drawn first, so the shield covers its top and it seems to hang from
 * behind.
 */
const pacifier = (p: Paint) =>
  stroke(oval(0, 66, 40), p.tone(-0.1), 13) +
  stroke(oval(-1, 65, 40), p.tone(0.4), 3, 0.7) +
  piece(p, 'M-84 -10C-84 -44 -40 -40 0 -32C40 -40 84 -44 84 -10C84 26 40 34 0 28C-40 34 -84 26 -84 -10Z', {
    ...toy,
    round: 16,
  }) +
  both(ellipse(54, -6, 8, 8, '#fff', 'fill-opacity=".75"')) +
  piece(p.in('#fbf7ee'), oval(0, -4, 28, 24), { ...toy, round: 20, trim: true }) +
  star(0, -4, 13, p.accent);

/**
 * The steering tube is drawn first so that its lower end disappears behind the bracket and the
 * front wheel.
 */
const scooter = (p: Paint) =>
  stroke('M-64 130L-34 -96', '#b9bdc3', 11) +
  stroke('M-66 -92L0 -102', '#3a3b40', 13) +
  piece(p, 'M-72 118C-40 108 60 112 122 116C132 118 132 132 122 134L-60 140C-76 140 -82 124 -72 118Z', {
    ...toy,
    round: 9,
  }) +
  piece(p, 'M-78 70L-52 64L-44 126L-76 128Z', toy) +
  wheel(p, -72, 148, 26) +
  wheel(p, 112, 150, 20);

const puzzle = (p: Paint) => {
  // The number of colours is the number of tiles: nine fill the three by three board, and a tenth
  // would start a fourth row outside the frame.
  const colours = [
    p.base,
    '#e9b44c',
    '#6fa8a0',
    '#e07a5f',
    '#7d8fb8',
    '#a8b77f',
    '#f0dcc0',
    '#c98a9b',
    '#8fb8d0',
  ];
  return (
    piece(p.in('#dcb98a'), slab(-122, -122, 244, 244, 14), { ...looks.wood, round: 7 }) +
    colours
      .map((colour, i) => {
        // The remainder gives the column and the quotient the row: index 5 is column 2, row 1, at
        // 36, -34. Tiles are 68 wide at steps of 70, so the grid spans -104 to 104 and leaves an
        // even border of 18 on the board.
        const [x, y] = [-104 + (i % 3) * 70, -104 + Math.floor(i / 3) * 70];
        const knob = `M${x + 68} ${y + 24}C${x + 88} ${y + 14} ${x + 88} ${y + 54} ${x + 68} ${y + 44}Z`;
        return (
          piece(p.in(colour), slab(x, y, 68, 68, 5), { ...looks.card, round: 5, trim: true }) +
          (i % 3 < 2 ? piece(p.in(colour), knob, { ...looks.card, round: 5, trim: true }) : '')
        );
      })
      .join('')
  );
};

/**
 * The two garments come from top and are already Shapes with their own boxes; the other entries
 * are plain drawing functions and get theirs here. Enlarge the box when a drawing grows, as the
 * stroller's wheels reach 184 and its box ends at 186.
 */
export const kids = {
  bodysuit,
  sleepsuit,
  bib: thing(bib, [-98, -94, 196, 206], false),
  teddy: thing(teddy, [-112, -114, 224, 258]),
  doll: thing(doll, [-86, -108, 172, 310]),
  toycar: thing(toycar, [-140, -12, 280, 142]),
  blocks: thing(blocks, [-120, -80, 240, 236]),
  stacker: thing(stacker, [-88, -32, 176, 254]),
  ball: thing(ball, [-106, -106, 212, 212]),
  stroller: thing(stroller, [-106, -116, 238, 302]),
  carseat: thing(carseat, [-102, -116, 204, 308]),
  cot: thing(cot, [-146, -10, 292, 200]),
  highchair: thing(highchair, [-100, -80, 200, 342]),
  babybottle: thing(babybottle, [-50, -12, 100, 276]),
  pacifier: thing(pacifier, [-88, -44, 176, 160], false),
  scooter: thing(scooter, [-100, -112, 236, 288]),
  puzzle: thing(puzzle, [-124, -124, 248, 248], false),
} satisfies Record<string, Shape>;
