/** Goods that fill a coloured stage, or leave one side free for a caption. */
import { colours } from '../../catalogue/colours';
import type { Language } from '../../catalogue/types';
import { group, rect, stroke } from '../studio/brush';
import { shade } from '../studio/colour';
import { finish, put } from '../studio/goods';
import { n, type Sheet } from '../studio/Sheet';
import { type Area, compose, type Place } from './compose';
import { scenery } from './scenery';
import { type Stage, type StageSet, stages } from './stages';

/** The part of the width that a caption gets. */
const CAPTION = 0.46;

/**
 * A rail exists only outside rooms; in a room the same `hang` list goes on the wall. An empty list
 * still counts as a rail, because only undefined is ruled out.
 */
const isRail = ({ hang, room }: StageSet) => hang !== undefined && !room;

/** Floor area for the goods, or the area below the rail where they hang. */
export function areaOf(set: StageSet, w: number, h: number, hasCaption: boolean): Area {
  // With a caption on a width of 1000, the goods get 460 to 970; without one, 40 to 970. A rail
  // lowers the top from 6% to 11.5% of the height, which leaves room for the bar and hangers.
  const [left, top] = [w * (hasCaption ? CAPTION : 0.04), h * (isRail(set) ? 0.115 : 0.06)];
  return { left, top, width: w * 0.97 - left, height: h * 0.95 - top };
}

/** The plinth below things further back. */
function plinth(sheet: Sheet, { colour, night }: StageSet, { x, foot, width }: Place, floor: number): string {
  const paint = shade(colour, night ? 0.22 : 0.3);
  const light = sheet.linear([
    [0, shade(paint, 0.2)],
    [1, shade(paint, -0.18)],
  ]);
  const [left, wide, high] = [x - width * 0.54, width * 1.08, floor - foot];
  return (
    rect(left, foot, wide, high, 2, light) + rect(left, foot, wide, Math.min(8, high), 2, shade(paint, 0.5))
  );
}

function hanger({ x, width }: Place, top: number, drop: number): string {
  // The hook comes down from the rail and ends a fifth of `drop` above the goods, where the two
  // arms begin.
  const neck = top - drop * 0.2;
  const [half, fall] = [width * 0.2, width * 0.08];
  return stroke(
    `M${n(x)} ${n(top - drop)}V${n(neck)}M${n(x - half)} ${n(neck + fall)}L${n(x)} ${n(neck)}L${n(x + half)} ${n(neck + fall)}`,
    '#9a7148',
    drop * 0.16,
  );
}

export function banner(sheet: Sheet, stage: Stage, w: number, h: number, caption?: Language): string {
  const set: StageSet = stages[stage];
  const area = areaOf(set, w, h, caption !== undefined);
  const places = compose(set, area);
  const bottom = area.top + area.height;
  const drop = h * 0.055;
  const feet = places.filter(({ hangs }) => !hangs).map(({ foot }) => foot);
  // In a room the wall ends 3% above the highest standing foot, and no lower than 84% of the
  // height: feet at 330 and 380 with a height of 400 give 330 - 12 = 318. If nothing stands, the
  // 87% is what remains.
  const ground = set.room ? Math.min(...feet, h * 0.87) - h * 0.03 : h * 0.75;

  const above = (place: Place) => {
    if (isRail(set)) return hanger(place, area.top, drop);
    return place.piece.shape === 'pendant'
      ? stroke(`M${n(place.x)} 0V${n(area.top + 4)}`, '#4d4843', h * 0.005)
      : '';
  };
  const art = places.map((place) => {
    const { piece, x, foot, width, height, hangs } = place;
    const thing = finish(sheet, { ...piece, hex: colours[piece.colour].hex });
    // Hanging goods are placed by their middle, standing ones by their foot, so `stands` and `y`
    // must change together.
    if (hangs)
      return (
        above(place) + put(sheet, { ...thing, stands: false }, { x, y: foot - height / 2, width, height })
      );
    const base = !set.room && foot < bottom - h * 0.02 ? plinth(sheet, set, place, h * 0.91) : '';
    return base + put(sheet, { ...thing, stands: true }, { x, y: foot, width, height });
  });
  // The rail runs out of the picture.
  const rail = isRail(set)
    ? rect(area.left - w * 0.02, area.top - drop - h * 0.006, w, h * 0.012, 3, '#b08a4a')
    : '';
  const scene = scenery(sheet, set, area, ground) + rail + art.join('');
  // Mirroring maps x to w - x, so the free part moves to the right: goods from 460 to 970 of 1000
  // end up at 30 to 540.
  return caption === 'ar' ? group(`translate(${w} 0) scale(-1 1)`, scene) : scene;
}
