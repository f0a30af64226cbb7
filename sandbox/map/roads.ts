import { countryCodes } from '../catalogue/concepts';
import { areas } from '../catalogue/places';
import { kilometre, length, type Point, pointOf } from './geometry';

/** Distance below which neighbours get a road of their own, beyond the shortest net. */
const NEIGHBOURS = 14;

/** The shortest net of roads that reaches every area of a country, with some short cuts. */
function roadsOf(places: Point[]): [Point, Point][] {
  const reached = places.slice(0, 1);
  const waiting = new Set(places.slice(1));
  const roads: [Point, Point][] = [];
  while (waiting.size > 0) {
    let best: [Point, Point] | undefined;
    for (const from of reached) {
      for (const to of waiting) if (!best || length(from, to) < length(...best)) best = [from, to];
    }
    roads.push(best!);
    reached.push(best![1]);
    waiting.delete(best![1]);
  }
  const isKnown = (one: Point, other: Point) =>
    roads.some((road) => road.includes(one) && road.includes(other));
  for (const [place, one] of places.entries()) {
    for (const other of places.slice(place + 1)) {
      if (length(one, other) < NEIGHBOURS * kilometre(one[1]) && !isKnown(one, other) && roads.length % 3) {
        roads.push([one, other]);
      }
    }
  }
  return roads;
}

/** The main roads between the areas of each country. */
export const mainRoads: [Point, Point][] = countryCodes.flatMap((country) =>
  roadsOf(
    areas
      .filter((area) => area.country === country)
      .map(({ latitude, longitude }) => pointOf(latitude, longitude)),
  ),
);
