/*
 * Asks the engine for the products to recommend beside the shopper's lists. The wanted strategy
 * goes out as a custom variable, and the same constant then picks the rail from the answer.
 */
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { engineRequest, type Row } from '@/features/experiments/state/engineRequest';
import { RailActions } from '@/features/experiments/state/RailActions';
import { Pages, RecommendationTypes } from '@/features/experiments/vocabulary';
import { railOfKind } from '../rails';

const { MYLIST_STRATEGY } = RecommendationTypes;

export const myListTable: Row[] = [
  engineRequest<object, ProductRecommendations | null>({
    request: RailActions.getYouMayAlsoLikeProductsForMyList,
    name: 'Products for the lists',
    // Ignores the payload and asks as the home page.
    send: () =>
      RecommendationsService.engine.getABTestingData({
        pageType: Pages.HOME,
        customVariables: [{ variable: 'recommendation', value: MYLIST_STRATEGY }],
      }),
    // isCounted keeps the action and experience ids on the rail. An answer without this rail
    // becomes null, which store passes on.
    read: (answer) =>
      railOfKind(answer, { kind: MYLIST_STRATEGY, title: 'mylistRecommendations', isCounted: true }) ?? null,
    off: () => null,
    keepsOnFailure: true,
    store: (rail) => [RailActions.getYouMayAlsoLikeProductsForMyListDone(rail)],
  }),
];
