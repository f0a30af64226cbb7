import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';

/** A recommended product with the sizes and colours that the engine doesn't tell. */
export async function loadFullProduct(product: SearchProduct): Promise<SearchProduct> {
  const { products } = await AlgoliaService.getModularResults({ facetFilters: [`objectID:${product.id}`] });
  if (!products[0]) throw new Error('The search does not know this product');
  return products[0];
}
