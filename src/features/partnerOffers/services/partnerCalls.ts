import type { Expected } from '@/api/ApiClient';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { flagOf } from '@/utils/flagOf';
import type { OffersPage, OffersService } from './OffersServiceTypes';

/** The calls that both back ends pass on to the partner's service as they are. Its "lang" is the longitude. */
export const partnerCalls = (
  post: <Data>(tail: string, fields: object, expects?: Expected) => Promise<Data>,
): Pick<OffersService, 'getOffers' | 'redeem'> => ({
  getOffers: ({ position, ...search }) => {
    const place = { lat: position?.latitude, lang: position?.longitude, radius: '' };
    // Offers of higher tiers are included, marked as locked.
    return post<OffersPage>('outlets', { ...search, ...place, is_show_locked: true });
  },
  async redeem(request) {
    const body = { ...request, platform: PlatformUtils.getPlatform() };
    const outcome = await post<{ success?: boolean } | undefined>('redeem', body, 'nothing');
    return flagOf(outcome?.success) !== false;
  },
});
