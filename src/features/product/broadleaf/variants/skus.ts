import { ProductType } from '@/utils/AppConstants';
import type { CatalogueProduct, SizeReference } from './CatalogueProduct';
import {
  attributeOf,
  getDependantVariantsForOption,
  getVariantDisplayOptions,
  isBundle,
  variantValue,
} from './options';

/** Articles, as stock, availability and saved lists know products. */

const distinct = (skus: (string | undefined)[]): string[] => [
  ...new Set(skus.filter((sku): sku is string => Boolean(sku))),
];

export const allSizeReferences = (
  references: CatalogueProduct['referenceProductsDetails'] = {},
): SizeReference[] => Object.values(references ?? {}).flatMap((ofColour) => ofColour ?? []);

export const extractSizeReferenceProductSkus = (
  references: CatalogueProduct['referenceProductsDetails'],
): string[] =>
  distinct(allSizeReferences(references).flatMap(({ sourceProduct, sku }) => [sourceProduct, sku]));

export function getSKUCodesForProduct(product?: CatalogueProduct): string[] {
  if (!product) return [];
  const { sku, variants = [], includedProducts = [], referenceProductsDetails } = product;
  if (isBundle(product) && includedProducts.length > 0) {
    return includedProducts.flatMap(
      ({ type, variant, product: member }) => (type === ProductType.VARIANT ? variant : member)?.sku ?? [],
    );
  }
  if (variants.length === 0) return sku ? [sku] : [];
  return distinct([
    ...variants.map((variant) => variant.sku),
    ...extractSizeReferenceProductSkus(referenceProductsDetails),
  ]);
}

export interface Availability {
  skuCode: string;
  available: boolean;
}

/** What the answer leaves out is there. */
export const isSKUAvailable = (sku: string, availability: readonly Availability[] = []): boolean =>
  availability.find(({ skuCode }) => skuCode === sku)?.available ?? true;

export const isContainCommonSku = (ofList: readonly string[], ofProduct: readonly string[]): boolean =>
  ofProduct.some((sku) => ofList.includes(sku));

/** The colour under which the search index knows the article. */
export function getObjectIdFromVariants(product: CatalogueProduct, sku: string): string | undefined {
  const [parent] = getVariantDisplayOptions(product);
  const variant = product.variants?.find((other) => other.sku === sku);
  return parent && variant && variantValue(variant, attributeOf(parent));
}

/** The articles of one colour. */
export const getSkuListFromVariants = (product: CatalogueProduct, id: string): string[] =>
  distinct(getDependantVariantsForOption(id, product).map(({ sku }) => sku));

export interface ReferencedSku {
  type: string;
  sku: string;
}

export const extractTargetProductSkuCodes = (
  references: readonly ReferencedSku[] | undefined,
  kind: string,
): string[] => distinct((references ?? []).filter(({ type }) => type === kind).map(({ sku }) => sku));
