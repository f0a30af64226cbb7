import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import { CTLConstants } from '@/utils/constants/catalogue';

const PAGE = 20;

/**
 * The next products of a list, in the list's order, and the position after them. Products that are no longer sold are
 * skipped, even if that is a whole page.
 */
export async function listedProducts(
  productIds: readonly string[],
  from: number,
): Promise<{ items: readonly SearchProduct[]; next: number }> {
  const ids = productIds.slice(from, from + PAGE);
  if (ids.length === 0) return { items: [], next: from };
  const { products } = await AlgoliaService.getModularResults({
    facetFilters: ids.map((id) => CTLConstants.objectId + id),
    applyFilters: true,
    isFavAlgoliaRequest: true,
    isMyListAlgoliaRequest: true,
  });
  const byId = new Map(products.map((product) => [product.id, product]));
  const items = ids.flatMap((id) => byId.get(id) ?? []);
  const next = from + ids.length;
  return items.length > 0 ? { items, next } : listedProducts(productIds, next);
}
