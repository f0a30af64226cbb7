import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import type { ProductProof } from '@/features/experiments/state/RecommendationActions';
import { ActionTypes } from '@/features/experiments/vocabulary';

/** How much the products that the engine was asked about are wanted. */
export const proofOf = ({ actions }: MonetateResponse): ProductProof[] =>
  actions
    .filter(({ actionType, isControl }) => actionType === ActionTypes.SOCIAL_PROOFING_DATA && !isControl)
    .flatMap(({ socialProofData }) => {
      if (!socialProofData) return [];
      const { products, proofType, lookbackMinutes } = socialProofData;
      return products.map((product) => ({ ...product, proofType, lookbackMinutes }));
    });
