import { report } from '@/features/analytics/services/report';
import type { SheetChoice } from '@/features/cart/quickAdd/quickAddSheet';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';

const RAILS = {
  like: 'you_may_also_like_rail',
  freeShipping: 'add_to_cart_free_shipping_rail',
  foreign: 'add_to_cart_international_shipping_rail',
};
export type BasketRail = keyof typeof RAILS;

const notifyEngine = (eventName: string) => {
  if (isHybris) RecommendationsService.trackMonetateABTest(eventName);
};

export const railEvents = {
  /** `choice` was made in the sheet, if it opened. */
  trackAdd(rail: BasketRail, code: string, choice?: SheetChoice): void {
    if (!isHybris) return;
    if (rail === 'foreign' && choice?.colour) report('add_to_basket', 'color_clicked', choice.colour);
    if (rail === 'foreign' && choice?.size) report('add_to_basket', 'size_clicked', choice.size);
    const isChosen = rail === 'freeShipping' && choice !== undefined;
    report('add_to_basket', isChosen ? 'free_shipping_popup' : RAILS[rail], code);
  },
  trackPress(rail: BasketRail, code: string): void {
    if (!isHybris) return;
    if (rail === 'like') {
      report('cart_for_ga', 'recommendation_click', 'you_may_also_like');
      notifyEngine(PageTypeEvents.YOU_MAY_LIKE_EVENT_CART + PlatformUtils.getPlatformWithUnderscore());
    } else report(RAILS[rail], rail === 'foreign' ? 'product_image_clicked' : 'product_clicked', code);
  },
  /** The recommendation engine measures whether it has raised the order value. */
  trackUpsellAdd: () => notifyEngine(PageTypeEvents.UPSELL_ADD_TO_BASKET),
};
