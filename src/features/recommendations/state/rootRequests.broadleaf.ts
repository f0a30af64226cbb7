/*
 * Describes how the basket's question is sent to Monetate and how its answer reaches the store.
 * The answer is read into two rails, and each becomes its own action, tagged with the code of the
 * basket that was asked about. Undefined means that the answer had no such rail, while null clears
 * it.
 */
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import type { BasketEntry } from '@/features/experiments/services/cartLines';
import { MonetateService } from '@/features/experiments/services/MonetateService.broadleaf';
import { engineRequest, type Row } from '@/features/experiments/state/engineRequest';
import { basketCodeOf, RailActions } from '@/features/experiments/state/RailActions';
import { RecommendationTypes } from '@/features/experiments/vocabulary';
import { isRail, railFrom, railOfKind } from './rails';

const { BASKET_FILLERS, YOU_MAY_ALSO_LIKE } = RecommendationTypes;
type Rail = ProductRecommendations | null;

/** Requests to the engine that only this root makes, or makes differently. */
export const rootRequests: Row[] = [
  engineRequest<BasketEntry[], { youMayAlsoLike?: Rail; fillers?: Rail }>({
    request: RailActions.getYouMayAlsoLikeProductsForBasket,
    name: 'Rails of the basket',
    send: (entries) => MonetateService.getYouMayAlsoLikeProductsForBasketScreen(entries),
    read(answer) {
      // The control group sees this rail, too, and the engine may give it another name.
      const rails = answer.actions.filter((action) => isRail(action) && action.component !== BASKET_FILLERS);
      // Prefers the rail with the expected name, then takes the first other one that is no basket
      // filler. Without either it is undefined, and `store` sends nothing for it.
      const likedRail = rails.find(({ component }) => component === YOU_MAY_ALSO_LIKE) ?? rails[0];
      const rail = { kind: YOU_MAY_ALSO_LIKE, title: 'youMayAlsoLike', isCounted: true } as const;
      return {
        youMayAlsoLike: likedRail && railFrom(likedRail, rail),
        fillers: railOfKind(answer, { kind: BASKET_FILLERS, title: 'youMayAlsoLike' }),
      };
    },
    // Null and not undefined: it passes both checks in `store`, so two actions go out and empty
    // both rails.
    off: () => ({ youMayAlsoLike: null, fillers: null }),
    // A rail that is missing in the answer stays unchanged.
    store: ({ youMayAlsoLike, fillers }, _lines, action) => [
      ...(youMayAlsoLike === undefined
        ? []
        : [RailActions.getYouMayAlsoLikeProductsForBasketDone(youMayAlsoLike, basketCodeOf(action))]),
      ...(fillers === undefined ? [] : [RailActions.getBasketFillersDone(fillers, basketCodeOf(action))]),
    ],
  }),
];
