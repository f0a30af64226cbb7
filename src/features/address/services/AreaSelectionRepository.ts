import { CommerceClient } from '@/api/CommerceClient';
import type { BasePathParams, UserBasePathParams } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ObjectMapper } from '@/models/ObjectMapper';
import { NationalAddress } from '../models/NationalAddress';

type Fields = Record<string, unknown>;

interface AreaRequest<PathParams = BasePathParams> {
  pathParams: PathParams;
  params?: Fields;
}

const names = HybrisApiNames.areaSelection;
const base = ({ siteId, language }: BasePathParams): string => `v3/${siteId}/${language}`;

/** The delivery area at the Hybris back end. */
export const AreaSelectionRepository = {
  saveLocation: ({ pathParams, params }: AreaRequest<UserBasePathParams>): Promise<Fields> =>
    CommerceClient.instance.request(
      {
        method: 'post',
        url: `${base(pathParams)}/users/${encodeURIComponent(pathParams.userId)}/saveLocation`,
        params,
        data: {},
      },
      { apiName: names.saveLocation },
    ),
  getUserLocation: ({
    pathParams,
    params,
  }: AreaRequest): Promise<{ selectedLocation?: { areaCode?: string } }> =>
    CommerceClient.instance.get(`${base(pathParams)}/users/current`, params, {
      apiName: names.currentLocation,
    }),
  getFreeShippingDetails: ({ pathParams, params }: AreaRequest): Promise<Fields[]> =>
    CommerceClient.instance.get(`${base(pathParams)}/activedeliveryzones`, params, {
      apiName: names.activeDeliveryZones,
      promises: 'list',
    }),
  /** Looks up the full address behind a Saudi short address. */
  getNationalAddress: async ({ siteId, language }: BasePathParams, code: string): Promise<NationalAddress> =>
    ObjectMapper.deserialize(
      NationalAddress,
      await CommerceClient.instance.get(
        `v2/${siteId}/${language}/nationaladdress/${encodeURIComponent(code)}`,
        undefined,
        { apiName: names.getNationalAddress },
      ),
    ),
};
