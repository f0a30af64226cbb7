import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import type { OpenList } from '../models/SavedList';

const PAGE = 20;

/** Broadleaf's lists hold an article's sku and the id of its tile, which is the colour's id or the sku again. */
const NAMES = isHybris ? ['objectID'] : ['objectID', 'skuList'];

export const isListedAs = ({ id, sku, skuList }: SearchProduct, ids: readonly string[]): boolean =>
  ids.some((one) => one === id || one === sku || skuList.includes(one));

/**
 * The next products of a list, in the list's order, and the position after them. Products that are no longer sold are
 * skipped, even if that is a whole page.
 */
export async function loadListedProducts(
  productIds: OpenList['productIds'],
  from: number,
): Promise<{ items: readonly SearchProduct[]; next: number }> {
  const pageIds = productIds.slice(from, from + PAGE);
  if (pageIds.length === 0) return { items: [], next: from };
  const { products } = await AlgoliaService.getProductsById({
    facetFilters: [...new Set(pageIds.flat())].flatMap((id) => NAMES.map((name) => `${name}:${id}`)),
    applyFilters: true,
    isOwnList: true,
  });
  const foundProducts = new Set<SearchProduct>();
  for (const ids of pageIds) {
    const product = products.find((one) => isListedAs(one, ids));
    // Of several sizes the newest counts.
    if (!product || foundProducts.has(product)) continue;
    const savedSku = product.skuList.find((sku) => ids.includes(sku)) ?? product.sku;
    product.isSizeChosen = savedSku !== product.sku;
    product.sku = savedSku;
    foundProducts.add(product);
  }
  const next = from + pageIds.length;
  return foundProducts.size > 0 ? { items: [...foundProducts], next } : loadListedProducts(productIds, next);
}
