/** Trousers, shorts and skirts. */
import { ellipse, rect, soft, stitch, stroke, wedge } from '../studio/brush';
import type { Drawing, Paint, Shape } from '../studio/paint';
import { both, flip, hem, looks, piece, seam, slab, symmetric } from '../studio/piece';

/**
 * Measures for one leg, in drawing units. The waist and hip are half-widths from the centre line,
 * because the other leg is a mirrored copy.
 */
interface Legs {
  length: number;
  waist?: number;
  hip?: number;
  knee?: number;
  ankle?: number;
  /**
   * The y at which the two inner legs meet; the front seam ends here too.
   */
  rise?: number;
  crease?: number;
  gloss?: number;
  /**
   * Changes the thread colour, adds a pale worn patch to each thigh and gives a front button its
   * metal colour.
   */
  denim?: boolean;
  /**
   * Swaps the belt loops and button for gathers.
   */
  elastic?: boolean;
  cuff?: boolean;
  pressed?: boolean;
}

function legs(cut: Legs): Shape {
  return (p: Paint): Drawing => {
    // Defaults apply to omitted measures; an explicit 0 is kept.
    const { length: low, waist = 66, hip = 82, knee = 66, ankle = 52, rise = 118, crease = 0.6 } = cut;
    const back = p.side === 'back';
    // Knee height, capped at 240 for long legs. Shorts of length 206 get 196, which keeps the knee
    // curve above the hem.
    const mid = Math.min(low - 10, 240);
    // Distance of the inner hem from the centre line, so long legs stand further apart than
    // shorts.
    const gap = low > 260 ? 12 : 5;
    // Outlines the right leg from the waist down the outside, along the hem and up the inside. The
    // inner edge lies at x -1, so the mirrored leg overlaps it by 2 and no hairline opens down the
    // middle.
    const leg =
      `M-1 6L${waist} 0C${hip - 4} 30 ${hip} 60 ${hip} 92C${hip} 140 ${knee + 8} ${mid - 40} ${knee + 4} ${mid}` +
      `C${knee} ${mid + 20} ${ankle + gap + 2} ${low - 40} ${ankle + gap} ${low}C${ankle} ${low + 5} ${gap + 16} ${low + 5} ${gap} ${low + 1}` +
      `C${gap - 2} ${low - 60} 8 ${rise + 40} -1 ${rise}Z`;
    // The hem curve of the leg traced in the opposite direction; its control points must match
    // those above.
    const edge = `M${gap} ${low + 1}C${gap + 16} ${low + 5} ${ankle} ${low + 5} ${ankle + gap} ${low}`;
    const look = { crease, gloss: cut.gloss, puff: 0.42 };
    const thread = cut.denim ? '#d69a4a' : p.tone(-0.55);
    // Appends to an array on the paint itself, so drawing again with the same paint adds these
    // entries again. They sit at the crotch and at both knees, and are added before the pieces are
    // drawn.
    p.pulls.push([0, rise, 70, 0.9], [60, mid, 40, 0.35], [-60, mid, 40, 0.35]);
    const faded = cut.denim
      ? ellipse(
          40,
          mid * 0.72,
          30,
          mid * 0.5,
          p.sheet.radial([
            [0, '#fff', 0.3],
            [1, '#fff', 0],
          ]),
        )
      : '';
    const fall = cut.pressed
      ? soft(`M40 30L34 ${low}`, '#fff', 7, 0.2) + stroke(`M42 30L36 ${low}`, p.tone(-0.7), 1, 0.3)
      : '';
    // One set of details serves both legs; the left leg wraps it in a mirroring transform so that
    // the folds and hem follow its flipped outline.
    const inner = faded + fall + hem(p, edge, cut.cuff ? 22 : 9);
    const pocket = back ? `M20 46L58 42L60 84L41 94L22 86Z` : `M28 14C30 34 46 48 ${hip} 50`;
    const waistband = `M${-waist - 1} 0C-30 8 30 8 ${waist + 1} 0L${waist + 3} 19C30 27 -30 27 ${-waist - 3} 19Z`;
    const fly = back ? '' : stitch(`M16 24L16 72Q14 94 0 104`, thread, 0.9) + seam(p, `M0 24L0 ${rise}`, 0.8);
    const art =
      piece(p, leg, { ...look, inner }) +
      piece(p, flip(leg), { ...look, inner: `<g transform="scale(-1 1)">${inner}</g>` }) +
      both(`${seam(p, pocket, 0.8)}<g transform="translate(0 3)">${stitch(pocket, thread, 0.9)}</g>`) +
      fly +
      piece(p, waistband, { ...looks.card, round: 8, puff: 0.5, trim: true, light: -0.04 }) +
      (cut.elastic ? gathers(p, waist) : loops(p, waist) + (back ? '' : button(p, cut.denim)));
    // The wider of hip and hem decides the box. Palazzo has hip 84 but 96 + 12 = 108 at the hem,
    // giving 110; jeans give 82 + 2 = 84.
    const wide = Math.max(hip, ankle + gap) + 2;
    return { art, box: [-wide, -3, wide * 2, low + 10], focus: [0, 62, 130] };
  };
}

/**
 * The 24 strokes scale with the waist: at 66 they are 5.5 apart, from -63.25 to 63.25. The
 * drawstring is left out on the back.
 */
const gathers = (p: Paint, waist: number) =>
  Array.from({ length: 24 }, (_, i) =>
    stroke(`M${(i - 11.5) * (waist / 12)} 6l0 15`, p.tone(-0.6), 1.4, 0.3),
  ).join('') + (p.side === 'back' ? '' : both(stroke('M5 18C10 40 8 60 14 78', '#f2efe8', 3)));

const loops = (p: Paint, waist: number) =>
  both(rect(waist * 0.55, 0, 6, 25, 1.5, p.tone(-0.1)) + seam(p, slab(waist * 0.55, 0, 6, 25, 1)));

const button = (p: Paint, metal?: boolean) =>
  `<circle cx="0" cy="16" r="4.6" fill="${metal ? '#b98a54' : p.accent}"/><circle cx="-.8" cy="15" r="2.2" fill="#fff" fill-opacity=".4"/>`;

interface Skirt {
  length: number;
  /**
   * Half the width at the hem, since the outline is mirrored about x 0.
   */
  hem: number;
  /**
   * Omitted or 0 gives six soft folds instead of sharp pleats.
   */
  pleats?: number;
  crease?: number;
}

function skirt({ length: low, hem: wide, pleats = 0, crease = 0.9 }: Skirt): Shape {
  return (p: Paint): Drawing => {
    const outline = symmetric([
      [58, 0],
      [70, 30, 78, 60, 78 + (wide - 78) * 0.25, 100],
      [wide * 0.9, low * 0.6, wide - 2, low - 50, wide, low],
      [wide * 0.6, low + 10, wide * 0.25, low + 12, 0, low + 12],
    ]);
    const edge = `M${-wide} ${low}C${-wide * 0.6} ${low + 10} ${wide * 0.6} ${low + 10} ${wide} ${low}`;
    const folds = Array.from({ length: pleats || 6 }, (_, i) => {
      // Centre of each fold on a scale from -1 to 1, never reaching either end. With 13 pleats the
      // first is -0.923 and the seventh is 0.
      const x = ((i + 0.5) / (pleats || 6) - 0.5) * 2;
      const d = `M${(x * 54).toFixed(1)} ${pleats ? 16 : 40}Q${(x * (58 + wide) * 0.48).toFixed(1)} ${low / 2} ${(x * wide).toFixed(1)} ${low + 12}`;
      // The same fraction is applied to the waist and the hem, so folds fan out: -0.923 runs from
      // about -49.8 to -118.2 when the hem is 128.
      const [from, to] = [x * 54, x * wide];
      const sharp = pleats ? stroke(d, p.tone(-0.65), 1.1, 0.55) : '';
      return (
        wedge([from, 14], [to, low + 12], pleats ? 16 : 30, p.tone(-0.75), 0.36) +
        wedge([from - 1, 14], [to - (pleats ? 10 : 18), low + 12], pleats ? 12 : 22, '#fff', 0.22) +
        sharp
      );
    }).join('');
    const band = 'M-59 0C-30 7 30 7 59 0L63 18C30 26 -30 26 -63 18Z';
    // Pleated skirts ignore the crease setting and use 0.15. The band follows the outline so that
    // it covers the tops of the folds.
    const art =
      piece(p, outline, { crease: pleats ? 0.15 : crease, inner: folds + hem(p, edge) }) +
      piece(p, band, { ...looks.card, round: 8, trim: true, light: -0.05 });
    return { art, box: [-wide - 1, -3, wide * 2 + 2, low + 16], focus: [0, 60, 130] };
  };
}

export const bottoms = {
  jeans: legs({ length: 392, denim: true, knee: 62, ankle: 46, crease: 0.7 }),
  trousers: legs({ length: 400, pressed: true, crease: 0.35, knee: 64, ankle: 54 }),
  palazzo: legs({ length: 400, knee: 88, ankle: 96, hip: 84, crease: 0.9, elastic: true }),
  joggers: legs({ length: 376, knee: 66, ankle: 38, cuff: true, elastic: true, crease: 0.75 }),
  leggings: legs({
    length: 388,
    waist: 56,
    hip: 68,
    knee: 46,
    ankle: 30,
    elastic: true,
    crease: 0.25,
    gloss: 0.12,
  }),
  shorts: legs({ length: 206, knee: 84, ankle: 80, crease: 0.5, pressed: true }),
  swimshorts: legs({ length: 190, knee: 86, ankle: 84, crease: 0.65, elastic: true, gloss: 0.1 }),
  skirt: skirt({ length: 300, hem: 126 }),
  pleatedskirt: skirt({ length: 310, hem: 128, pleats: 13 }),
  miniskirt: skirt({ length: 176, hem: 96, crease: 0.4 }),
} satisfies Record<string, Shape>;
