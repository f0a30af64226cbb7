import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ObjectMapper } from '@/models/ObjectMapper';
import { NationalAddress } from '../models/NationalAddress';

type Fields = Record<string, unknown>;

const names = HybrisApiNames.areaSelection;
const { sitePath, shopperPath } = CommonService;

/** The delivery area at the Hybris back end. */
export const AreaSelectionRepository = {
  saveLocation: async (areaCode: string): Promise<Fields> =>
    CommerceClient.post(
      await shopperPath('saveLocation', 'v3'),
      {},
      { areaCode },
      { apiName: names.saveLocation },
    ),
  getUserLocation: (): Promise<{ selectedLocation?: { areaCode?: string } }> =>
    CommerceClient.get(sitePath('users/current', 'v3'), undefined, {
      apiName: names.currentLocation,
    }),
  getFreeShippingDetails: (): Promise<Fields[]> =>
    CommerceClient.get(sitePath('activedeliveryzones', 'v3'), undefined, {
      apiName: names.activeDeliveryZones,
      promises: 'list',
    }),
  /** Looks up the full address behind a Saudi short address. */
  getNationalAddress: async (code: string): Promise<NationalAddress> =>
    ObjectMapper.deserialize(
      NationalAddress,
      await CommerceClient.get(sitePath(`nationaladdress/${encodeURIComponent(code)}`), undefined, {
        apiName: names.getNationalAddress,
      }),
    ),
};
