import type { SellerInfo } from '@/features/search/models/AlgoliaCategoryResponse';
import { I18nService } from '@/i18n/I18nService';
import type { ActiveFacet } from '@/models/FilterKeys';
import { isHybris } from '@/root';

/** The banner of the only seller in the list; empty for several sellers, or one without a banner. */
export function sellerBannerOf(info: SellerInfo | undefined, active: readonly ActiveFacet[]): string {
  if (!isHybris) return '';
  const language = I18nService.isRTL ? 'ar' : 'en';
  const [seller, ...otherSellers] = active.filter(({ key }) => key === `concept.${language}`);
  if (!seller || otherSellers.length > 0) return '';
  return info?.sellers?.[language]?.find(({ sellerName }) => sellerName === seller.value)?.banner ?? '';
}
