import { report } from '@/features/analytics/services/report';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';

const RAILS = {
  like: GAActions.youMayAlsoLikerail,
  freeShipping: GAActions.addToCartFreeShippingRail,
  foreign: GAActions.addToCartInternationalShipRail,
};
export type BasketRail = keyof typeof RAILS;

const notifyEngine = (eventName: string) => {
  if (isHybris) RecommendationsService.trackMonetateABTest(eventName);
};

export const railEvents = {
  trackAdd(rail: BasketRail, code: string): void {
    if (isHybris) report(GAActions.addToBasket, RAILS[rail], code);
  },
  trackPress(rail: BasketRail, code: string): void {
    if (!isHybris) return;
    if (rail === 'like') {
      report(GAEvents.cartForGA, GAActions.recommendationClick, GALabel.youMayAlsoLike);
      notifyEngine(PageTypeEvents.YOU_MAY_LIKE_EVENT_CART + PlatformUtils.getPlatformWithUnderscore());
    } else
      report(
        RAILS[rail],
        rail === 'foreign' ? GAActions.productImageClicked : GAActions.productClicked,
        code,
      );
  },
  /** The recommendation engine measures whether it has raised the order value. */
  trackUpsellAdd: () => notifyEngine(PageTypeEvents.UPSELL_ADD_TO_BASKET),
};
