import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { getProductOptionsFromUrl, isSEOProductURL } from '@/navigation/links/productLinks';
import type { BLProductParams } from './BLProductParams';

const isAddress = (code: string): boolean => code.includes('/');

/** The articles and numbers under which the page may find its product, the most exact one first. */
export function wantedCodes({ skuId, objectId, productId, code = '' }: BLProductParams) {
  const linked = isAddress(code) ? getProductOptionsFromUrl(code).split('-')[0] : code;
  const isNumber = isAddress(code) && isSEOProductURL(code);
  return {
    skus: [skuId, objectId, !isNumber && linked].filter(Boolean) as string[],
    ids: [productId, isNumber && linked].filter(Boolean) as string[],
  };
}

/** Nothing when the catalogue has no such product; fails when it does not answer. */
export async function loadProduct(params: BLProductParams): Promise<CatalogueProduct | undefined> {
  const { skus, ids } = wantedCodes(params);
  for (const sku of new Set(skus)) {
    const [product] = await BrowseRepository.getProductBySku(sku);
    if (product) return product;
  }
  const [product] = await BrowseRepository.getProductList({ productIds: ids });
  return product;
}
