import { ProductDetailService } from '@/features/product/services/ProductDetailService.broadleaf';
import { cachedRequest } from '@/utils/cachedRequest';
import type { MerchandisedCategory } from './merchandise';

/** Merchandised subcategories, by the code of their parent. */
export const loadMerchandisedCategories = cachedRequest(
  async () =>
    (await ProductDetailService.getMerchandisableCategories()) as Partial<
      Record<string, MerchandisedCategory>
    >,
);
