import type { VuePage } from '@/config/accessors/recommendations';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import type { VueModule } from './VueModule';

export interface Shown {
  module: VueModule;
  page: VuePage;
  productId: string;
  correlationId: string;
}

const vueEvent = ({ module, page, productId, correlationId }: Shown, event_name: string) => ({
  source_prodid: productId,
  page_type: page,
  page_name: page,
  recos_served: module.data.length,
  module_id: module.module_id,
  slot_id: module.slot_id,
  module_name: module.module_name,
  event_name,
  correlationId,
});

const gaAction = ({ module, page }: Shown): string =>
  page === 'cat' ? 'clp_vue_rail' : `${page}_${ConfigHelper.getGAEventActionForSlot(module.slot_id)}`;

const engineEvent = (name: string, { module, page }: Shown): string =>
  `${name}_${page.toUpperCase()}_${ConfigHelper.getMonetateEventActionForSlot(module.slot_id)}`;

function placeInRail({ module }: Shown, id: string) {
  const index = module.data.findIndex((product) => product.id === id);
  const { id: strategy_id = '', name: strategy_name = '' } = module.tiles[index] ?? {};
  return { product: module.data[index], position_of_reco: index + 1, strategy_id, strategy_name };
}

/** Vue's record of a product that is added from a rail. */
export function addRecord(shown: Shown, id: string) {
  const { product: _, ...place } = placeInRail(shown, id);
  return { ...vueEvent(shown, 'addToCart'), ...place, source_prodid: id };
}
export type AddRecord = ReturnType<typeof addRecord>;

/** Reports a rail to Vue, the tag manager and the personalisation engine. */
export const vueReports = {
  seen(shown: Shown): void {
    AnalyticsServiceHelper.trackVueEvent(vueEvent(shown, 'recommendationView'));
    report('recommendation_view', gaAction(shown), 'vue');
    RecommendationsService.trackMonetateABTest(engineEvent('IMPRESSION_EVENT', shown));
  },
  pressed(shown: Shown, id: string): void {
    const { product, ...place } = placeInRail(shown, id);
    const price = product?.sale_price || product?.price || '';
    AnalyticsServiceHelper.trackVueEvent({
      ...vueEvent(shown, 'recommendedProductView'),
      ...place,
      dest_prodid: id,
      product_price: String(price),
    });
    report(
      'recommended_product_clicked',
      gaAction(shown),
      shown.page === 'cat' ? String(place.position_of_reco) : 'vue',
    );
    const eventName = shown.page === 'cat' ? 'CLICK_EVENT_CLP' : engineEvent('CLICK_EVENT', shown);
    RecommendationsService.trackMonetateABTest(eventName);
    AnalyticsServiceHelper.trackGa4CustomEvent('select_reco', {
      reco_name: ConfigHelper.getGAEventActionForSlot(shown.module.slot_id),
      reco_page: shown.page === 'pdp' ? 'product_page' : 'cart_page',
      item_id: id,
      index: String(place.position_of_reco),
      item_name: shown.module.module_name,
    });
  },
};
