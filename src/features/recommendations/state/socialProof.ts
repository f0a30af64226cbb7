import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { engineRequest, type Row } from '@/features/experiments/state/engineRequest';
import { type ProductProof, RailActions } from '@/features/experiments/state/RailActions';
import { proofOf } from './proofOf';

/** Asked for each page of a listing. Every answer counts, because each is about other products. */
export const proofOfListing: Row = engineRequest<string[], ProductProof[]>({
  request: RailActions.fetchSocialProofingMessage,
  name: 'Social proof of a listing',
  send: (codes) => RecommendationsService.engine.getSocialProofingMessageForPLP(codes),
  read: proofOf,
  off: () => [],
  store: (proof) => [RailActions.fetchSocialProofingMessageDone(proof)],
});

/** Asked for the whole basket, so that the newest answer counts. */
export const proofOfBasket: Row = engineRequest<string[], ProductProof[]>({
  request: RailActions.fetchBasketSocialProofingMessage,
  name: 'Social proof of the basket',
  send: (codes) => RecommendationsService.engine.getSocialProofingMessageForBasket(codes),
  read: proofOf,
  off: () => [],
  store: (proof) => [RailActions.fetchBasketSocialProofingMessageDone(proof)],
});
