/** Shoes: closed ones from the side with the toe to the left, open ones as a pair from above. */
import { ellipse, path, rect, stitch, stroke } from '../studio/brush';
import type { Drawing, Paint, Shape } from '../studio/paint';
import { flip, looks, pair, piece, seam, slab } from '../studio/piece';

/**
 * Draws footwear in two layouts and wraps each drawing function as a Shape that yields artwork, a
 * box and a focus once it is given a Paint. Side views are a single shoe built up from the opening
 * through the upper and overlays to the sole, with a box of their own. Top views outline one foot
 * at positive x and mirror it, and they share one box. The material looks declared first are
 * spread and adjusted by the individual shoes, so a change to one of them shows in several
 * drawings.
 */
const upper = { ...looks.leather, round: 24, puff: 0.75 };
const overlay = { ...looks.leather, round: 5, puff: 0.45, trim: true };
const rubber = { ...looks.rubber, round: 9 };

/**
 * Derives the focus from the box: 0.45 of the way across, halfway down, and half the width as its
 * third value. The sneaker's box of -1, 4, 304, 152 gives 135.8, 80 and 152.
 */
const side =
  (draw: (p: Paint) => string, box: Drawing['box']): Shape =>
  (p) => ({
    art: draw(p),
    box,
    stands: true,
    focus: [box[0] + box[2] * 0.45, box[1] + box[3] * 0.5, box[2] * 0.5],
  });

/**
 * The box runs from -126 to 126, which leaves equal room for both feet. The focus is fixed at x
 * 66, the line on which the footbed's toe and heel lie, so it singles out the right-hand shoe.
 */
const above =
  (draw: (p: Paint) => string): Shape =>
  (p) => ({
    art: draw(p),
    box: [-126, -2, 252, 264],
    focus: [66, 80, 120],
  });

/**
 * The paint is used just to switch to the given colour, so soles keep that colour whatever the
 * shoe's paint is.
 */
const sole = (p: Paint, d: string, colour: string) => piece(p.in(colour), d, rubber);

/** Laces over the eyelets, from the toe up to the throat. */
function laces(colour: string, from: [number, number], to: [number, number], count: number): string {
  // Needs a count of at least 2, because the position is i divided by count - 1, and a count of 1
  // would give 0 / 0 and NaN coordinates.
  return Array.from({ length: count }, (_, i) => {
    const part = i / (count - 1);
    // Linear interpolation that includes both ends. From 110, 70 to 146, 34 with four laces the
    // starts are 110, 70, then 122, 58, then 134, 46, then 146, 34.
    const [x, y] = [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
    return (
      stroke(`M${x} ${y}q10 3 20 11`, '#000', 5, 0.18, 'transform="translate(1 2)"') +
      stroke(`M${x} ${y}q10 3 20 11`, colour, 4.2) +
      ellipse(x + 21, y + 12, 2, 2, '#333', 'fill-opacity=".55"')
    );
  }).join('');
}

/**
 * The dark inside of the shoe. It reaches lower than the upper's top edge and has to be drawn
 * before the upper, which then trims it to the visible opening.
 */
const throat = 'M150 34C168 46 222 52 262 22C252 44 214 62 168 54Z';
/**
 * Shared by the sneaker and the runner. Their overlays, laces and soles use absolute coordinates
 * fitted to this outline, so reshaping it means adjusting both shoes.
 */
const lowCut =
  'M8 128C2 104 22 88 58 82C94 76 122 60 146 36C152 28 162 26 170 32C192 50 230 48 258 24C266 18 274 20 276 30C282 56 292 90 292 124C200 134 100 136 8 128Z';

/**
 * The tongue and the opening lie behind the upper, the overlays and laces on top. The sole comes
 * near the end because its upper edge, from y 122 at the toe, hides the lower edge of the upper at
 * 128.
 */
function sneaker(p: Paint): string {
  return (
    piece(p, 'M138 46C138 26 146 8 160 6C176 8 188 20 192 40L156 60Z', {
      ...upper,
      round: 12,
      light: -0.04,
    }) +
    path(throat, p.tone(-0.5)) +
    piece(p, lowCut, upper) +
    piece(p, 'M8 128C2 104 22 88 54 83C72 92 84 108 86 131C56 131 30 130 8 128Z', {
      ...overlay,
      light: 0.05,
    }) +
    [0, 1, 2]
      .map((i) =>
        [0, 1, 2].map((j) => ellipse(34 + i * 11, 100 + j * 8 - i * 2, 1.5, 1.5, p.tone(-0.6))).join(''),
      )
      .join('') +
    piece(p, 'M100 74C120 64 138 46 150 32L172 46C158 70 138 88 110 98Z', { ...overlay, light: 0.04 }) +
    piece(
      p.in(p.accent),
      'M246 33C256 27 266 18 272 22C278 40 290 84 292 124L238 129C248 100 250 64 246 33Z',
      overlay,
    ) +
    piece(p.in(p.accent), 'M130 131C146 112 170 100 206 96L200 112C180 114 164 120 154 131Z', overlay) +
    stitch('M56 87C72 96 80 112 82 130M240 38C246 70 242 104 232 128', p.tone(-0.6), 0.55) +
    laces('#faf9f6', [110, 70], [146, 34], 4) +
    sole(
      p,
      'M4 122C80 132 220 132 294 118C302 122 303 136 299 146C295 154 282 155 262 155L40 155C14 155 1 150 1 138C1 130 2 124 4 122Z',
      '#f5f3ef',
    ) +
    stroke('M6 143C80 147 220 147 297 140', '#b5b1aa', 1.2, 0.8)
  );
}

/**
 * Stacks its parts like the sneaker, but the foam sole is followed by a strip in the accent colour
 * that runs along the underside.
 */
function runner(p: Paint): string {
  const foam =
    'M0 122C70 134 210 134 288 116C306 112 312 128 306 144C298 160 274 162 250 156C200 146 140 162 84 164C30 164 -6 152 0 122Z';
  return (
    piece(p, 'M140 44C136 24 146 6 162 4C180 8 190 22 194 40L156 60Z', {
      ...upper,
      round: 12,
      light: -0.06,
    }) +
    path(throat, p.tone(-0.5)) +
    piece(p, lowCut, upper) +
    Array.from({ length: 48 }, (_, i) => {
      // Splits the running index into 12 columns and 4 rows; the length of 48 must stay the
      // product of the two.
      const [column, row] = [i % 12, Math.floor(i / 12)];
      // Each row starts 5 further right than the one below, so the mesh leans towards the heel.
      // The last dot, column 11 of row 3, lands at x 239 and y 83.
      const x = 92 + column * 12 + row * 5;
      // Dots shrink and fade as the rows go up: from 2.4 by 1.7 at opacity 0.5 in row 0 to 1.5 by
      // 1.1 at 0.26 in row 3. Many more rows would push these values below zero.
      return ellipse(
        x,
        116 - row * 11,
        2.4 - row * 0.3,
        1.7 - row * 0.2,
        p.tone(-0.6),
        `fill-opacity="${0.5 - row * 0.08}"`,
      );
    }).join('') +
    piece(p.in(p.accent), 'M8 128C2 106 20 92 48 86C46 102 56 118 78 131C52 131 30 130 8 128Z', overlay) +
    piece(
      p.in(p.accent),
      'M214 130C238 112 252 84 256 26C264 18 274 20 276 30C282 56 292 90 292 124Z',
      overlay,
    ) +
    laces(p.tone(0.75), [112, 70], [148, 34], 4) +
    sole(p, foam, '#f3f1ed') +
    path(
      'M2 146C30 164 90 162 140 156C200 146 230 158 262 158C290 158 302 150 306 144C298 162 270 168 244 162C196 152 140 170 84 171C36 171 8 162 2 146Z',
      p.accent,
    )
  );
}

/**
 * The opening is painted first so that the body covers its lower part. The metal bar is rotated
 * about its own middle, near 143, 64, so the centre in the transform must move with the rectangle.
 */
function loafer(p: Paint): string {
  const body =
    'M4 118C0 94 30 78 76 72C106 68 126 58 146 44C156 38 166 42 174 48C202 60 236 56 266 36C274 34 278 44 280 58C284 84 286 104 284 122Z';
  const shine = { ...upper, gloss: 0.55, crease: 0.05 };
  return (
    path('M152 44C186 66 236 62 270 36C262 58 222 76 166 64Z', p.tone(-0.55)) +
    piece(p, body, shine) +
    seam(p, 'M18 94C36 80 84 74 112 78C134 82 142 98 144 120', 0.8) +
    piece(p, 'M108 64C124 58 138 48 150 41L178 58C168 76 152 84 136 88C124 82 114 74 108 64Z', {
      ...overlay,
      gloss: 0.4,
      light: -0.05,
    }) +
    rect(128, 60, 30, 7, 3.5, '#c9a664', 'transform="rotate(22 143 64)"') +
    sole(p, 'M0 115C80 124 220 124 288 117L289 130C220 134 130 134 20 133C4 132 -2 126 0 115Z', '#5a4033') +
    sole(p, slab(222, 126, 66, 15, 1, 3), '#3a2a22')
  );
}

/**
 * The heel post goes first so that the body hides its top. The outsole's upper edge retraces the
 * lower edge of the body, so the two paths have to change together.
 */
function heel(p: Paint): string {
  const body =
    'M4 176C6 160 30 150 60 146C100 138 128 118 158 88C186 62 214 44 240 36C252 36 258 48 258 62C258 92 244 112 226 122C196 128 160 146 120 170C84 184 20 186 4 176Z';
  // Used both for the lining fill and for the seam around it, which keeps the edge exactly on the
  // colour change.
  const opening =
    'M70 148C112 138 140 116 168 88C190 66 216 48 240 38C226 66 196 92 164 112C134 132 106 148 70 148Z';
  return (
    piece(p, 'M236 110C250 98 260 78 258 58C268 84 262 130 257 188L249 188C248 152 246 130 236 110Z', {
      ...looks.plastic,
      gloss: 0.6,
    }) +
    piece(p, body, { ...upper, round: 18, gloss: 0.75, crease: 0 }) +
    path(opening, '#cdb094') +
    seam(p, opening, 0.7) +
    path(
      'M4 176C20 186 84 184 120 170C160 146 196 128 226 122C200 134 160 156 124 178C84 192 16 190 4 176Z',
      '#3a2a24',
    )
  );
}

/**
 * The 16 lines run from y 30 to 135, inside the side panel that spans 22 to 146. The sine term
 * pulls their ends in by up to 4 to follow the panel's waist: the first line goes from 146 to 193,
 * the ninth from about 150 to 189.
 */
function boot(p: Paint): string {
  const body =
    'M6 214C2 188 28 174 66 166C96 158 110 142 110 112L106 10C140 0 200 0 230 10C230 60 238 120 250 150C260 176 266 196 264 218Z';
  return (
    piece(p, body, { ...upper, round: 46, crease: 0.2, gloss: 0.4 }) +
    path('M106 10C140 0 200 0 230 10C200 20 140 20 106 10Z', p.tone(-0.5)) +
    piece(
      p.in(p.tone(-0.4)),
      'M140 22C150 60 150 108 138 146L200 146C190 108 190 60 198 22C180 28 158 28 140 22Z',
      { ...overlay, round: 10 },
    ) +
    Array.from({ length: 16 }, (_, i) =>
      stroke(
        `M${146 + Math.sin(i / 5) * 4} ${30 + i * 7}L${193 - Math.sin(i / 5) * 4} ${30 + i * 7}`,
        p.tone(-0.85),
        1.2,
        0.4,
      ),
    ).join('') +
    rect(160, -10, 18, 22, 3, p.tone(-0.2)) +
    stitch('M22 190C60 174 94 172 112 180', p.tone(-0.6), 0.7) +
    sole(p, 'M0 206C60 216 200 216 270 208L272 230C200 234 130 234 34 232C6 232 -2 222 0 206Z', '#43332b') +
    sole(p, slab(204, 226, 68, 18, 1, 4), '#2c211c')
  );
}

/**
 * One foot, lying wholly at positive x so that its mirrored copy doesn't overlap it. Sandal,
 * slider and flat all build on this outline.
 */
const footbed =
  'M66 0C98 0 112 32 110 72C108 112 96 136 95 172C94 208 98 224 90 242C82 260 50 260 42 242C34 224 38 208 34 174C28 138 14 112 16 70C18 32 36 0 66 0Z';

/**
 * Lays the same outline twice, first as a darker rubber rim and then as the coloured bed with its
 * stitching. Straps must be added after this call or the bed would cover them.
 */
function bed(p: Paint, colour: string): string {
  const rim = p.in(p.tone(-0.3));
  const inner = stitch(
    'M66 8C90 8 103 36 101 72C99 110 88 136 87 172C86 206 90 222 83 238C76 251 56 251 49 238C42 222 46 206 42 174C36 138 22 110 24 70C26 36 42 8 66 8Z',
    '#7a5a40',
    0.5,
  );
  return (
    pair(rim, footbed, { ...rubber, round: 6 }) +
    pair(p.in(colour), footbed, { ...looks.leather, round: 10, puff: 0.3, trim: true, inner })
  );
}

const strap = { ...looks.leather, round: 12, puff: 0.8, gloss: 0.3, trim: true };

/**
 * The bed keeps its tan colour while the straps take the paint. The buckle is drawn after the
 * second strap because it sits on it.
 */
const sandal = (p: Paint) =>
  bed(p, '#cfa982') +
  pair(p, 'M10 62C40 44 92 46 116 66L113 94C90 76 44 74 14 90Z', strap) +
  pair(p, 'M24 128C50 112 84 114 106 128L101 152C84 138 54 138 30 152Z', strap) +
  pair(p, slab(58, 112, 16, 14, 3), { ...looks.metal, trim: true, light: 0.3 }) +
  pair(p, 'M32 206C50 222 84 222 98 206L96 222C84 236 48 236 34 222Z', strap);

/**
 * The bed is a slightly darker tone of the paint, so here it changes with the shoe, unlike the
 * sandal's.
 */
const slider = (p: Paint) =>
  bed(p, p.tone(-0.12)) +
  pair(p, 'M8 56C40 30 92 32 118 58C118 90 112 120 104 146C84 128 48 128 28 146C16 118 8 88 8 56Z', {
    ...strap,
    round: 22,
  }) +
  pair(p.in(p.accent), slab(46, 84, 36, 8, 4), { ...looks.rubber, round: 3, trim: true });

/**
 * The opening is mirrored by hand because path fills just the outline it is given; the edge stroke
 * joins both outlines into one path string. The bow comes last, over the front of the opening, and
 * its knot runs from 61 to 71, centred on the foot's line at 66.
 */
function flat(p: Paint): string {
  const opening =
    'M66 92C92 92 98 128 94 168C92 206 94 220 88 234C80 248 52 248 44 234C38 220 42 206 38 170C32 128 40 92 66 92Z';
  const bow = 'M66 84C50 68 34 68 34 82C34 96 50 98 66 88C82 98 98 96 98 82C98 68 82 68 66 84Z';
  return (
    pair(p, footbed, { ...upper, gloss: 0.3 }) +
    path(opening, '#d8bd9f') +
    path(flip(opening), '#d8bd9f') +
    stroke(opening + flip(opening), p.tone(-0.3), 3) +
    pair(p, bow, { ...looks.cushion, round: 7, trim: true }) +
    pair(p, slab(61, 78, 10, 13, 4), { ...looks.cushion, round: 5, trim: true })
  );
}

/**
 * Side views need a box that fits their own artwork, so a changed sole or heel may need a new one:
 * the loafer's heel block ends at 141 and its box at 142. The keys are the names under which the
 * general shape table offers these shoes.
 */
export const shoes = {
  sneaker: side(sneaker, [-1, 4, 304, 152]),
  runner: side(runner, [-2, 2, 312, 170]),
  loafer: side(loafer, [-2, 34, 292, 108]),
  heel: side(heel, [0, 30, 270, 160]),
  boot: side(boot, [-2, -10, 276, 256]),
  sandal: above(sandal),
  slider: above(slider),
  flat: above(flat),
} satisfies Record<string, Shape>;
