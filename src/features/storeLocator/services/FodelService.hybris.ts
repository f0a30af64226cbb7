import type { ApiClient } from '@/api/ApiClient';
import { ApiClientError } from '@/api/ApiClientError';
import { outsideClient } from '@/api/outsideClient';
import { addScheme } from '@/config/addScheme';
import { ConfigHelper } from '@/config/ConfigHelper';
import { service } from '@/config/presets/services';
import { readModel } from '@/models/model';
import type { Position } from '@/platform/PositionTypes';
import { Logger } from '@/utils/Logger';
import { readEach } from '@/utils/readEach';
import { FodelStation } from '../models/FodelStation';
import type { PointPartner } from '../screens/collectionPointParams';

const ENDPOINT = `${service('collectionpoints')}/api/v0.2/client/collectionpoint`;
const SUCCESS = { msg: 'Success', code: 1001 };

interface Answer {
  msg?: string;
  code?: number;
  data?: object[];
}

/** The delivery step may name the partner's address. */
const partnerClient = ({ baseUrl }: PointPartner): ApiClient => outsideClient(addScheme(baseUrl) || ENDPOINT);

/** The partner's key and the shopper's position stay out of the log. */
const logWarning = (error: string, reason: object): void =>
  Logger.warn('Collection points', { error, ...reason });

export function stationsPath(
  { latitude, longitude }: Position,
  { appKey = '', country }: PointPartner,
): string {
  const query = [
    // True would leave out those that take no cash.
    ['cod', 'false'],
    ['lat', latitude],
    ['lon', longitude],
    ['lang', ConfigHelper.getLanguage()],
    ['appKey', appKey],
    ...(country ? [['country', country]] : []),
  ];
  return `/list?${query.map(([key, value]) => `${key}=${encodeURIComponent(value)}`).join('&')}`;
}

/** Asks the partner itself. */
export const FodelService = {
  /** Resolves to nothing when the search failed, so that there may still be some. */
  async findStations(position: Position, partner: PointPartner = {}): Promise<FodelStation[] | undefined> {
    try {
      const path = stationsPath(position, partner);
      const { msg, code, data = [] } = await partnerClient(partner).get<Answer>(path);
      if (msg !== SUCCESS.msg || Number(code) !== SUCCESS.code) {
        logWarning('Error response', { msg, code });
        return undefined;
      }
      if (data.length === 0) logWarning('Empty response', { code });
      return readEach(data, (json) => readModel(FodelStation, json));
    } catch (error) {
      const status = error instanceof ApiClientError ? error.details.statusCode : undefined;
      logWarning('Error response', { status });
      return undefined;
    }
  },
};
