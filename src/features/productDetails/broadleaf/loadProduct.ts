import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { uniqueCodes } from '@/features/product/broadleaf/variants/skus';
import { getProductOptionsFromUrl, isSEOProductURL } from '@/navigation/links/productLinks';
import { PerfAPIBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import type { ProductParams } from '../ProductParams';

const { API_GET_PRODUCT_BY_SKU, API_GET_PRODUCT_BY_ID } = PerfAPIBreakPoints;

/** The number at the beginning of a code with options, such as "1234-black-128". */
const numberInCode = (code = ''): string => code.split('-')[0];

/** Codes by which the product can be found, the most exact one first, with the options in the link. */
export function productCodes({ skuId, objectId, productId, code = '', urlProductOption }: ProductParams) {
  const isAddress = code.includes('/');
  const linkedCode = isAddress ? getProductOptionsFromUrl(code) : code;
  const isNumber = isAddress && isSEOProductURL(code);
  const skus = uniqueCodes([skuId, objectId, !isNumber && linkedCode]);
  // Links to products without colours have the product's id where others have a sku.
  const ids = uniqueCodes([
    productId,
    numberInCode(productId),
    isNumber && numberInCode(linkedCode),
    ...skus,
  ]);
  return {
    skus,
    ids,
    /** The colour or article that was meant. */
    id: [...skus, ...ids][0] ?? '',
    urlProductOption: urlProductOption ?? (isNumber ? linkedCode : undefined),
  };
}

/** Resolves with nothing when the catalogue has no such product; fails when it doesn't answer. */
export async function loadProduct(params: ProductParams): Promise<CatalogueProduct | undefined> {
  const { skus, ids } = productCodes(params);
  for (const sku of skus) {
    const [product] = await timed(API_GET_PRODUCT_BY_SKU, () => BrowseRepository.getProductBySku(sku));
    if (product) return product;
  }
  const [product] = await timed(API_GET_PRODUCT_BY_ID, () => BrowseRepository.getProductList(ids));
  return product;
}
