import { useState } from 'react';
import { type Cover, coversFor, hasCovers } from '@/features/product/broadleaf/covers';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';

const nothing: Cover[] = [];

/** Warranties and care plans for the chosen article, with the shopper's selection. */
export function useCovers(choice: VariantChoice | undefined) {
  const [selectedCover, choose] = useState<Cover>();
  const variantId = choice?.productVariant?.id;
  const product = choice && hasCovers() ? choice.productData : undefined;
  const offeredCovers = {
    extended: product ? coversFor(product, 'extended', variantId) : nothing,
    care: product ? coversFor(product, 'care', variantId) : nothing,
  };
  const allCovers = [...offeredCovers.extended, ...offeredCovers.care];
  return {
    offeredCovers,
    isOffered: allCovers.length > 0,
    /** Drops a cover that isn't sold with the new article. */
    chosenCover: selectedCover && allCovers.find(({ id }) => id === selectedCover.id),
    choose,
  };
}
