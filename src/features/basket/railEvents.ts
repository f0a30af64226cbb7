import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';

const RAILS = {
  like: GAActions.youMayAlsoLikerail,
  freeShipping: GAActions.addToCartFreeShippingRail,
  foreign: GAActions.addToCartInternationalShipRail,
};
export type BasketRail = keyof typeof RAILS;

const tell = (event: string, eventAction: string, eventLabel: string) => {
  if (isHybris) AnalyticsServiceHelper.trackEvent({ event, eventAction, eventLabel });
};

/** What analytics hears of the basket's own rails. */
export const railEvents = {
  added: (rail: BasketRail, code: string) => tell(GAActions.addToBasket, RAILS[rail], code),
  pressed(rail: BasketRail, code: string): void {
    if (rail === 'like') tell(GAEvents.cartForGA, GAActions.recommendationClick, GALabel.youMayAlsoLike);
    else
      tell(RAILS[rail], rail === 'foreign' ? GAActions.productImageClicked : GAActions.productClicked, code);
  },
  /** The engine wants to know whether its advice brought the order up. */
  upsold(): void {
    const eventName = PageTypeEvents.UPSELL_ADD_TO_BASKET;
    if (isHybris)
      StoreProviderService.getStore().dispatch(RecommendationActions.sendABTestEvent({ eventName }));
  },
};
