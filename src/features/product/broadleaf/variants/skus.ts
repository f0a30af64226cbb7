/*
 * Collects the codes under which stock is asked for, and reads availability and related products
 * by code. skuCodesOf picks the source of the codes: the members of a set, the product itself, or
 * its variants with their separate size products.
 */
import { ProductType } from '@/utils/constants/catalogue';
import { flagOf } from '@/utils/flagOf';
import type { CatalogueProduct, IncludedProduct, SizeReference } from './CatalogueProduct';
import { isBundle } from './options';

/** The skus by which stock, availability and saved lists know a product. */

/** Each code once, without missing ones. */
export const uniqueCodes = (codes: readonly (string | undefined | false)[]): string[] => [
  ...new Set(codes.flatMap((code) => code || [])),
];

export const allSizeReferences = (
  references: CatalogueProduct['referenceProductsDetails'],
): SizeReference[] => Object.values(references ?? {}).flatMap((ofColour) => ofColour ?? []);

/** The article of a set's member. */
export const memberSku = ({ type, variant, product }: IncludedProduct): string | undefined =>
  (type === ProductType.VARIANT ? variant : product)?.sku;

export function skuCodesOf(product: CatalogueProduct): string[] {
  const { sku, variants = [], includedProducts = [], referenceProductsDetails } = product;
  // A set that lists no members goes on like an ordinary product, by its variants or its own sku.
  if (isBundle(product) && includedProducts.length > 0) {
    return includedProducts.flatMap((member) => memberSku(member) ?? []);
  }
  // Size references count only beside variants; a product without them gives its own sku alone.
  if (variants.length === 0) return sku ? [sku] : [];
  // remainingStockOf matches the records of separate sizes by sourceProduct, so without that code
  // they would have no stock.
  return uniqueCodes([
    ...variants.map((variant) => variant.sku),
    ...allSizeReferences(referenceProductsDetails).flatMap((size) => [size.sourceProduct, size.sku]),
  ]);
}

export interface Availability {
  skuCode: string;
  available: boolean;
}

/** Articles missing in the answer are available. */
export const isSKUAvailable = (sku: string, availability: readonly Availability[]): boolean =>
  flagOf(availability.find(({ skuCode }) => skuCode === sku)?.available) ?? true;

export interface ReferencedSku {
  type: string;
  sku: string;
}

export const extractTargetProductSkuCodes = (
  references: readonly ReferencedSku[] | undefined,
  kind: 'COMPLETE_THE_COLLECTION' | 'PLUS_SIZE' | 'REGULAR_SIZE',
): string[] => uniqueCodes((references ?? []).filter(({ type }) => type === kind).map(({ sku }) => sku));
