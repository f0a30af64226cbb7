import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { variable } from '@/features/experiments/services/customVariables';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { RailActions } from '@/features/experiments/state/RailActions';
import { Pages } from '@/features/experiments/vocabulary';
import type { ProductLoader } from '@/features/product/hybris/createProductLoader';
import { removeToken } from '@/features/product/hybris/productParts';
import type { ProductDetail } from '@/models/ProductDetail';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import type { ProductParams } from '../ProductParams';

function reportView(product: ProductDetail, { fromScreen, pageInfoGa4 }: ProductParams): void {
  const { listId: listID, ...list } = pageInfoGa4 ?? {};
  AnalyticsServiceHelper.trackProductView({
    previousScreenName: fromScreen,
    product: removeToken(product),
    listID,
    ...list,
    trackBloomreachEvent: true,
    promotionDetails: product.potentialPromotions.map(({ title, code }) => ({ title, code })),
  });
}

/** Loads a colour and reports that it was viewed. */
export async function loadColour(loader: ProductLoader, code: string, params: ProductParams) {
  const outcome = await loader.loadColour(code);
  const { variant } = loader.get();
  if (outcome === 'loaded' && variant) reportView(variant, params);
  return outcome;
}

/** Asks the engine about the page of a product, again for each area: deliveries to some are faster. */
export function loadExperiences(product: ProductDetail): void {
  const area = AreaSelectionSelector.getAreaName(getState());
  const abTestData = {
    pageType: Pages.PDP,
    product: removeToken(product),
    customVariables: area ? [variable('Area Name', area)] : [],
  };
  dispatch(ExperimentActions.fetchProductExperiences({ abTestData }));
}

/** Reports the view, and loads recommendations and experiments for the page. */
export function handleLoadedProduct(
  loader: ProductLoader,
  product: ProductDetail,
  params: ProductParams,
): void {
  const { variant } = loader.get();
  if (variant && loader.isColourMissing()) {
    // The view is reported once: with the shown colour, or without it if that fails to load.
    loadColour(loader, variant.code, params).then((outcome) => {
      if (outcome === 'failed') reportView(product, params);
    });
  } else reportView(product, params);
  const isVueOn = ExperimentSelector.isVueRecommendationEnabled(getState());
  dispatch(RailActions.fetchRecommendationsForPDP(removeToken(product), isVueOn));
  loadExperiences(product);
  if (product.extendedProductCode) report('pdp', 'pdp_size_variant_impression', product.baseProduct);
}
