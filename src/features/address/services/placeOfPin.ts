import { type GeocodeResult, getGeocodeGoogleMapsResults } from '@/api/geocoding';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import type { Position } from '@/platform/PositionTypes';
import { getbestMatch } from '@/utils/textSimilarity';
import { areaNameOf, isArabic, regionNameOf } from '../addressText';
import { type AreaPlaceChoice, choiceOfArea, type PlaceChoice } from '../areaPickerParams';
import { areasOf, regionsOf } from './regionPlaces';

export interface MapPlace {
  formattedAddress: string;
  /** The full name, and the short one that the map uses. */
  region: string;
  shortRegion: string;
  /** Empty where the map knows nothing smaller than the region. */
  area: string;
}

const REGION = 'administrative_area_level_1';
const AREA = ['locality', 'neighborhood', 'political'];
/** Two names that are so alike, of 100, mean the same place. */
const ALIKE = 70;

function readPlace({ address_components, formatted_address }: GeocodeResult): MapPlace {
  const find = (...kinds: string[]) =>
    address_components.find(({ types }) => types.some((type) => kinds.includes(type)));
  const { long_name: region = '', short_name: shortRegion = '' } = find(REGION) ?? {};
  const { long_name: area = '' } = find(...AREA) ?? {};
  return { formattedAddress: formatted_address, region, shortRegion, area: area === region ? '' : area };
}

/** The map may answer in the other script first. */
export async function placeAt({ latitude, longitude }: Position): Promise<MapPlace | undefined> {
  const { data } = await getGeocodeGoogleMapsResults(`${latitude},${longitude}`);
  const places = data.results.map(readPlace);
  return places.find(({ region }) => isArabic(region) !== ConfigHelper.isEnglishLanguage()) ?? places[0];
}

/** The map's "Riyadh Province" is the shop's "Riyadh". */
const withoutKind = (name: string): string =>
  [I18nService.t('common:province'), I18nService.t('common:governorate'), /south/i].reduce<string>(
    (rest, kind) => rest.replace(kind, ''),
    name,
  );

const likeness = (one: string, other: string): number => getbestMatch(withoutKind(one), withoutKind(other));

function mostAlike<Entry extends { name: string }>(
  entries: readonly Entry[],
  ...names: string[]
): Entry | undefined {
  const known = names.filter(Boolean);
  const rated = entries.map((entry) => ({
    entry,
    rating: Math.max(0, ...known.map((name) => likeness(entry.name, name))),
  }));
  const [best] = rated.sort((one, other) => other.rating - one.rating);
  return best && best.rating >= ALIKE ? best.entry : undefined;
}

/** The shop's own region and area for a place on the map; nothing when there is no match. */
export async function placeOfPin(
  place: Omit<MapPlace, 'formattedAddress'>,
): Promise<{ region: PlaceChoice; area: AreaPlaceChoice } | undefined> {
  const region = mostAlike(await regionsOf(), place.region, place.shortRegion);
  const area = region && mostAlike(await areasOf(region), place.area);
  if (!region || !area) return undefined;
  return { region: region.toDropdownOption, area: choiceOfArea(area) };
}

/** Tells whether a place lies outside the region or area of an address. Missing names prove nothing. */
export function isOutside({ region, area }: Pick<MapPlace, 'region' | 'area'>, address: Address): boolean {
  const isOther = (one: string, other: string) => one !== '' && other !== '' && likeness(one, other) < ALIKE;
  return isOther(region, regionNameOf(address)) || isOther(area, areaNameOf(address));
}
