import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import { CTLConstants } from '@/utils/constants/catalogue';
import type { ListingPage } from '@/utils/listingLoader';

const PAGE = 20;

/** A page of a list's products, in the list's order. What the shop no longer has is left out. */
export async function listedProducts(
  productIds: readonly string[],
  page: number,
): Promise<ListingPage<SearchProduct>> {
  const ids = productIds.slice(page * PAGE, (page + 1) * PAGE);
  if (ids.length === 0) return { items: [], totalHits: productIds.length };
  const { products } = await AlgoliaService.getModularResults({
    facetFilters: ids.map((id) => CTLConstants.objectId + id),
    applyFilters: true,
    isFavAlgoliaRequest: true,
    isMyListAlgoliaRequest: true,
  });
  const byId = new Map(products.map((product) => [product.id, product]));
  return { items: ids.flatMap((id) => byId.get(id) ?? []), totalHits: productIds.length };
}
