import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { CommerceClient } from './CommerceClient';
import { HybrisApiNames } from './HybrisApiNames';

export interface BasePathParams {
  siteId: string;
  language: string;
}

export interface UserBasePathParams extends BasePathParams {
  userId: string;
}

/** A region or an area as the back end writes it. */
export interface PlaceRecord {
  name: string;
  [field: string]: unknown;
}

const getBasePathParams = (): BasePathParams => ({
  siteId: ConfigHelper.getSiteId(),
  language: ConfigHelper.getLanguage(),
});

function fetchPlaces(list: 'regions' | 'areas', params: object): Promise<PlaceRecord[]> {
  const { siteId, language } = getBasePathParams();
  const base = isHybris ? `v2/${siteId}/${language}` : 'api/locations';
  const { getRegions, getAreas } = HybrisApiNames.areaSelection;
  const apiName = list === 'regions' ? getRegions : getAreas;
  return CommerceClient.instance.get(`${base}/${list}`, { ...params, lang: language }, { apiName });
}

/** Requests that many features make, and the base of most paths at the Hybris back end. */
export const CommonService = {
  getBasePathParams,
  /** Path parameters that name the shopper or the guest. */
  async getUserBasePathParams(): Promise<UserBasePathParams> {
    const userId = (await CommerceClient.instance.getAuthHelper()?.getUserId()) ?? '';
    return { ...getBasePathParams(), userId };
  },
  fetchRegions: (params: { country: string }): Promise<PlaceRecord[]> => fetchPlaces('regions', params),
  fetchRegionAreas: (params: { region: string; country?: string }): Promise<PlaceRecord[]> =>
    fetchPlaces('areas', params),
};
