import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel, readModels } from '@/models/model';
import { DeliveryZone, ZoneOfArea } from '../models/DeliveryZone';
import { NationalAddress } from '../models/NationalAddress';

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
    const countryIso = LocaleService.current().countryCode;
    const [zoneRecords, { qrtLocationDataList: areaRecords = [] } = {}] = await Promise.all([
      CommerceClient.get<object[]>(sitePath('activedeliveryzones', 'v3'), undefined, {
        apiName: names.activeDeliveryZones,
        expects: 'list',
      }),
      areaCode
        ? CommerceClient.get<{ qrtLocationDataList?: object[] }>(
            sitePath('address/areaAndRegion', 'v3'),
            { countryIso, fields: 'FULL' },
            { apiName: names.getRegionAndAreas },
          )
        : undefined,
    ]);
    const zones = readModels(DeliveryZone, zoneRecords);
    const area = readModels(ZoneOfArea, areaRecords).find((one) => one.areaCode === areaCode);
    return zones.find(({ zone }) => zone === area?.zone) ?? zones[0];
  },
  getNationalAddress: async (code: string): Promise<NationalAddress> =>
    readModel(
      NationalAddress,
      await CommerceClient.get(sitePath(`nationaladdress/${encodeURIComponent(code)}`), undefined, {
        apiName: names.getNationalAddress,
      }),
    ),
};
