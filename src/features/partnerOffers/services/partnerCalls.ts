import type { Expected } from '@/api/ApiClient';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { flagOf } from '@/utils/flagOf';
import type { OffersPage, OffersService } from './OffersServiceTypes';

/** The calls that both back ends pass on to the partner's service as they are. Its "lang" is the longitude. */
export const partnerCalls = (
  post: <Data>(tail: string, fields: object, expects?: Expected) => Promise<{ data: Data }>,
): Pick<OffersService, 'getOffers' | 'redeem'> => ({
  async getOffers({ position, ...search }) {
    const place = { lat: position?.latitude, lang: position?.longitude, radius: '' };
    // Offers of higher tiers are included, marked as locked.
    return (await post<OffersPage>('outlets', { ...search, ...place, is_show_locked: true })).data;
  },
  async redeem(request) {
    const body = { ...request, platform: PlatformUtils.getPlatform() };
    const response = await post<{ success?: boolean } | undefined>('redeem', body, 'nothing');
    // An empty response only says that the request was accepted.
    return Object.keys(response).length === 0 || flagOf(response.data?.success) === true;
  },
});
