import { CommonService } from '@/api/CommonService';
import { LocaleService } from '@/i18n/LocaleService';
import { readModels } from '@/models/model';
import { Region, RegionArea } from '@/models/Region';
import { isHybris } from '@/root';
import { type Area, areaFrom } from '../models/Area';
import { loadPlacesOrFallBack } from './loadPlacesOrFallBack';

/** The emirates, cities or states of a country: of this shop's when none is named. */
export const loadRegions = async (country: string = LocaleService.current().countryCode): Promise<Region[]> =>
  readModels(Region, await loadPlacesOrFallBack(country, () => CommonService.fetchRegions({ country })));

async function loadAreasOf(regionCode: string): Promise<RegionArea[]> {
  const country = LocaleService.current().countryCode;
  const request = { region: regionCode, ...(!isHybris && { country }) };
  const areas = await loadPlacesOrFallBack(`${country} ${regionCode}`, () =>
    CommonService.fetchRegionAreas(request),
  );
  return readModels(RegionArea, areas);
}

export const loadAreas = async (
  region: Pick<Region, 'isoCode' | 'name' | 'warehouseCode'>,
): Promise<Area[]> => (await loadAreasOf(region.isoCode)).map((area) => areaFrom(area, region));

/** The area with this code, in the shopper's language. Without its region, all are looked through. */
export async function findArea(code: string, regionCode = ''): Promise<Area | undefined> {
  const [regions, areasOfRegion] = await Promise.all([
    loadRegions(),
    regionCode ? loadAreasOf(regionCode).catch(() => []) : [],
  ]);
  const region = regions.find(({ isoCode }) => isoCode === regionCode);
  if (region) {
    const area = areasOfRegion.find((one) => one.code === code);
    return area && areaFrom(area, region);
  }
  const lists = await Promise.all(regions.map((one) => loadAreas(one).catch(() => [])));
  return lists.flat().find((area) => area.code === code);
}
