/** The pictures of one product: alone in the studio, from its other side, close up, and where it is at home. */
import { presentation, type Second, type ShapeName, widths } from '../shapes/shapes';
import { group, path, rect, stroke } from '../studio/brush';
import { shade } from '../studio/colour';
import { backdrop, type Finished, finish, type Goods, put } from '../studio/goods';
import { lettering } from '../studio/lettering';
import { n, type Sheet } from '../studio/Sheet';
import { settings } from './settings';

function studio(sheet: Sheet): string {
  const paper = sheet.radial(
    [
      [0, '#f8f6f3'],
      [0.6, '#f1eeea'],
      [1, '#e7e3de'],
    ],
    [0.45, 0.4],
    0.78,
  );
  return backdrop(sheet, paper);
}

/** Low things rest a little below the middle, as they would on a table. */
function alone(sheet: Sheet, thing: Finished, w: number, h: number, share = 0.8): string {
  const [, , boxWidth, boxHeight] = thing.box;
  // This repeats the fit into the limits passed to `put` below, because the drawn height is needed
  // first to find the position.
  const scale = Math.min((w * share) / boxWidth, (h * (share + 0.04)) / boxHeight);
  const high = boxHeight * scale;
  // In a picture of 500 by 500, a standing box of 200 by 100 is drawn 200 high, its middle moves
  // down by 24 to 274 and its foot comes to 374.
  const middle = h / 2 + (thing.stands ? (h - high) * 0.08 : 0);
  const y = thing.stands ? middle + high / 2 : middle;
  return put(sheet, thing, { x: w / 2, y, width: w * share, height: h * (share + 0.04) });
}

export const front = (sheet: Sheet, goods: Goods, w: number, h: number) =>
  studio(sheet) + alone(sheet, finish(sheet, goods), w, h);

export function second(sheet: Sheet, goods: Goods, w: number, h: number): string {
  // The views are functions so that only the chosen one is drawn on the sheet. The Record type
  // makes the compiler ask for an entry when a new kind of second view is added.
  const draw: Record<Second, () => string> = {
    back: () => alone(sheet, finish(sheet, { ...goods, side: 'back' }), w, h),
    pair: () => pairOf(sheet, finish(sheet, goods), w, h),
    boxed: () => boxed(sheet, finish(sheet, goods), goods.hex, w, h),
    measured: () => measured(sheet, finish(sheet, goods), goods.shape, w, h),
  };
  return studio(sheet) + draw[presentation(goods.shape).second]();
}

function pairOf(sheet: Sheet, shoe: Finished, w: number, h: number): string {
  // Shoes that don't stand are shown once, large and tilted, instead of as two copies.
  if (!shoe.stands)
    return put(sheet, shoe, { x: w / 2, y: h / 2, width: w * 0.86, height: h * 0.8, turn: -16 });
  const size = { width: w * 0.7, height: h * 0.6 };
  // Half the drawn height below the middle, so that the pair is roughly centred. At 400 by 400 a
  // box of 200 by 100 is drawn 140 high, which gives 270; the rear shoe then stands at 230 and the
  // front one, drawn later, at 290.
  const y = h * 0.5 + Math.min(size.height, (size.width * shoe.box[3]) / shoe.box[2]) / 2;
  return (
    put(sheet, shoe, { ...size, x: w * 0.57, y: y - h * 0.1 }) +
    put(sheet, shoe, { ...size, x: w * 0.44, y: y + h * 0.05 })
  );
}

/** The goods beside their carton, which carries their picture. */
function boxed(sheet: Sheet, thing: Finished, hex: string, w: number, h: number): string {
  const [x, y, boxWidth, boxHeight] = thing.box;
  const ground = h * 0.82;
  const [wide, deep] = [w * 0.4, w * 0.07];
  // The carton follows the proportions of the goods within limits. At 400 by 400 it is 160 wide:
  // goods twice as high as wide would need 320 and are held at 240, goods half as high as wide
  // would need 80 and are raised to 112.
  const high = Math.min(h * 0.6, Math.max(wide * 0.7, (wide * boxHeight) / boxWidth));
  const [left, top] = [w * 0.5, ground - high - h * 0.03];
  const card = shade(hex, 0.62);
  const scale = Math.min((wide * 0.66) / boxWidth, (high * 0.62) / boxHeight);
  // The transform works from right to left: the middle of the box moves to zero, is scaled there,
  // and then goes to its place on the carton's front.
  const print = group(
    `translate(${n(left + wide / 2)} ${n(top + high * 0.54)}) scale(${scale.toFixed(4)}) translate(${n(-x - boxWidth / 2)} ${n(-y - boxHeight / 2)})`,
    thing.flat,
  );
  const carton =
    path(
      `M${n(left)} ${n(top + high)}l${n(wide + deep)} ${n(-deep * 0.3)}l${n(w * 0.1)} ${n(h * 0.035)}L${n(left + wide)} ${n(top + high + 6)}Z`,
      '#000',
      'fill-opacity=".14"',
    ) +
    path(
      `M${n(left + wide)} ${n(top)}l${n(deep)} ${n(-deep * 0.45)}l0 ${n(high)}L${n(left + wide)} ${n(top + high)}Z`,
      shade(hex, 0.35),
    ) +
    path(
      `M${n(left)} ${n(top)}l${n(deep)} ${n(-deep * 0.45)}l${n(wide)} 0L${n(left + wide)} ${n(top)}Z`,
      shade(hex, 0.8),
    ) +
    rect(
      left,
      top,
      wide,
      high,
      1,
      sheet.linear(
        [
          [0, shade(hex, 0.72)],
          [1, card],
        ],
        [0, 0],
        [0.4, 1],
      ),
    ) +
    rect(left + wide * 0.1, top + high * 0.08, wide * 0.4, high * 0.022, 2, shade(hex, -0.35)) +
    rect(left + wide * 0.1, top + high * 0.125, wide * 0.26, high * 0.013, 1, shade(hex, -0.2)) +
    print;
  const size = { width: w * 0.48, height: h * 0.62 };
  // Standing goods go below the carton's lower edge and so look nearer. Others are placed by their
  // middle, half their drawn height above the ground, so that their lower edge touches it.
  const foot = thing.stands
    ? ground + h * 0.03
    : ground - Math.min(size.height, (size.width * boxHeight) / boxWidth) / 2;
  return carton + put(sheet, thing, { x: w * 0.33, y: foot, ...size });
}

/** The goods with their width and height in centimetres. */
function measured(sheet: Sheet, thing: Finished, shape: ShapeName, w: number, h: number): string {
  const [, , boxWidth, boxHeight] = thing.box;
  const scale = Math.min((w * 0.62) / boxWidth, (h * 0.62) / boxHeight);
  const [wide, high] = [boxWidth * scale, boxHeight * scale];
  // The shift to the left and upwards makes room for the two rulers on the right and below.
  const [left, top] = [(w - wide) / 2 - w * 0.1, (h - high) / 2 - h * 0.03];
  // Only the width is looked up, with 40 for shapes that have none. The height follows from the
  // box: 40 cm at 200 by 300 gives 60 cm.
  const cm = widths[shape] ?? 40;
  const unit = Math.min(w, h) / 400;
  // A ruler counts as upright only if both x values are exactly equal, so callers must pass the
  // same expression twice.
  const ruler = (x1: number, y1: number, x2: number, y2: number, size: number) => {
    const upright = x1 === x2;
    const tick = 6 * unit;
    const ends = upright
      ? `M${n(x1 - tick)} ${n(y1)}h${n(2 * tick)}M${n(x1 - tick)} ${n(y2)}h${n(2 * tick)}`
      : `M${n(x1)} ${n(y1 - tick)}v${n(2 * tick)}M${n(x2)} ${n(y1 - tick)}v${n(2 * tick)}`;
    const text = lettering(`${Math.round(size)} cm`, '#4d4843');
    const [cx, cy] = [(x1 + x2) / 2, (y1 + y2) / 2];
    const k = unit * 0.95;
    const place = upright
      ? `translate(${n(cx + 14 * unit)} ${n(cy - 8 * k)}) scale(${n(k * 10) / 10})`
      : `translate(${n(cx - (text.width * k) / 2)} ${n(cy + 13 * unit)}) scale(${n(k * 10) / 10})`;
    return (
      stroke(`M${n(x1)} ${n(y1)}L${n(x2)} ${n(y2)}${ends}`, '#8a837b', 1.3 * unit) + group(place, text.art)
    );
  };
  const foot = thing.stands ? top + high : top + high / 2;
  return (
    put(sheet, thing, { x: left + wide / 2, y: foot, width: wide, height: high }) +
    ruler(left, top + high + 26 * unit, left + wide, top + high + 26 * unit, cm) +
    ruler(left + wide + 20 * unit, top, left + wide + 20 * unit, top + high, (cm * boxHeight) / boxWidth)
  );
}

/** Close enough to see the weave. */
export function detail(sheet: Sheet, goods: Goods, w: number, h: number): string {
  // Plain goods whose second view is their back get a weave, as a close-up would otherwise show a
  // bare surface. A pattern of their own stays.
  const cloth = presentation(goods.shape).second === 'back' && (goods.pattern ?? 'plain') === 'plain';
  const thing = finish(sheet, cloth ? { ...goods, pattern: 'weave' } : goods);
  const [x, y, boxWidth, boxHeight] = thing.box;
  const [fx, fy, wide] = thing.focus ?? [x + boxWidth / 2, y + boxHeight / 2, boxWidth * 0.5];
  // The shorter side of the picture shows `wide` units of the drawing, so a smaller focus means a
  // stronger enlargement.
  const scale = Math.min(w, h) / wide;
  // Goods are placed by their foot or middle, not by the focus, so the distance between the two is
  // scaled and added. For a standing box of 200 by 100 without a focus, at 400 by 400, the scale
  // is 4 and the foot lands at 200 + 50 * 4 = 400, which brings the box's middle to the picture's
  // middle.
  const anchorX = x + boxWidth / 2;
  const anchorY = thing.stands ? y + boxHeight : y + boxHeight / 2;
  const spot = { width: boxWidth * scale, height: boxHeight * scale };
  return (
    studio(sheet) +
    put(sheet, thing, { x: w / 2 + (anchorX - fx) * scale, y: h / 2 + (anchorY - fy) * scale, ...spot })
  );
}

export const styled = (sheet: Sheet, goods: Goods, w: number, h: number) =>
  settings[presentation(goods.shape).setting](sheet, goods, w, h);
