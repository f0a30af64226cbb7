import type { Expected } from '@/api/ApiClient';
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Category, Merchant, OffersService as Service } from './OffersServiceTypes';
import { partnerCalls } from './partnerCalls';

const { entertainer } = callNames;

async function pathOf(tail: string): Promise<string> {
  const { userId } = await CommonService.getUserBasePathParams();
  return CommonService.sitePath(`offers/${userId}/${tail}`, 'v3');
}

async function fetchData<Data>(tail: string, apiName: string, params = {}): Promise<Data> {
  const options = { apiName, expects: ['data'] };
  return (await CommerceClient.get<{ data: Data }>(await pathOf(tail), params, options)).data;
}

async function post<Data>(
  tail: string,
  fields: object,
  expects: Expected = ['data'],
): Promise<{ data: Data }> {
  const path = await pathOf(tail);
  const app = { appId: ConfigHelper.getAppId() };
  return CommerceClient.post(path, { ...app, ...fields }, app, { expects });
}

export const OffersService: Service = {
  async getCategories() {
    const path = 'getCategories';
    const data = await fetchData<{ categories?: Category[] }>(path, entertainer.entertainerCategoryList);
    return data.categories ?? [];
  },
  ...partnerCalls(post),
  getMerchant: (merchantId, position) =>
    fetchData<Merchant>('merchantdetails', entertainer.entertainerDetailsData, {
      merchantId,
      lat: position?.latitude,
      lang: position?.longitude,
    }),
};
