/*
 * Draws a section of the map as one SVG string. Points are moved by the view's corner and
 * multiplied by its scale, and the scale also decides which details appear. Land with its town is
 * painted over water through a mask, then come the main roads, the caller's own markup and the
 * names. Parts without content are empty or false and are filtered out before joining.
 */
import { areas, collectionPoints, stores } from '../catalogue/places';
import type { Language } from '../catalogue/types';
import { cut, isIn, kilometre, naturalLine, type Point, path, pointOf, type View } from './geometry';
import { namesIn } from './names';
import { mainRoads } from './roads';
import { housesOf, lanesOf, type Quarter, quartersIn } from './streets';
import { islands, rivers, seas } from './waters';

const COLOURS = {
  water: '#a8d5e8',
  land: '#f6f3ec',
  town: '#eeeae2',
  park: '#cfe8c2',
  house: '#e2dcd1',
  lane: '#ffffff',
  avenueEdge: '#ded7ca',
  mainRoad: '#fbd98b',
  mainRoadEdge: '#e6b95c',
  text: '#48505a',
  faint: '#7d858f',
};

/**
 * Font names stand in single quotes because the list goes into an attribute with double quotes.
 */
const FONT = "'Noto Sans','Noto Sans Arabic','Segoe UI','Helvetica Neue',Roboto,'DejaVu Sans',sans-serif";

/** Map sizes from which more details show. */
const level = (value: number): number => 256 * 2 ** value;

/** The coastline above is rough, so the catalogue's places get land of their own. */
const grounds = [...areas, ...stores, ...collectionPoints].map(({ latitude, longitude }) =>
  pointOf(latitude, longitude),
);
/**
 * Radius in kilometres of the land around each of these places.
 */
const GROUND = 0.45;

/**
 * An empty path stays an empty string, so no useless element is written.
 */
const line = (d: string, colour: string, width: number): string =>
  d && `<path d="${d}" stroke="${colour}" stroke-width="${width.toFixed(1)}"/>`;
const surface = (d: string, colour: string): string => d && `<path d="${d}" fill="${colour}" stroke="none"/>`;

/**
 * Repeats the first point at the end, so that the closing side goes through naturalLine and cut
 * like the others.
 */
const coast = (shore: Point[], view: View): string =>
  path(cut(naturalLine([...shore, shore[0]], view), view), view, true);

/**
 * The radius also serves as the margin for isIn, since a circle with its centre outside the view
 * can still reach into it.
 */
const circles = (points: Point[], radius: number, colour: string, view: View): string =>
  points
    .filter((point) => isIn(view, [point], radius * kilometre(point[1])))
    .map(([x, y]) => {
      const [cx, cy] = [(x - view.x) * view.scale, (y - view.y) * view.scale];
      const r = radius * kilometre(y) * view.scale;
      return `<circle cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" r="${r.toFixed(1)}" fill="${colour}" stroke="none"/>`;
    })
    .join('');

function town(view: View): string {
  const { scale } = view;
  // From far away, one circle for each area stands in for the quarters, which aren't even
  // computed.
  if (scale < level(11)) {
    const middles = areas.map(({ latitude, longitude }) => pointOf(latitude, longitude));
    return circles(middles, 4.2, COLOURS.town, view);
  }
  const quarters = quartersIn(view);
  const all = (list: Quarter[]) => list.map(({ corners }) => path(corners, view, true)).join('');
  const avenues = all(quarters);
  const built = quarters.filter(({ isPark }) => !isPark);
  // This is 1 at level 14, where avenues are 5 wide. At level 15 they are 10, at level 16 the
  // limit of 18 applies, and at level 11 the minimum of 1.2.
  const wide = scale / level(14);
  const avenue = Math.min(18, Math.max(1.2, 5 * wide));
  // Later layers cover earlier ones, so the order matters. The edge is 1.6 wider than the avenue
  // and drawn first, which leaves a border of 0.8 on both sides.
  return [
    surface(avenues, COLOURS.town),
    surface(all(quarters.filter(({ isPark }) => isPark)), COLOURS.park),
    scale >= level(16) &&
      surface(
        built.flatMap((one) => housesOf(one, view).map((house) => path(house, view, true))).join(''),
        COLOURS.house,
      ),
    scale >= level(13) &&
      line(
        built.flatMap((one) => lanesOf(one).map((lane) => path(lane, view))).join(''),
        COLOURS.lane,
        Math.min(10, Math.max(0.8, 2.2 * wide)),
      ),
    scale >= level(13) && line(avenues, COLOURS.avenueEdge, avenue + 1.6),
    line(avenues, COLOURS.lane, avenue),
    scale >= level(15) && streetNames(quarters, view),
  ]
    .filter(Boolean)
    .join('');
}

/**
 * Writes each quarter's number at the middle of its first side, turned to run along it.
 */
function streetNames(quarters: Quarter[], view: View): string {
  return quarters
    .map(({ corners: [from, to], number }) => {
      const at = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2] as const;
      const [x, y] = [(at[0] - view.x) * view.scale, (at[1] - view.y) * view.scale];
      // Map and picture have the same axis directions, so the angle needs no change of sign: a
      // side going equally right and down gives 45.
      const turn = (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI;
      return `<text transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(1)})" dy="3.5" font-size="10" fill="${COLOURS.faint}">${number} St · شارع ${number}</text>`;
    })
    .join('');
}

function mainRoadsIn(view: View): string {
  const wide = view.scale / level(12);
  // With the square root, roads widen more slowly than the map: 3.2 at level 12 and 6.4 at level
  // 14, where the scale is four times as large.
  const width = Math.min(22, Math.max(1, 3.2 * Math.sqrt(wide)));
  const visibleRoads = mainRoads
    .filter((road) => isIn(view, road, 30 * kilometre(road[0][1])))
    .map((road) => path(naturalLine(road, view, kilometre(road[0][1])), view))
    .join('');
  // The wider line goes below and shows as an edge of 0.7 on both sides.
  return line(visibleRoads, COLOURS.mainRoadEdge, width + 1.4) + line(visibleRoads, COLOURS.mainRoad, width);
}

const SIZES = { country: 15, region: 13, area: 12 };

/** Names in the shopper's language, with the other language below in smaller letters. */
function names(view: View, language: Language): string {
  const other = language === 'en' ? 'ar' : 'en';
  return namesIn(view)
    .map(({ at: [x, y], text, kind }) => {
      const [left, top] = [(x - view.x) * view.scale, (y - view.y) * view.scale];
      const size = SIZES[kind];
      const word = (name: string, dy: number, rest: string) =>
        `<text x="${left.toFixed(1)}" y="${(top + dy).toFixed(1)}" ${rest}>${name}</text>`;
      // The second name moves down by the size of the first plus 1: a country has 15 above and 13
      // below, 16 lower.
      return (
        word(text[language], 0, `font-size="${size}" font-weight="600" fill="${COLOURS.text}"`) +
        word(text[other], size + 1, `font-size="${size - 2}" fill="${COLOURS.faint}"`)
      );
    })
    .join('');
}

/** A part of the map as an SVG picture: sharp on every screen, and drawn in a few milliseconds. */
export function drawMap(view: View, language: Language, above = ''): string {
  const width = Math.round(view.width * view.scale);
  const height = Math.round(view.height * view.scale);
  const sea = seas.map((shore) => coast(shore, view)).join('');
  const courses = rivers
    .filter(([, course]) => isIn(view, course))
    .map(([wide, course]) => {
      const river = path(naturalLine(course, view), view);
      // Black because it cuts the river out of the land mask. The minimum of 1 keeps narrow rivers
      // visible from far away.
      return line(river, '#000', Math.max(1, wide * kilometre(course[0][1]) * view.scale));
    })
    .join('');
  // A view without sea or river needs neither mask nor water, and the land is drawn directly.
  const isWet = Boolean(sea || courses);
  const land = `<rect width="100%" height="100%" fill="${COLOURS.land}"/>${town(view)}`;
  // White parts of the mask show the land and black parts hide it. Islands and the places' own
  // ground must follow the sea to win land back from it, and rivers come last so that they still
  // cut through that ground.
  const mask = isWet
    ? `<mask id="land" maskUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}"><rect width="100%" height="100%" fill="#fff"/>${surface(sea, '#000')}${surface(
        islands.map((shore) => coast(shore, view)).join(''),
        '#fff',
      )}${circles(grounds, GROUND, '#fff', view)}${courses}</mask>`
    : '';
  // Main roads lie outside the masked group, so they stay visible where they cross water. The text
  // in above is inserted as it is and must be valid SVG; names are drawn over it, with a white
  // outline painted behind the letters.
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    `<g fill="none" stroke-linejoin="round" stroke-linecap="round">`,
    mask,
    isWet && `<rect width="100%" height="100%" fill="${COLOURS.water}"/>`,
    isWet ? `<g mask="url(#land)">${land}</g>` : land,
    mainRoadsIn(view),
    '</g>',
    above,
    `<g font-family="${FONT}" text-anchor="middle" stroke="#fff" stroke-width="3" stroke-linejoin="round" paint-order="stroke">`,
    names(view, language),
    '</g></svg>',
  ]
    .filter(Boolean)
    .join('');
}
