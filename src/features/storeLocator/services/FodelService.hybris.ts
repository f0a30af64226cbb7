import type { ApiClient } from '@/api/ApiClient';
import { ApiClientError } from '@/api/ApiClientError';
import { outsideClient } from '@/api/outsideClient';
import { service } from '@/config/presets/services';
import { ObjectMapper } from '@/models/ObjectMapper';
import { BuildConfig } from '@/platform/BuildConfig';
import { Logger } from '@/utils/Logger';
import { FodelStationDetails } from '../models/FodelStation';
import type { StationSearch } from '../models/StationSearch';

const ENDPOINT = `${service('collectionpoints')}/api/v0.2/client/collectionpoint`;
const SUCCESS = { msg: 'Success', code: 1001 };

interface Answer {
  msg?: string;
  code?: number;
  data?: object[];
}

/** The delivery step may name the partner's address, also without its scheme. */
function partnerClient({ url }: StationSearch): ApiClient {
  const [scheme] = BuildConfig.API_BASE_URL.split('//');
  return outsideClient((url.startsWith('//') ? `${scheme || 'https:'}${url}` : url) || ENDPOINT);
}

/** The partner's key and the shopper's position stay out of the log. */
function logEmptyResult(error: string, reason: object, hasFailed: boolean): FodelStationDetails {
  Logger.warn('Collection points', { error, ...reason });
  return ObjectMapper.deserialize(FodelStationDetails, { hasFailed });
}

export function stationsPath({ lat, long, lang, apiKey, country }: StationSearch): string {
  const query = [
    // True would leave out those that take no cash.
    ['cod', 'false'],
    ['lat', lat],
    ['lon', long],
    ['lang', lang],
    ['appKey', apiKey],
    ...(country ? [['country', country]] : []),
  ];
  return `/list?${query.map(([key, value]) => `${key}=${encodeURIComponent(value)}`).join('&')}`;
}

/** Asks the partner itself. */
export const FodelService = {
  async getFodelStores(search: StationSearch): Promise<FodelStationDetails> {
    try {
      const { msg, code, data = [] } = await partnerClient(search).get<Answer>(stationsPath(search));
      if (msg !== SUCCESS.msg || Number(code) !== SUCCESS.code) {
        return logEmptyResult('Error response', { msg, code }, true);
      }
      if (data.length === 0) return logEmptyResult('Empty response', { code }, false);
      return ObjectMapper.deserialize(FodelStationDetails, { stationsList: data });
    } catch (error) {
      const status = error instanceof ApiClientError ? error.details.statusCode : undefined;
      return logEmptyResult('Error response', { status }, true);
    }
  },
};
