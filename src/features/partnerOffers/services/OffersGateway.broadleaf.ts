import { heldClient } from '@/api/broadleaf/heldClient';
import { LocaleService } from '@/i18n/LocaleService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import type { Category, OffersGateway as Gateway, Merchant, OffersPage } from './OffersGatewayTypes';
import { offersQuery } from './offersQuery';

/** The partner's `lang` parameter is a longitude. */
const BLOffersClient = heldClient({
  timeout: 'loyalty',
  headers: () => ({ 'Accept-Language': LocaleService.current().language }),
});
const OFFERS = 'api/loyalty/ovantioffers';

interface Answer<Data> {
  data?: Data;
}

export const OffersGateway: Gateway = {
  async categories() {
    const path = `${OFFERS}/categories`;
    const answer = await BLOffersClient.instance.get<Answer<{ categories?: Category[] }>>(path);
    return answer?.data?.categories ?? [];
  },
  async offers(wish) {
    const path = `${OFFERS}/outlets`;
    return (await BLOffersClient.instance.post<Answer<OffersPage>>(path, offersQuery(wish)))?.data ?? {};
  },
  async merchant(id, position) {
    const path = `${OFFERS}/merchants/${encodeURIComponent(id)}`;
    const place = position && { lat: position.latitude, lang: position.longitude };
    const answer = await BLOffersClient.instance.get<Answer<Merchant>>(place ? `${path}/` : path, place);
    return answer?.data;
  },
  async redeem(request) {
    const body = { ...request, platform: PlatformUtils.getPlatform() };
    const path = `${OFFERS}/redeem`;
    const answer = await BLOffersClient.instance.post<Answer<{ success?: boolean }>>(path, body);
    return answer?.data?.success === true;
  },
};
