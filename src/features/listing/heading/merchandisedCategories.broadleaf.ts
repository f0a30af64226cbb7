import { ProductDetailRepository } from '@/features/product/services/ProductDetailRepository.broadleaf';
import { askedOnce } from '@/utils/askedOnce';
import type { MerchandisedCategory } from './merchandise';

/** Categories below each category, by its code. */
export const merchandisedCategories = askedOnce(
  async () =>
    (await ProductDetailRepository.getMerchandisableCategories()) as Partial<
      Record<string, MerchandisedCategory>
    >,
);
