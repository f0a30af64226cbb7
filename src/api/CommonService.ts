import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { signInSession } from './AuthHelper';
import { CommerceClient } from './CommerceClient';
import { callNames } from './callNames';

/** User id of guests. */
export const ANONYMOUS = 'anonymous';

interface BasePathParams {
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
  const path = isHybris ? sitePath(list) : `api/locations/${list}`;
  const { getRegions, getAreas } = callNames.areaSelection;
  const apiName = list === 'regions' ? getRegions : getAreas;
  const lang = ConfigHelper.getLanguage();
  return CommerceClient.get(path, { ...params, lang }, { apiName, expects: 'list' });
}

/** Path parameters for the shopper or the guest. The shopper's name stays out of addresses. */
async function getUserBasePathParams(): Promise<UserBasePathParams> {
  const isMember = await signInSession.current()?.isLoggedUser();
  return { ...getBasePathParams(), userId: isMember ? 'current' : ANONYMOUS };
}

/** Path in the present shop and language: "v2/zentoae/en/concepts". */
function sitePath(tail: string, version: 'v2' | 'v3' = 'v2'): string {
  const { siteId, language } = getBasePathParams();
  return `${version}/${siteId}/${language}/${tail}`;
}

/** Requests that many features make, and the beginning of most paths at the Hybris back end. */
export const CommonService = {
  getBasePathParams,
  getUserBasePathParams,
  sitePath,
  /** Path to data of the shopper or guest: "v2/zentoae/en/users/current/orders". */
  async shopperPath(tail: string, version?: 'v2' | 'v3'): Promise<string> {
    const { userId } = await getUserBasePathParams();
    return sitePath(`users/${userId}/${tail}`, version);
  },
  fetchRegions: ({ country }: { country: string }): Promise<PlaceRecord[]> =>
    fetchPlaces('regions', isHybris ? { country } : { countryIso: country }),
  fetchRegionAreas: (params: { region: string; country?: string }): Promise<PlaceRecord[]> =>
    fetchPlaces('areas', params),
};
