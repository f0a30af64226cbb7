/** Places where goods are at home: a wardrobe rail, a plinth, a living room, a worktop, a nursery. */
import { presentation, type Setting, type ShapeName } from '../shapes/shapes';
import { ellipse, group, path, rect, stroke } from '../studio/brush';
import { shade } from '../studio/colour';
import { backdrop, finish, type Goods, put } from '../studio/goods';
import { n, type Sheet } from '../studio/Sheet';
import { prop, skirting, sunlight, wall, wallFor } from './props';

/**
 * Draws a whole picture from back to front: the order in which the strings are joined decides what
 * covers what.
 */
type Scene = (sheet: Sheet, goods: Goods, w: number, h: number) => string;

/**
 * Whether goods stand is known only once they are finished, so this finishes them just to ask.
 */
const standsUp = (sheet: Sheet, goods: Goods) => !!finish(sheet, goods).stands;

const rail: Scene = (sheet, goods, w, h) => {
  // One unit is a 400th of the shorter side, which keeps lines in proportion at any size.
  const unit = Math.min(w, h) / 400;
  const colour = wallFor(goods.hex, '#cfc2ae');
  const ground = h * 0.86;
  const bar = h * 0.1;
  const thing = finish(sheet, goods);
  const tall = thing.box[3] / thing.box[2];
  const size = { width: w * 0.6, height: h * (tall > 1.5 ? 0.72 : 0.6) };
  // The same fit as for the goods is worked out here because the hanger's arms must grow with
  // them. At 400 by 400 a box of 120 by 240 counts as tall, gets limits of 240 by 288 and so a
  // scale of 1.2; the arms then reach 72 to each side.
  const scale = Math.min(size.width / thing.box[2], size.height / thing.box[3]);
  const top = bar + 40 * unit;
  const x = w * 0.44;
  const hanger =
    stroke(
      `M${n(x)} ${n(top - 6 * unit)}v${n(-14 * unit)}a${n(8 * unit)} ${n(8 * unit)} 0 1 0 ${n(-8 * unit)} ${n(-9 * unit)}`,
      '#a88244',
      2.6 * unit,
    ) +
    stroke(
      `M${n(x - 60 * scale)} ${n(top + 20 * scale)}L${n(x)} ${n(top - 4 * unit)}L${n(x + 60 * scale)} ${n(top + 20 * scale)}`,
      '#9a7148',
      6 * unit,
    );
  // The goods hang by their middle, half their drawn height below `top`, so that the upper edge
  // stays at the hanger whatever their size: in the example above, 80 + 144 = 224.
  return (
    wall(sheet, colour, ground, '#b99672') +
    sunlight(sheet, 0.62) +
    skirting(colour, w, ground, unit) +
    prop(sheet, 'plant', '#f1ede6', { x: w * 0.86, y: h * 0.95, width: w * 0.3, height: h * 0.44 }) +
    rect(w * 0.06, bar, w * 0.76, 5 * unit, 2.5 * unit, '#b08a4a') +
    hanger +
    put(sheet, { ...thing, stands: false }, { x, y: top + (thing.box[3] * scale) / 2, ...size })
  );
};

/** Goods that can't stand lie on a cloth in the sun, seen from above. */
const flatlay: Scene = (sheet, goods, w, h) => {
  const colour = wallFor(goods.hex, '#e0cfba');
  // Includes the bleed, so that the light patch and the lower sprig run past the edge of the
  // picture.
  const bottom = h + sheet.bleed;
  // Seven leaves sit on alternate sides of a stem that grows upwards from x, y. Each leaf is first
  // tilted by 48 degrees, then moved along the stem, then turned with the whole sprig; another
  // order of the transforms would tear leaves and stem apart.
  const sprig = (x: number, y: number, turn: number, size: number) =>
    [0, 1, 2, 3, 4, 5, 6]
      .map((i) => {
        const side = i % 2 ? 1 : -1;
        const leaf = `M0 0Q${n(size * 0.16)} ${n(-size * 0.2)} 0 ${n(-size * 0.42)}Q${n(-size * 0.16)} ${n(-size * 0.2)} 0 0Z`;
        return path(
          leaf,
          i % 3 ? '#8a9a78' : '#a0ad8c',
          `transform="translate(${n(x)} ${n(y)}) rotate(${turn}) translate(0 ${n(-i * size * 0.13)}) rotate(${side * 48})"`,
        );
      })
      .join('') +
    stroke(
      `M0 0V${n(-size)}`,
      '#76866a',
      size * 0.02,
      1,
      `transform="translate(${n(x)} ${n(y)}) rotate(${turn})"`,
    );
  // There is no floor line here, as the view is from above. The second sprig is turned by 205
  // degrees and therefore hangs in from the upper edge.
  return (
    backdrop(
      sheet,
      sheet.radial(
        [
          [0, shade(colour, 0.4)],
          [1, shade(colour, 0.02)],
        ],
        [0.4, 0.35],
        0.85,
      ),
    ) +
    path(
      `M${n(w * 0.1)} ${n(bottom)}L${n(w * 0.42)} ${n(h * 0.12)}L${n(w)} ${n(h * 0.3)}V${n(bottom)}Z`,
      '#fff',
      'fill-opacity=".28"',
    ) +
    sprig(w * 0.08, bottom - h * 0.02, 24, h * 0.32) +
    sprig(w * 0.95, h * 0.02 - sheet.bleed, 205, h * 0.28) +
    sunlight(sheet, 0.6) +
    put(sheet, finish(sheet, goods), { x: w * 0.5, y: h * 0.5, width: w * 0.66, height: h * 0.64, turn: -9 })
  );
};

const plinth: Scene = (sheet, goods, w, h) => {
  // This check comes before any drawing because the flat scene replaces the whole picture,
  // background included.
  if (!standsUp(sheet, goods)) return flatlay(sheet, goods, w, h);
  const colour = wallFor(goods.hex, '#e2c9b4');
  const ground = h * 0.7;
  // The top lies below the line of the floor (74% against 70%), so the plinth seems to stand in
  // front of the wall.
  const [x, top, wide] = [w * 0.5, h * 0.74, w * 0.62];
  const side = sheet.linear([
    [0, shade(colour, 0.2)],
    [0.35, shade(colour, 0.42)],
    [1, shade(colour, -0.22)],
  ]);
  // Half the height of the oval top. The lower edge of the front uses the same curve, so both look
  // seen from one angle.
  const lid = w * 0.045;
  // The goods' foot goes a quarter of `lid` below the middle of the oval, so they stand on its
  // surface and not at its far edge.
  return (
    wall(sheet, colour, ground, shade(colour, -0.05)) +
    sunlight(sheet, 0.56) +
    path(
      `M${n(w * 0.08)} ${n(ground)}V${n(h * 0.34)}A${n(w * 0.17)} ${n(w * 0.17)} 0 0 1 ${n(w * 0.42)} ${n(h * 0.34)}V${n(ground)}Z`,
      shade(colour, -0.12),
      'fill-opacity=".7"',
    ) +
    ellipse(w * 0.78, h * 0.26, w * 0.11, w * 0.11, shade(colour, 0.55), 'fill-opacity=".75"') +
    ellipse(x + w * 0.05, h * 0.97, wide * 0.62, lid * 1.3, '#000', 'fill-opacity=".1"') +
    path(
      `M${n(x - wide / 2)} ${n(top)}V${n(h * 0.95)}A${n(wide / 2)} ${n(lid)} 0 0 0 ${n(x + wide / 2)} ${n(h * 0.95)}V${n(top)}Z`,
      side,
    ) +
    ellipse(x, top, wide / 2, lid, shade(colour, 0.5)) +
    put(sheet, finish(sheet, goods), { x, y: top + lid * 0.25, width: w * 0.56, height: h * 0.58 })
  );
};

/** Things on a wall, on the floor or on furniture. */
const places: Partial<Record<ShapeName, 'wall' | 'floor' | 'seat' | 'shelf' | 'ceiling'>> = {
  mirror: 'wall',
  frame: 'wall',
  clock: 'wall',
  curtain: 'wall',
  aircon: 'wall',
  rug: 'floor',
  cushion: 'seat',
  throw: 'seat',
  duvet: 'seat',
  tablelamp: 'shelf',
  tv: 'shelf',
  pendant: 'ceiling',
};

const room: Scene = (sheet, goods, w, h) => {
  const unit = Math.min(w, h) / 400;
  const colour = wallFor(goods.hex, '#cfc6b4');
  const ground = h * 0.7;
  const thing = finish(sheet, goods);
  // Undefined for shapes that aren't in the table; those stand on the floor.
  const place = places[goods.shape];
  const foot = h * 0.84;
  const sofa = { x: w * 0.5, y: foot, width: w * 0.84, height: h * 0.42 };
  // These are functions so that only the chosen arrangement draws its goods and furniture.
  const scene: Record<string, () => string> = {
    wall: () =>
      put(sheet, thing, { x: w * 0.5, y: h * 0.3, width: w * 0.5, height: h * 0.42 }) +
      prop(sheet, 'drawers', '#b98f5e', { ...sofa, width: w * 0.62, height: h * 0.32 }),
    // With its middle at 19% and a height of at most 38%, a lamp that uses the full height just
    // touches the upper edge.
    ceiling: () =>
      put(sheet, thing, { x: w * 0.5, y: h * 0.19, width: w * 0.42, height: h * 0.38 }) +
      prop(sheet, 'diningtable', '#a57c50', { ...sofa, height: h * 0.34 }),
    // Squeezing to 42% makes the rug look as if it lay on the floor. It is drawn around y = 0 and
    // moved afterwards, since the squeeze would shift any other position. At full height it covers
    // about 70% to 96% of the picture and so stays below the wall.
    floor: () =>
      group(
        `translate(0 ${n(h * 0.83)}) scale(1 .42)`,
        put(sheet, thing, { x: w * 0.5, y: 0, width: w * 0.96, height: h * 0.6 }),
      ) + prop(sheet, 'armchair', '#d9c4a4', { x: w * 0.3, y: h * 0.8, width: w * 0.36, height: h * 0.4 }),
    // `stands` is switched off so that the goods are placed by their middle, above the seat, and
    // not by their foot.
    seat: () =>
      prop(sheet, 'sofa', '#e4dccd', sofa) +
      put(
        sheet,
        { ...thing, stands: false },
        { x: w * 0.5, y: foot - h * 0.16, width: w * 0.34, height: h * 0.26 },
      ),
    // The goods' foot depends on how high the drawers are really drawn, and in narrow pictures the
    // width limits that. At 400 by 400 the height is 120 and the foot 336 - 120 + 3 = 219; at a
    // width of 200 it is only 95.6.
    shelf: () =>
      prop(sheet, 'drawers', '#b98f5e', { ...sofa, width: w * 0.7, height: h * 0.3 }) +
      put(sheet, thing, {
        x: w * 0.5,
        y: foot - Math.min(h * 0.3, w * 0.7 * 0.683) + 3 * unit,
        width: w * 0.62,
        height: h * 0.4,
      }),
    stand: () => put(sheet, thing, { x: w * 0.48, y: foot, width: w * 0.8, height: h * 0.62 }),
  };
  // Goods clearly lower than wide leave the wall bare, so two frames fill it, but only if the
  // goods stand on the floor.
  const low = thing.box[3] / thing.box[2] < 0.95;
  const art =
    !place && low
      ? prop(sheet, 'frame', goods.hex, { x: w * 0.34, y: h * 0.24, width: w * 0.2, height: h * 0.25 }) +
        prop(sheet, 'frame', '#9fb0a0', { x: w * 0.56, y: h * 0.24, width: w * 0.2, height: h * 0.25 })
      : '';
  // A rug takes the place of the carpet; the plant is left out for it as well.
  const carpet =
    place === 'floor' ? '' : ellipse(w * 0.5, h * 0.87, w * 0.46, h * 0.07, '#efe8dc', 'fill-opacity=".9"');
  return (
    wall(sheet, colour, ground, '#b78f66') +
    [0.76, 0.83, 0.91].map((y) => rect(0, h * y, w, 1 * unit, 0, '#8a6743', 'fill-opacity=".45"')).join('') +
    sunlight(sheet, 0.6) +
    skirting(colour, w, ground, unit) +
    art +
    carpet +
    (place === 'floor'
      ? ''
      : prop(sheet, 'plant', '#efe9df', { x: w * 0.91, y: h * 0.83, width: w * 0.22, height: h * 0.4 })) +
    scene[place ?? 'stand']()
  );
};

const table: Scene = (sheet, goods, w, h) => {
  if (!standsUp(sheet, goods)) return flatlay(sheet, goods, w, h);
  const colour = wallFor(goods.hex, '#d3cfc2');
  const ground = h * 0.74;
  const tile = Math.min(w, h) * 0.13;
  // The pattern draws just the upper and left joint of a tile, as the repeats close the other
  // sides. Four joints would double the lines.
  const tiles = sheet.pattern(
    tile,
    tile * 0.5,
    rect(0, 0, tile, 1.2, 0, '#fff', 'fill-opacity=".55"') +
      rect(0, 0, 1.2, tile, 0, '#fff', 'fill-opacity=".55"'),
  );
  // The tiles are see-through lines over the painted wall, so they must follow it. Board, flowers
  // and goods stand lower in that order, and the later ones look nearer.
  return (
    wall(sheet, colour, ground, '#d9cfc0') +
    rect(0, -sheet.bleed, w, ground + sheet.bleed, 0, tiles) +
    sunlight(sheet, 0.62) +
    rect(0, ground, w, h * 0.02, 0, '#fff', 'fill-opacity=".5"') +
    prop(sheet, 'board', '#b98a58', { x: w * 0.2, y: ground + h * 0.05, width: w * 0.24, height: h * 0.46 }) +
    prop(sheet, 'flowers', '#b9694f', {
      x: w * 0.86,
      y: ground + h * 0.07,
      width: w * 0.22,
      height: h * 0.5,
    }) +
    put(sheet, finish(sheet, goods), { x: w * 0.5, y: ground + h * 0.13, width: w * 0.56, height: h * 0.6 })
  );
};

const nursery: Scene = (sheet, goods, w, h) => {
  const colour = wallFor(goods.hex, '#dfd3e0');
  const ground = h * 0.74;
  const thing = finish(sheet, goods);
  // Goods that can't stand stay in this scene only if their second view is the back; others are
  // laid flat.
  if (!thing.stands && presentation(goods.shape).second !== 'back') return flatlay(sheet, goods, w, h);
  const bow = ['#e3a38f', '#efc98a', '#a9c3b3', '#a9b4d2'].map((ink, i) => {
    // The radii shrink by 5.5% of the width and the lines are 5% wide, so a thin gap stays between
    // the bows: 2 at a width of 400.
    const r = w * (0.4 - i * 0.055);
    return stroke(
      `M${n(w * 0.5 - r)} ${n(ground)}A${n(r)} ${n(r)} 0 0 1 ${n(w * 0.5 + r)} ${n(ground)}`,
      ink,
      w * 0.05,
      0.6,
    );
  });
  // A teddy gets blocks beside it, so that the prop never repeats the goods.
  const beside: ShapeName = goods.shape === 'teddy' ? 'blocks' : 'teddy';
  // Foot for standing goods, middle for the others.
  const foot = thing.stands ? h * 0.88 : h * 0.5;
  return (
    wall(sheet, colour, ground, '#e3d3ba') +
    bow.join('') +
    sunlight(sheet, 0.66) +
    ellipse(w * 0.5, h * 0.88, w * 0.46, h * 0.07, '#f5efe3') +
    prop(sheet, beside, '#c89a68', { x: w * 0.86, y: h * 0.9, width: w * 0.22, height: h * 0.26 }) +
    put(sheet, thing, { x: w * 0.45, y: foot, width: w * 0.58, height: h * 0.64 })
  );
};

/**
 * The keys must match the settings that `presentation` names, and the type demands a scene for
 * each. The flat scene is missing on purpose: it is reached only from within others.
 */
export const settings: Record<Setting, Scene> = { rail, plinth, room, table, nursery };
