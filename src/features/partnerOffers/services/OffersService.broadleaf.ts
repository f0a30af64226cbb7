import type { Expected, RequestOptions } from '@/api/ApiClient';
import { serviceClient } from '@/api/broadleaf/clients';
import { LocaleService } from '@/i18n/LocaleService';
import type { Category, Merchant, OffersService as Service } from './OffersServiceTypes';
import { partnerCalls } from './partnerCalls';

const BLOffersClient = serviceClient('loyalty');
/** The partner's `lang` parameter is a longitude. */
const options = (expects: Expected = ['data']): RequestOptions => ({
  headers: { 'Accept-Language': LocaleService.current().language },
  expects,
});
const OFFERS = 'api/loyalty/ovantioffers';

const fetchData = async <Data>(tail: string, params?: object): Promise<Data> =>
  (await BLOffersClient.get<{ data: Data }>(`${OFFERS}/${tail}`, params, options())).data;

const post = <Data>(tail: string, body: object, expects?: Expected): Promise<{ data: Data }> =>
  BLOffersClient.post(`${OFFERS}/${tail}`, body, undefined, options(expects));

export const OffersService: Service = {
  getCategories: async () => (await fetchData<{ categories?: Category[] }>('categories')).categories ?? [],
  ...partnerCalls(post),
  getMerchant(id, position) {
    const path = `merchants/${encodeURIComponent(id)}`;
    const place = position && { lat: position.latitude, lang: position.longitude };
    return fetchData<Merchant>(place ? `${path}/` : path, place);
  },
};
