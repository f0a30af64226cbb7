import { type Area, areas, regions } from '../../catalogue/places';
import type { Text } from '../../catalogue/types';

const distance = (area: Area, latitude: number, longitude: number): number =>
  Math.hypot(area.latitude - latitude, area.longitude - longitude);

export const nearestArea = (latitude: number, longitude: number): Area =>
  areas.reduce((best, area) =>
    distance(area, latitude, longitude) < distance(best, latitude, longitude) ? area : best,
  );

/** Degrees from the middle of an area at which the map still knows its name. */
const REACH = 0.03;

export const isInArea = (area: Area, latitude: number, longitude: number): boolean =>
  distance(area, latitude, longitude) < REACH;

export const regionName = ({ region }: Area): Text =>
  regions.find(({ code }) => code === region)?.name ?? { en: '', ar: '' };

const names = (area: Area): string[] => {
  const region = regionName(area);
  return [area.name.en, area.name.ar, region.en, region.ar].map((name) => name.toLowerCase());
};

/** Areas that match the text come before those whose region does. */
export function searchAreas(text: string): Area[] {
  const query = text.trim().toLowerCase();
  if (!query) return [];
  const rank = (area: Area) =>
    names(area).findIndex((name) => query.includes(name) || ` ${name}`.includes(` ${query}`));
  return areas.filter((area) => rank(area) >= 0).sort((one, other) => rank(one) - rank(other));
}
