import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';

/** The article and its sizes. */
export const skusOf = ({ sku, size }: SearchProduct): string[] => [sku, ...size.map(({ code }) => code)];

/** The search has one entry for each colour, found by the colour's id or the sku of any of its articles. */
export const hasCode = (product: SearchProduct, productCode: string): boolean =>
  product.id === productCode || skusOf(product).includes(productCode);

/** Products in the requested order. Those unknown to the search are left out. */
export async function findProducts(codes: readonly string[]): Promise<SearchProduct[]> {
  if (codes.length === 0) return [];
  const facetFilters = codes.flatMap((code) => [`objectID:${code}`, `skuList:${code}`]);
  const { products } = await AlgoliaService.getProductsById({ facetFilters });
  const foundProducts = codes.flatMap((code) => products.find((product) => hasCode(product, code)) ?? []);
  return [...new Set(foundProducts)];
}
