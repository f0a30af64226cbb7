import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { question, type Row } from '@/features/experiments/state/question';
import { type ProductProof, RailActions } from '@/features/experiments/state/RailActions';
import { proofOf } from './proofOf';

/** Asked for each page of a listing. Every answer counts, because each is about other products. */
export const proofOfListing: Row = question<string[], ProductProof[]>({
  request: RailActions.fetchSocialProofingMessage,
  name: 'Social proof of a listing',
  ask: (codes) => RecommendationsService.engine.getSocialProofingMessageForPLP(codes),
  read: proofOf,
  off: () => [],
  store: (proof) => [RailActions.fetchSocialProofingMessageDone(proof)],
});

/** Asked for the whole basket, so that the newest answer counts. */
export const proofOfBasket: Row = question<string[], ProductProof[]>({
  request: RailActions.fetchBasketSocialProofingMessage,
  name: 'Social proof of the basket',
  ask: (codes) => RecommendationsService.engine.getSocialProofingMessageForBasket(codes),
  read: proofOf,
  off: () => [],
  store: (proof) => [RailActions.fetchBasketSocialProofingMessageDone(proof)],
});
