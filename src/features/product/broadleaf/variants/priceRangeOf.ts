import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { VariantRecord } from './CatalogueProduct';

/** Household goods cost more in larger sizes: until one is chosen, "249 - 399" is shown. */
export function priceRangeOf(variants: readonly VariantRecord[]): string | undefined {
  if (!ConfigHelper.isHouseholdSizeVariantEnabled()) return undefined;
  const prices = variants.map(({ priceInfo }) => priceInfo?.price?.amount ?? 0);
  const [lowest, highest] = [Math.min(...prices), Math.max(...prices)];
  if (lowest <= 0 || lowest >= highest) return undefined;
  return I18nService.isRTL ? `${highest} - ${lowest}` : `${lowest} - ${highest}`;
}
