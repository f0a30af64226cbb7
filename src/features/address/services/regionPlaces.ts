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

export async function loadAreas(region: Pick<Region, 'isoCode' | 'name' | 'warehouseCode'>): Promise<Area[]> {
  const country = LocaleService.current().countryCode;
  const request = { region: region.isoCode, ...(!isHybris && { country }) };
  const areas = await loadPlacesOrFallBack(`${country} ${region.isoCode}`, () =>
    CommonService.fetchRegionAreas(request),
  );
  return readModels(RegionArea, areas).map((area) => areaFrom(area, region));
}

/** The area with this code, in the shopper's language. Without its region, all are looked through. */
export async function findArea(code: string, regionCode = ''): Promise<Area | undefined> {
  const regions = await loadRegions();
  const namedRegions = regions.filter(({ isoCode }) => isoCode === regionCode);
  const lists = await Promise.all(
    (namedRegions.length > 0 ? namedRegions : regions).map((region) => loadAreas(region).catch(() => [])),
  );
  return lists.flat().find((area) => area.code === code);
}
