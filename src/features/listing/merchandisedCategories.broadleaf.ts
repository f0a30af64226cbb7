import { ProductDetailRepository } from '@/features/product/services/ProductDetailRepository.broadleaf';
import { askedOnce } from '@/utils/askedOnce';
import type { MerchandisedCategory } from './merchandise';

/** By the code of the category that leads to them. */
export const merchandisedCategories = askedOnce(
  async () =>
    (await ProductDetailRepository.getMerchandisableCategories()) as Partial<
      Record<string, MerchandisedCategory>
    >,
);
