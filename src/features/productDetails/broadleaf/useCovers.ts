import { useState } from 'react';
import { type Cover, coversFor, hasCovers } from '@/features/product/broadleaf/covers';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';

const nothing: Cover[] = [];

/** What is sold to protect the chosen article, and what the shopper takes of it. */
export function useCovers(choice: VariantChoice | undefined) {
  const [wanted, choose] = useState<Cover>();
  const variantId = choice?.productVariant?.id;
  const product = choice && hasCovers() ? choice.productData : undefined;
  const offered = {
    extended: product ? coversFor(product, 'extended', variantId) : nothing,
    care: product ? coversFor(product, 'care', variantId) : nothing,
  };
  const all = [...offered.extended, ...offered.care];
  return {
    offered,
    isOffered: all.length > 0,
    /** What the article chosen meanwhile is not sold with is not taken. */
    chosen: wanted && all.find(({ id }) => id === wanted.id),
    choose,
  };
}
