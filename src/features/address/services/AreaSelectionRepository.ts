import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel, readModels } from '@/models/model';
import { AreaPlace, DeliveryZone } from '../models/DeliveryZone';
import { NationalAddress } from '../models/NationalAddress';

const names = callNames.areaSelection;
const { sitePath, shopperPath } = CommonService;

async function findPlaceOfArea(areaCode: string): Promise<AreaPlace | undefined> {
  const countryIso = LocaleService.current().countryCode;
  const { qrtLocationDataList: places = [] } = await CommerceClient.get<{ qrtLocationDataList?: object[] }>(
    sitePath('address/areaAndRegion', 'v3'),
    { countryIso, fields: 'FULL' },
    { apiName: names.getRegionAndAreas },
  );
  return readModels(AreaPlace, places).find((one) => one.areaCode === areaCode);
}

export const AreaSelectionRepository = {
  findPlaceOfArea,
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
    const [zoneRecords, place] = await Promise.all([
      CommerceClient.get<object[]>(sitePath('activedeliveryzones', 'v3'), undefined, {
        apiName: names.activeDeliveryZones,
        expects: 'list',
      }),
      areaCode ? findPlaceOfArea(areaCode) : undefined,
    ]);
    const zones = readModels(DeliveryZone, zoneRecords);
    return zones.find(({ zone }) => zone === place?.zone) ?? zones[0];
  },
  getNationalAddress: async (code: string): Promise<NationalAddress> =>
    readModel(
      NationalAddress,
      await CommerceClient.get(sitePath(`nationaladdress/${encodeURIComponent(code)}`), undefined, {
        apiName: names.getNationalAddress,
      }),
    ),
};
