import { ProductDetailService } from '@/features/product/services/ProductDetailService.broadleaf';
import { askedOnce } from '@/utils/askedOnce';
import type { MerchandisedCategory } from './merchandise';

/** Merchandised subcategories, by the code of their parent. */
export const merchandisedCategories = askedOnce(
  async () =>
    (await ProductDetailService.getMerchandisableCategories()) as Partial<
      Record<string, MerchandisedCategory>
    >,
);
