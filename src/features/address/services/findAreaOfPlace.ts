import { type GeocodeResult, geocode } from '@/api/geocoding';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import type { Position } from '@/platform/PositionTypes';
import { isHybris } from '@/root';
import { similarityPercent } from '@/utils/textSimilarity';
import { areaNameOf, isArabic, regionNameOf } from '../book/addressText';
import type { Area } from '../models/Area';
import { loadAreas, loadRegions } from './regionPlaces';

export interface MapPlace {
  formattedAddress: string;
  /** What the shop may call the region, the likeliest first. */
  regions: string[];
  /** The region again where the map knows nothing smaller. */
  area: string;
}

/** The Hybris shop's Saudi regions are cities; everywhere else they are what the map calls provinces. */
const REGION = ['administrative_area_level_1', ...(isHybris ? ['locality'] : [])];
const AREA = ['locality', 'neighborhood', 'political'];
/** Names with at least this similarity, out of 100, mean the same place. */
const MIN_SIMILARITY = 70;

function readPlace({ address_components, formatted_address }: GeocodeResult): MapPlace {
  const ofKind = (kinds: string[]) =>
    address_components
      .filter(({ types }) => types.some((type) => kinds.includes(type)))
      .flatMap(({ long_name, short_name }) => [long_name, short_name]);
  const [area = ''] = ofKind(AREA);
  return { formattedAddress: formatted_address, regions: ofKind(REGION), area };
}

/** The map may answer in the other script first. */
export async function lookUpPlace({ latitude, longitude }: Position): Promise<MapPlace | undefined> {
  const places = (await geocode(`${latitude},${longitude}`)).map(readPlace);
  const isEnglish = ConfigHelper.getLanguage() === 'en';
  return places.find(({ regions }) => isArabic(regions[0]) !== isEnglish) ?? places[0];
}

/** The map's "Riyadh Province" is the shop's "Riyadh". */
const removeKind = (name: string): string =>
  [I18nService.t('common:province'), I18nService.t('common:governorate'), /south/i].reduce<string>(
    (rest, kind) => rest.replace(kind, ''),
    name,
  );

const likeness = (one: string, other: string): number =>
  similarityPercent(removeKind(one), removeKind(other));

function findMostSimilar<Entry extends { name: string }>(
  entries: readonly Entry[],
  name: string,
): Entry | undefined {
  // Whole names decide between "Al Barsha" and "Al Barsha South".
  const rate = (own: string) => likeness(own, name) + similarityPercent(own, name) / 1000;
  const [best] = entries
    .map((entry) => ({ entry, rating: rate(entry.name) }))
    .sort((one, other) => other.rating - one.rating);
  return best && best.rating >= MIN_SIMILARITY ? best.entry : undefined;
}

/** The shop's own area for a place on the map; nothing when there is no match. */
export async function findAreaOfPlace(place: Omit<MapPlace, 'formattedAddress'>): Promise<Area | undefined> {
  const regions = await loadRegions();
  const region = place.regions.map((name) => findMostSimilar(regions, name)).find(Boolean);
  if (!region) return undefined;
  const areas = await loadAreas(region);
  // "Dubai" alone is the region, not its area "Bur Dubai".
  const closest = findMostSimilar([...areas, region], place.area);
  return areas.find((area) => area === closest);
}

/** Tells whether a place lies outside the region or area of an address. Missing names prove nothing. */
export function isPlaceOutsideAddress(
  { regions, area }: Omit<MapPlace, 'formattedAddress'>,
  address: Address,
): boolean {
  const region = regionNameOf(address);
  const isRegion = likeness(area, region) === 100;
  const isOther = (names: string[], name: string) =>
    names.some(Boolean) && name !== '' && names.every((one) => likeness(one, name) < MIN_SIMILARITY);
  return isOther(regions, region) || (!isRegion && isOther([area], areaNameOf(address)));
}
