/*
 * Flattens the engine's social proof into one entry per product, leaving out the control group.
 */
import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import type { ProductProof } from '@/features/experiments/state/RailActions';
import { ActionTypes } from '@/features/experiments/vocabulary';

/** How many other shoppers want the requested products. */
export const proofOf = ({ actions }: MonetateResponse): ProductProof[] =>
  actions
    .filter(({ actionType, isControl }) => actionType === ActionTypes.SOCIAL_PROOFING_DATA && !isControl)
    .flatMap(({ socialProofData }) => {
      // Not every action of this type carries data.
      if (!socialProofData) return [];
      const { products, proofType, lookbackMinutes } = socialProofData;
      // Names the fields one by one, so anything else on a product stays out of the entry.
      return products.map(({ productId, count }) => ({ productId, count, proofType, lookbackMinutes }));
    });
