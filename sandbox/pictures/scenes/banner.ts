/** A few goods composed on a stage, with the side where a text begins left free. */
import { colours } from '../../catalogue/colours';
import { ellipse, path, rect, stroke } from '../studio/brush';
import { shade } from '../studio/colour';
import { finish, put } from '../studio/goods';
import { n, type Sheet } from '../studio/Sheet';
import { prop, sunlight, wall } from './props';
import { type Piece, type Stage, type StageSet, stages } from './stages';

interface Area {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Wide banners keep one half for the text, upright ones the upper part. */
function areaOf(w: number, h: number, language: 'en' | 'ar'): Area {
  if (w / h >= 1.25) {
    const width = Math.min(w * 0.56, h * 1.25);
    return {
      left: language === 'en' ? w - width - w * 0.03 : w * 0.03,
      top: h * 0.06,
      width,
      height: h * 0.86,
    };
  }
  const share = w / h > 0.85 ? 0.66 : 0.58;
  return { left: w * 0.05, top: h * (0.95 - share), width: w * 0.9, height: h * share };
}

const goods = (sheet: Sheet, [shape, colour, , pattern]: Piece) =>
  finish(sheet, { shape, hex: colours[colour].hex, pattern });

function setting(sheet: Sheet, set: StageSet, w: number, h: number, area: Area): string {
  const ground = area.top + area.height * 0.84;
  const [x, r] = [area.left + area.width * 0.5, Math.min(area.width * 0.42, area.height * 0.46)];
  if (set.room)
    return (
      wall(sheet, shade(set.colour, 0.2), w, h, ground, '#b98f66') +
      sunlight(w, h, 0.7) +
      rect(0, ground - h * 0.02, w, h * 0.02, 0, shade(set.colour, 0.6))
    );
  const arch = path(
    `M${n(x - r)} ${n(ground)}V${n(area.top + r)}A${n(r)} ${n(r)} 0 0 1 ${n(x + r)} ${n(area.top + r)}V${n(ground)}Z`,
    shade(set.colour, set.night ? 0.14 : 0.4),
    'fill-opacity=".85"',
  );
  const floor = shade(set.colour, set.night ? -0.25 : -0.07);
  return (
    wall(sheet, set.colour, w, h, ground, floor) +
    arch +
    (set.night ? nightSky(w, h, area) : sunlight(w, h, 0.72))
  );
}

function nightSky(w: number, h: number, { left, width }: Area): string {
  const [x, y, r] = [left + width * 0.74, h * 0.2, h * 0.075];
  const stars = Array.from({ length: 26 }, (_, i) =>
    ellipse(
      (i * 0.381966 * w * 1.7) % w,
      ((i * 37) % 60) * h * 0.01,
      1 + (i % 3) * 0.6,
      1 + (i % 3) * 0.6,
      '#f8e7b9',
      `fill-opacity="${0.3 + (i % 4) * 0.15}"`,
    ),
  );
  return (
    stars.join('') +
    path(
      `M${n(x)} ${n(y - r)}A${n(r)} ${n(r)} 0 1 0 ${n(x + r)} ${n(y + r * 0.35)}A${n(r * 0.8)} ${n(r * 0.8)} 0 1 1 ${n(x)} ${n(y - r)}Z`,
      '#f0d38a',
    )
  );
}

/** Clothes side by side, overlapping a little, below a brass rail. */
function rail(sheet: Sheet, pieces: Piece[], { left, top, width, height }: Area): string {
  const bar = top + height * 0.03;
  const step = (width * 0.72) / pieces.length;
  const clothes = pieces.map((piece, i) => {
    const thing = goods(sheet, piece);
    const [, , boxWidth, boxHeight] = thing.box;
    const scale = Math.min((step * 1.3) / boxWidth, (height * piece[2]) / boxHeight);
    const x = left + width * 0.02 + step * (i + 0.5);
    const neck = bar + height * 0.055;
    const hook = stroke(
      `M${n(x)} ${n(bar)}V${n(neck + 4)}M${n(x - 50 * scale)} ${n(neck + 22 * scale)}L${n(x)} ${n(neck)}L${n(x + 50 * scale)} ${n(neck + 22 * scale)}`,
      '#9a7148',
      height * 0.009,
    );
    return (
      hook +
      put(
        sheet,
        { ...thing, stands: false },
        { x, y: neck + (boxHeight * scale) / 2, width: step * 1.3, height: height * piece[2] },
      )
    );
  });
  return (
    rect(left - width * 0.02, bar - height * 0.006, width * 0.8, height * 0.012, 3, '#b08a4a') +
    clothes.join('')
  );
}

/** A block that lifts the first thing of a row. */
function block(sheet: Sheet, set: StageSet, x: number, foot: number, width: number, height: number): string {
  const colour = shade(set.colour, set.night ? 0.22 : 0.3);
  const light = sheet.linear([
    [0, shade(colour, 0.2)],
    [1, shade(colour, -0.18)],
  ]);
  return (
    rect(x - width / 2, foot - height, width, height, 2, light) +
    rect(x - width / 2, foot - height, width, height * 0.12, 2, shade(colour, 0.5))
  );
}

/** Goods in a loose row that may overlap a little, every other one further back. */
function row(sheet: Sheet, set: StageSet, { left, top, width, height }: Area): string {
  const { stand, hang, room } = set;
  const from = hang ? 0.52 : 0.02;
  const space = width * (1 - from);
  const widest = width * (hang ? 0.36 : room ? 0.74 : 0.5);
  const things = stand.map((piece) => {
    const thing = goods(sheet, piece);
    const high = piece[2] * height;
    return { thing, high, wide: Math.min((high * thing.box[2]) / thing.box[3], widest) };
  });
  const total = things.reduce((sum, { wide }) => sum + wide, 0);
  const fit = Math.min(1, (space * 1.15) / total);
  const closeness = Math.min(1.08, space / (total * fit));
  let x = left + width * from + (space - total * fit * closeness) / 2;
  const placed = things.map(({ thing, high, wide }, i) => {
    const step = wide * fit * closeness;
    const middle = x + step / 2;
    x += step;
    const depth = hang ? i / stand.length : ((i * 2) % stand.length) / stand.length;
    const foot = top + height * (0.9 + depth * 0.09);
    const lift = !room && !hang && i === 0 ? height * 0.1 : 0;
    const base = lift ? block(sheet, set, middle, foot, wide * fit * 1.12, lift) : '';
    const spot = { x: middle, y: foot - lift, width: wide * fit, height: high * fit };
    return { foot, art: base + put(sheet, { ...thing, stands: true }, spot) };
  });
  return placed
    .sort((a, b) => a.foot - b.foot)
    .map(({ art }) => art)
    .join('');
}

export function banner(sheet: Sheet, stage: Stage, w: number, h: number, language: 'en' | 'ar'): string {
  const set: StageSet = stages[stage];
  const area = areaOf(w, h, language);
  const frames =
    set.room && w / h > 1.25
      ? prop(sheet, 'frame', set.colour, {
          x: area.left + area.width * 0.4,
          y: h * 0.26,
          width: h * 0.2,
          height: h * 0.26,
        })
      : '';
  return (
    setting(sheet, set, w, h, area) +
    frames +
    (set.hang ? rail(sheet, set.hang, area) : '') +
    row(sheet, set, area)
  );
}
