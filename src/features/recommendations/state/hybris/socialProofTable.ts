/*
 * Asks how much the products of a listing or of the basket are in demand with other shoppers. Both
 * rows take product codes, share one reader and differ in the engine call and in the action that
 * stores the result. The reader skips the control group.
 */
import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { question, type Row } from '@/features/experiments/state/question';
import { type ProductProof, RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { ActionTypes } from '@/features/experiments/vocabulary';

const proofOf = ({ actions }: MonetateResponse): ProductProof[] =>
  actions
    .filter(({ actionType, isControl }) => actionType === ActionTypes.SOCIAL_PROOFING_DATA && !isControl)
    .flatMap(({ socialProofData }) => {
      // Actions of this type may come without data and then add no entry.
      if (!socialProofData) return [];
      const { products, proofType, lookbackMinutes } = socialProofData;
      // Repeats the action's type and period on each of its products, so that an entry can be read
      // alone. An action with three products gives three entries.
      return products.map((product) => ({ ...product, proofType, lookbackMinutes }));
    });

export const socialProofTable: Row[] = [
  question<string[], ProductProof[]>({
    request: RecommendationActions.fetchSocialProofingMessage,
    name: 'Social proof of a listing',
    ask: (codes) => RecommendationsService.engine.getSocialProofingMessageForPLP(codes),
    read: proofOf,
    off: () => [],
    store: (proof) => [RecommendationActions.fetchSocialProofingMessageDone(proof)],
  }),
  question<string[], ProductProof[]>({
    request: RecommendationActions.fetchBasketSocialProofingMessage,
    name: 'Social proof of the basket',
    ask: (codes) => RecommendationsService.engine.getSocialProofingMessageForBasket(codes),
    read: proofOf,
    off: () => [],
    store: (proof) => [RecommendationActions.fetchBasketSocialProofingMessageDone(proof)],
  }),
];
