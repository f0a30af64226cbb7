import { watchCart } from '@/features/cart/state/CartSaga';
import { watchConcept } from '@/features/concept/state/ConceptSaga';
import { watchGetCMSPageData } from '@/features/content/state/HomeSaga';
import { watchProduct } from '@/features/product/state/watchProduct';
import { watchRecommendations } from '@/features/recommendations/state/RecommendationSaga';
import { watchSearch } from '@/features/search/state/SearchSaga';
import { watchUser } from '@/features/session/state/UserSaga';
import { supervise } from '@/store/supervise';
import {
  watchGiftCard,
  watchLoyalty,
  watchNotifications,
  watchOrder,
  watchOvantiPay,
  watchStoreLocator,
} from './laterWatchers';
import { rootWatchers } from './rootWatchers';

/** Watchers for everything that a shopper does in the shop, in the order in which they start. */
export const rootSaga = () =>
  supervise({
    watchCart,
    watchConcept,
    watchGetCMSPageData,
    watchLoyalty,
    watchNotifications,
    watchOrder,
    watchProduct,
    watchRecommendations,
    watchSearch,
    watchStoreLocator,
    watchUser,
    watchGiftCard,
    watchOvantiPay,
    ...rootWatchers,
  });
