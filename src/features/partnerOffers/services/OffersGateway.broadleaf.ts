import { serviceClient } from '@/api/broadleaf/clients';
import { LocaleService } from '@/i18n/LocaleService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import type { Category, OffersGateway as Gateway, Merchant, OffersPage } from './OffersGatewayTypes';
import { offersQuery } from './offersQuery';

const BLOffersClient = serviceClient('loyalty');
/** The partner's `lang` parameter is a longitude. */
const inLanguage = () => ({ headers: { 'Accept-Language': LocaleService.current().language } });
const OFFERS = 'api/loyalty/ovantioffers';

interface Answer<Data> {
  data?: Data;
}

export const OffersGateway: Gateway = {
  async categories() {
    const path = `${OFFERS}/categories`;
    const answer = await BLOffersClient.get<Answer<{ categories?: Category[] }>>(
      path,
      undefined,
      inLanguage(),
    );
    return answer?.data?.categories ?? [];
  },
  async offers(wish) {
    const path = `${OFFERS}/outlets`;
    return (
      (await BLOffersClient.post<Answer<OffersPage>>(path, offersQuery(wish), undefined, inLanguage()))
        ?.data ?? {}
    );
  },
  async merchant(id, position) {
    const path = `${OFFERS}/merchants/${encodeURIComponent(id)}`;
    const place = position && { lat: position.latitude, lang: position.longitude };
    const answer = await BLOffersClient.get<Answer<Merchant>>(place ? `${path}/` : path, place, inLanguage());
    return answer?.data;
  },
  async redeem(request) {
    const body = { ...request, platform: PlatformUtils.getPlatform() };
    const path = `${OFFERS}/redeem`;
    const answer = await BLOffersClient.post<Answer<{ success?: boolean }>>(
      path,
      body,
      undefined,
      inLanguage(),
    );
    return answer?.data?.success === true;
  },
};
