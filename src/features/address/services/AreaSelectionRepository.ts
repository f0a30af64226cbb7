import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { model, number, text } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import { NationalAddress } from '../models/NationalAddress';

class DeliveryZone extends model('DeliveryZone', {
  zone: text(),
  deliveryCharge: number().orNothing(),
  gdmsDeliveryCharge: number().orNothing(),
  gdmsFreeDeliveryThreshold: number().orNothing(),
}) {}

const names = callNames.areaSelection;
const { sitePath, shopperPath } = CommonService;

export const AreaSelectionRepository = {
  saveAccountArea: async (areaCode: string): Promise<unknown> =>
    CommerceClient.post(
      await shopperPath('saveLocation', 'v3'),
      {},
      { areaCode },
      { apiName: names.saveLocation },
    ),
  getAccountArea: (): Promise<{ selectedLocation?: { areaCode?: string } }> =>
    CommerceClient.get(sitePath('users/current', 'v3'), undefined, {
      apiName: names.currentLocation,
    }),
  /** What delivery costs in an area. Its zone decides; without a known one it is the first. */
  async getDeliveryTerms(areaCode: string): Promise<DeliveryZone | undefined> {
    const countryIso = ConfigHelper.getCountryCode().toUpperCase();
    const [zoneList, { qrtLocationDataList: areas = [] }] = await Promise.all([
      CommerceClient.get(sitePath('activedeliveryzones', 'v3'), undefined, {
        apiName: names.activeDeliveryZones,
        expects: 'list',
      }),
      CommerceClient.get<{ qrtLocationDataList?: { areaCode: string; zone: string }[] }>(
        sitePath('address/areaAndRegion', 'v3'),
        { countryIso, fields: 'FULL' },
        { apiName: names.getRegionAndAreas },
      ),
    ]);
    const zones = ObjectMapper.deserializeArray(DeliveryZone, zoneList as unknown[]);
    const areaRecord = areas.find((area) => area.areaCode === areaCode);
    return zones.find(({ zone }) => zone === areaRecord?.zone) ?? zones[0];
  },
  getNationalAddress: async (code: string): Promise<NationalAddress> =>
    ObjectMapper.deserialize(
      NationalAddress,
      await CommerceClient.get(sitePath(`nationaladdress/${encodeURIComponent(code)}`), undefined, {
        apiName: names.getNationalAddress,
      }),
    ),
};
