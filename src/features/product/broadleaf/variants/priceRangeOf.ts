import { ConfigHelper } from '@/config/ConfigHelper';
import { priceSpan } from '@/utils/priceText';
import type { VariantRecord } from './CatalogueProduct';

/** Household goods cost more in larger sizes: until one is chosen, "AED 249 - 399" is shown. */
export function priceRangeOf(variants: readonly VariantRecord[]): string | undefined {
  if (!ConfigHelper.isHouseholdSizeVariantEnabled()) return undefined;
  const prices = variants.map(({ priceInfo }) => priceInfo?.price?.amount ?? 0);
  const [lowest, highest] = [Math.min(...prices), Math.max(...prices)];
  return lowest > 0 && lowest < highest ? priceSpan(lowest, highest) : undefined;
}
