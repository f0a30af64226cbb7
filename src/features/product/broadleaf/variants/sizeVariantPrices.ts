/*
 * Works out the text for the lowest and highest price of a list of variants, and whether one of
 * them differs from its default price.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { VariantRecord } from './CatalogueProduct';

interface SizeVariantPrices {
  isSizeVariantProduct: boolean;
  sizeVariantPriceRange?: string;
  isSizeVariantOfferApplied?: boolean;
}

const priceOf = ({ priceInfo }: VariantRecord): number => priceInfo?.price?.amount ?? 0;

/** Household goods cost more in larger sizes: until one is chosen, the range of prices is shown. */
export function sizeVariantProductDetails(variants: readonly VariantRecord[]): SizeVariantPrices {
  if (!ConfigHelper.isHouseholdSizeVariantEnabled()) return { isSizeVariantProduct: false };
  const prices = variants.map(priceOf);
  const range = [Math.min(...prices), Math.max(...prices)];
  // Math.min of no variants is Infinity and Math.max is -Infinity, so an empty list fails the test
  // above zero, as a free size does.
  const isRange = range.every((price) => price > 0) && range[0] !== range[1];
  // Prices 10 and 25 read "25 - 10" from right to left.
  if (I18nService.isRTL) range.reverse();
  return {
    isSizeVariantProduct: isRange,
    ...(isRange && { sizeVariantPriceRange: ` ${range.join(' - ')}` }),
    isSizeVariantOfferApplied: variants.some(
      (variant) => priceOf(variant) !== (variant.defaultPrice?.amount ?? 0),
    ),
  };
}
