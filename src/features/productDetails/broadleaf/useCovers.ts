import { useState } from 'react';
import { type Cover, coversFor, hasCovers } from '@/features/product/broadleaf/covers';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';

/** Warranties and care plans for the chosen article, with the shopper's selection. */
export function useCovers(choice: VariantChoice | undefined) {
  const [selectedCover, choose] = useState<Cover>();
  const variantId = choice?.productVariant?.id;
  const product = choice && hasCovers() ? choice.productData : undefined;
  const offeredCovers = {
    extended: product ? coversFor(product, 'extended', variantId) : [],
    care: product ? coversFor(product, 'care', variantId) : [],
  };
  const allCovers = [...offeredCovers.extended, ...offeredCovers.care];
  return {
    offeredCovers,
    isOffered: allCovers.length > 0,
    /** Another article keeps the cover only if the shop says that it has it, too. */
    chosenCover:
      selectedCover &&
      allCovers.find(
        ({ id, offeredFor }) => id === selectedCover.id && offeredFor === selectedCover.offeredFor,
      ),
    choose,
  };
}
