/*
 * Reads emirate, area and position out of geocoding results, and finds the matching entries in the
 * lists of regions and areas. The locationDetails that readPlace returns are what findRegion and
 * findArea take. Both searches go through matching, which compares simplified names and accepts
 * near matches.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { StringUtils } from '@/utils/StringUtils';
import type { AddressComponent, GeocodeResult } from './geocoding';

/**
 * Takes the place of a component that the result lacks, so that readPlace can go on and gives
 * empty names.
 */
const NOWHERE: AddressComponent = { long_name: '', short_name: '', types: [] };
/**
 * The lowest score that still counts as the same name; 70 itself is enough.
 */
const ALIKE = 70;

/**
 * The order of the result's components decides, not that of the types asked for: the first
 * component with any of them wins.
 */
const componentOf = (
  { address_components }: GeocodeResult,
  ...types: string[]
): AddressComponent | undefined =>
  address_components.find((component) => component.types.some((type) => types.includes(type)));

export const emirateOf = (result: GeocodeResult) => componentOf(result, 'administrative_area_level_1');

/**
 * "Hawalli Governorate" becomes "Hawalli".
 */
const withoutGovernorate = (name: string): string => name.replace('Governorate', '').trim();

/** The first result of a search for an address text. */
export function readPlace(result: GeocodeResult) {
  const { long_name, short_name, types } = emirateOf(result) ?? NOWHERE;
  const emirate = {
    long_name: withoutGovernorate(long_name),
    short_name: withoutGovernorate(short_name),
    types,
  };
  const area = componentOf(result, 'neighborhood', 'political') ?? NOWHERE;
  const { lat, lng } = result.geometry.location;
  return {
    location: { longitude: lng, latitude: lat, formattedAddress: result.formatted_address },
    emirate,
    area,
    locationDetails: {
      area: area.long_name,
      areaShortName: area.short_name,
      emirate: emirate.long_name,
      emirateShortName: emirate.short_name,
      placeId: '',
    },
  };
}

/**
 * Derived from readPlace, so a field changed there changes here and in both searches.
 */
export type LocationDetails = ReturnType<typeof readPlace>['locationDetails'];

/** What the address forms take from one result of a point. */
export function getEmirateAreaData(result: GeocodeResult | undefined) {
  if (!result) return undefined;
  return {
    formattedAddress: result.formatted_address,
    resultsData: result.address_components,
    placeId: result.place_id,
    getEmirate: emirateOf(result),
    area: componentOf(result, 'locality', 'neighborhood', 'political')?.long_name,
    result,
  };
}

/** The service may answer in the other script; the next result is then in the shopper's. */
export function isInShoppersScript(name = ''): boolean {
  // Only Latin letters and spaces count as English. "Salmiya" thus fits when the app is in English
  // and doesn't otherwise; a missing name fits either way.
  return name === '' || /^[a-z\s]+$/i.test(name) === ConfigHelper.isEnglishLanguage();
}

const bare = (name = ''): string => name.replace(/\s+/g, '').toLowerCase();

/**
 * Empty names are passed over, as a place often has no short name and two empty texts would count
 * as equal.
 */
const isAlike = (name: string, others: string[]): boolean =>
  others.some((other) => other !== '' && (name === other || StringUtils.getbestMatch(name, other) >= ALIKE));

/** The first entry that has one of the names, exactly or nearly. */
function matching<Entry>(
  entries: Entry[],
  nameOf: (entry: Entry) => string,
  names: string[],
): Entry | undefined {
  const wanted = names.map(bare);
  // List order decides: a near match that comes early wins over an exact one further down.
  return entries.find((entry) => isAlike(bare(nameOf(entry)), wanted));
}

export interface RegionOption {
  label: string;
  value: string;
}

export function findRegion(regions: RegionOption[], { emirate, emirateShortName }: LocationDetails) {
  // The word is looked up in the app's present language, so it is removed only from names in that
  // language.
  const governorate = I18nService.t('common:governorate');
  const names = [emirate, emirateShortName].map((name) => name.replace(governorate, ''));
  return matching(regions, ({ label }) => label, names);
}

/**
 * "South" is dropped on both sides, so "South Surra" and "Surra" are compared as the same name and
 * the earlier entry is taken.
 */
export const findArea = <Area extends { name: string }>(
  areas: Area[],
  { area, areaShortName }: LocationDetails,
): Area | undefined =>
  matching(
    areas,
    ({ name }) => name.replace(/south/i, ''),
    [area, areaShortName].map((name) => name.replace(/south/i, '')),
  );
