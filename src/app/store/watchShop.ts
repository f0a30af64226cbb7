import { identity } from '@/features/analytics/trackers/identity';
import { watchCart } from '@/features/cart/state/CartSaga';
import { watchConcept } from '@/features/concept/state/ConceptSaga';
import { watchHome } from '@/features/content/state/HomeSaga';
import { watchRecommendations } from '@/features/recommendations/state/RecommendationSaga';
import { watchSearch } from '@/features/search/state/SearchSaga';
import { sessionSteps } from '@/features/session/sessionSteps';
import { watchUser } from '@/features/session/state/UserSaga';
import { onDemand } from '@/store/onDemand';
import { supervise } from '@/store/supervise';
import { engagementProfile } from './engagementProfile';
import { rootWatchers } from './rootWatchers';
import { stepsOfFeatures } from './stepsOfFeatures';

/**
 * Joins the features, and runs the watchers for everything that a shopper does in the shop, in the order in which they
 * start. Rarely used features have the prefix of their actions here, and their code.
 */
export function* watchShop(): Generator {
  sessionSteps.provide(stepsOfFeatures);
  identity.provide(engagementProfile);
  yield* supervise({
    watchCart,
    watchConcept,
    watchHome,
    watchLoyalty: onDemand('Loyalty/', () =>
      import('@/features/loyalty/state/LoyaltySaga').then((code) => code.watchLoyalty),
    ),
    watchNotifications: onDemand('NOTIFICATIONS/', () =>
      import('@/features/inbox/state/NotificationSaga').then((code) => code.watchNotifications),
    ),
    watchOrder: onDemand('Order/', () =>
      import('@/features/orders/state/OrderSaga').then((code) => code.watchOrder),
    ),
    watchRecommendations,
    watchSearch,
    watchUser,
    watchGiftCard: onDemand('GiftCard/', () =>
      import('@/features/giftCards/state/GiftCardSaga').then((code) => code.watchGiftCard),
    ),
    watchOvantiPay: onDemand('OvantiPay/', () =>
      import('@/features/ovantiPay/state/OvantiPaySaga').then((code) => code.watchOvantiPay),
    ),
    ...rootWatchers,
  });
}
