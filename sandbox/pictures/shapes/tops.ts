/** The block that everything worn on the upper body is cut from: torso, sleeves, neck. */
import { group, path, rect, stitch, stroke } from '../studio/brush';
import type { Drawing, Paint, Shape } from '../studio/paint';
import { both, hem, pair, piece, symmetric } from '../studio/piece';
import { n } from '../studio/Sheet';

export interface Cut {
  /**
   * The one measure without a default; `measure` fills in the others. Widths are counted from the
   * middle line, so a chest of 88 is 176 across.
   */
  length: number;
  shoulder?: number;
  chest?: number;
  /**
   * Left out, waist and hem follow the chest at 2 less and 2 more, so changing the chest alone
   * keeps the proportions.
   */
  waist?: number;
  hem?: number;
  sleeve?: 'none' | 'cap' | 'short' | 'elbow' | 'long' | 'wide';
  neck?: keyof typeof neckDepth;
  neckWidth?: number;
  crease?: number;
  gloss?: number;
  /** Bounds of the art, where `over` goes beyond the cut. */
  box?: Drawing['box'];
  /** Details drawn last: collar, buttons, pockets. Left out, the neck gets a narrow band. */
  over?: (paint: Paint, size: Size) => string;
  /** Details on the torso, below the sleeves' seams. */
  inner?: (paint: Paint, size: Size) => string;
}

/**
 * The cut with its defaults settled, as handed to `over` and `inner`. `neck` is half the width of
 * the opening and `depth` its lowest point in front.
 */
export interface Size {
  length: number;
  shoulder: number;
  chest: number;
  waist: number;
  hem: number;
  neck: number;
  depth: number;
  back: boolean;
}

/**
 * Depth below the shoulder line, where y is 0. The keys also serve as the type of `Cut.neck`, so a
 * new neck starts here.
 */
const neckDepth = { crew: 30, v: 74, scoop: 54, boat: 16, high: 10 };

/** The front edge of the neck, from left to right. */
function neckline(neck: number, depth: number, pointed = false): string {
  // `narrow` at 1 puts the last control point level with the lowest point, which makes the curve
  // run flat through the middle. At 0.82 it arrives on a slope and leaves a corner. For a V of 38
  // by 74 the control points are -32.7, 25.9 and -10.6, 60.7.
  const [wide, narrow] = pointed ? [0.35, 0.82] : [0.86, 1];
  const bend = pointed ? 0.28 : 0.42;
  return (
    `C${n(-neck * 0.86)} ${n(depth * wide)} ${n(-neck * bend)} ${n(depth * narrow)} 0 ${depth}` +
    `C${n(neck * bend)} ${n(depth * narrow)} ${n(neck * 0.86)} ${n(depth * wide)} ${neck} 0`
  );
}

/**
 * Builds the outline of the sleeve on the positive side and leaves the pair to `pair`. It must run
 * before the torso is drawn, and for long sleeves it also adds to `paint.pulls`.
 */
function sleeves(paint: Paint, cut: Cut, { shoulder: a, chest: c }: Size): string {
  const kind = cut.sleeve ?? 'short';
  if (kind === 'none') return '';
  const look = { crease: cut.crease ?? 0.5, gloss: cut.gloss };
  // The inner edge ends 30 units inside the chest line, where the torso later covers it.
  const inside = `L${c - 30} 60Z`;
  if (kind === 'long' || kind === 'wide') {
    // The extra width grows towards the cuff, by 0.3, 0.6 and then all of `f`: about 10, 20 and 34
    // units for a wide sleeve.
    const f = kind === 'wide' ? 34 : 0;
    const d =
      `M${a - 6} 17C${a + 16} 24 ${a + 24} 60 ${n(a + 30 + f * 0.3)} 130C${n(a + 36 + f * 0.6)} 190 ${a + 40 + f} 230 ${a + 42 + f} 272` +
      `C${a + 34 + f} 279 ${a + 20} 280 ${n(a + 10 - f * 0.2)} 277C${a + 8} 230 ${c + 8} 160 ${c - 2} 100${inside}`;
    // The cuff curve of `d`, run backwards for the stitching. Change the two together or the
    // stitches leave the cuff.
    const edge = `M${n(a + 10 - f * 0.2)} 277C${a + 20} 280 ${a + 34 + f} 279 ${a + 42 + f} 272`;
    paint.pulls.push([a + 14, 150, 44, 0.8], [-a - 14, 150, 44, 0.8]);
    return pair(paint, d, {
      ...look,
      turn: -8,
      inner: group('translate(0 -9)', stitch(edge, paint.tone(-0.55))),
    });
  }
  // `reach` is the height of the outer cuff corner, `out` its distance beyond the shoulder and
  // `under` the height of the inner corner. A short sleeve on shoulder 90 and chest 88 has its
  // cuff from 138, 112 to 94, 124.
  const [reach, out, under] = { cap: [62, 24, 88], short: [112, 48, 124], elbow: [156, 44, 166] }[kind];
  // Has no starting point of its own, so it can continue the outline and, after an `M`, serve as
  // the stitch line.
  const edge = `C${a + out - 12} ${reach + 8} ${c + 22} ${under} ${c + 6} ${under}`;
  const d =
    `M${a - 6} 17C${a + 14} 22 ${n(a + out * 0.7)} ${reach * 0.5} ${a + out} ${reach}${edge}` +
    `C${c + 2} ${under - 10} ${c} 108 ${c - 4} 98${inside}`;
  const inner = group('translate(-2 -8)', stitch(`M${a + out} ${reach}${edge}`, paint.tone(-0.55)));
  return pair(paint, d, { ...look, turn: -24, inner });
}

/**
 * The same curve three times: the band, then a dark line and a light one shifted by half the width
 * onto its lower and upper edges.
 */
export function neckBand(paint: Paint, s: Size, width = 8, pointed = false): string {
  const d = `M${-s.neck} 0${neckline(s.neck, s.depth, pointed)}`;
  return (
    stroke(d, paint.tone(-0.08), width) +
    group(`translate(0 ${width / 2})`, stroke(d, paint.tone(-0.55), 0.8, 0.5)) +
    group(`translate(0 ${-width / 2})`, stroke(d, paint.tone(0.35), 0.8, 0.6))
  );
}

/**
 * From behind the neck is 9 deep whatever the cut says. A boat neck without its own width opens to
 * 52 instead of 38.
 */
function measure(cut: Cut, back: boolean): Size {
  const chest = cut.chest ?? 88;
  return {
    length: cut.length,
    shoulder: cut.shoulder ?? 90,
    chest,
    waist: cut.waist ?? chest - 2,
    hem: cut.hem ?? chest + 2,
    neck: cut.neckWidth ?? (cut.neck === 'boat' ? 52 : 38),
    depth: back ? 9 : neckDepth[cut.neck ?? 'crew'],
    back,
  };
}

/**
 * Returns a function, so one cut can be drawn for many paints and for both sides; sizes are worked
 * out afresh on each call.
 */
export function top(cut: Cut): Shape {
  return (paint: Paint): Drawing => {
    const back = paint.side === 'back';
    const s = measure(cut, back);
    const low = s.length;
    const pointed = cut.neck === 'v' && !back;
    const front = neckline(s.neck, s.depth, pointed);
    // The right half from neck to hem centre, with the neckline as the remaining edge. The waist
    // stays at y 185, so `length` has to be greater, or the side would turn back upwards.
    const torso = symmetric(
      [
        [s.neck, 0],
        [s.neck + 16, 6, s.shoulder - 18, 12, s.shoulder, 20],
        [s.shoulder - 7, 44, s.chest - 12, 78, s.chest, 100],
        [s.chest - 1, 130, s.waist, 150, s.waist, 185],
        [s.waist, 215, s.waist + (s.hem - s.waist) * 0.7, low - (low - 185) * 0.36, s.hem, low],
        [s.hem * 0.6, low + 7, s.hem * 0.25, low + 8, 0, low + 8],
      ],
      front,
    );
    // Repeats the torso's curve from shoulder to chest; the numbers must stay equal for the seam
    // to lie on the edge.
    const armhole = `M${s.shoulder} 20C${s.shoulder - 7} 44 ${s.chest - 12} 78 ${s.chest} 100`;
    const hemLine = `M${-s.hem} ${low}C${n(-s.hem * 0.6)} ${low + 7} ${n(s.hem * 0.6)} ${low + 7} ${s.hem} ${low}`;
    paint.pulls.push([s.chest, 100, 70], [-s.chest, 100, 70]);
    // Order is depth: lining at the back, sleeves, then the torso over their inner ends, and seams
    // and collar on top.
    const art =
      (back ? '' : lining(paint, s, pointed)) +
      sleeves(paint, cut, s) +
      piece(paint, torso, {
        crease: cut.crease ?? 0.5,
        gloss: cut.gloss,
        inner: hem(paint, hemLine) + (cut.inner?.(paint, s) ?? ''),
      }) +
      (cut.sleeve === 'none' ? '' : both(stroke(armhole, paint.tone(-0.5), 0.9, 0.5))) +
      (cut.over?.(paint, s) ?? neckBand(paint, s, 8, pointed));
    // How far each sleeve passes the shoulder, one or two units more than its cuff in `sleeves`. A
    // short one on shoulder 90 gives 90 + 49 + 1, so a box from -140 to 140 unless the hem is
    // wider.
    const reach = { none: 2, cap: 26, short: 49, elbow: 46, long: 44, wide: 78 }[cut.sleeve ?? 'short'];
    const wide = Math.max(s.hem, s.shoulder + reach) + 1;
    // Long sleeves end near y 280, which can be lower than a cropped hem; 282 keeps them inside
    // the box.
    const high = Math.max(low + 10, cut.sleeve === 'long' || cut.sleeve === 'wide' ? 282 : 0);
    return { art, box: cut.box ?? [-wide, -24, wide * 2, high + 24], focus: [0, 52, 150] };
  };
}

/** The inside of the back, which shows through the neck opening, with its label. */
function lining(paint: Paint, s: Size, pointed: boolean): string {
  // Three units deeper than the front neckline, so the torso overlaps the lining's edge and no gap
  // shows.
  const d =
    `M${-s.neck} 0${neckline(s.neck, s.depth + 3, pointed)}` +
    `C${n(s.neck * 0.6)} -7 ${n(-s.neck * 0.6)} -7 ${-s.neck} 0Z`;
  return (
    path(d, paint.tone(-0.4)) +
    rect(-10, 1, 20, 9, 1.5, '#fff', 'fill-opacity=".85"') +
    rect(-6, 4.6, 12, 1.6, 0.8, '#555', 'fill-opacity=".7"')
  );
}
