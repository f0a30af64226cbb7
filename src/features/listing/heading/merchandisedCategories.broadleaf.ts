import { ProductDetailService } from '@/features/product/services/ProductDetailService.broadleaf';
import { askedOnce } from '@/utils/askedOnce';
import type { MerchandisedCategory } from './merchandise';

/** Categories below each category, by its code. */
export const merchandisedCategories = askedOnce(
  async () =>
    (await ProductDetailService.getMerchandisableCategories()) as Partial<
      Record<string, MerchandisedCategory>
    >,
);
