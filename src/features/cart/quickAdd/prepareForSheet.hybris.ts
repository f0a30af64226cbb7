import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';

/** Loads a recommended product from the search index, because recommendations lack sizes and colours. */
export async function prepareForSheet(product: SearchProduct): Promise<SearchProduct> {
  const { products } = await AlgoliaService.getModularResults({ facetFilters: [`objectID:${product.id}`] });
  if (!products[0]) throw new Error('The search does not know this product');
  return products[0];
}
