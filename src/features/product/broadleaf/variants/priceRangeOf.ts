import { ConfigHelper } from '@/config/ConfigHelper';
import { priceSpan } from '@/utils/priceText';
import type { VariantChoice } from './variantChoice';

type Chosen = Pick<VariantChoice, 'productVariant' | 'variantsOfFirstOption'>;

/** Household goods cost more in larger sizes: until one is chosen, "AED 249 - 399" is shown. */
export function priceRangeOf({ productVariant, variantsOfFirstOption }: Chosen): string | undefined {
  if (productVariant || !ConfigHelper.isHouseholdSizeVariantEnabled()) return undefined;
  const prices = variantsOfFirstOption.flatMap(({ priceInfo }) => priceInfo?.price?.amount || []);
  const [lowest, highest] = [Math.min(...prices), Math.max(...prices)];
  return lowest < highest ? priceSpan(lowest, highest) : undefined;
}
