import { put, select, spawn } from 'redux-saga/effects';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { RailActions } from '@/features/experiments/state/RailActions';
import { Pages } from '@/features/experiments/vocabulary';
import type { ProductDetail } from '@/models/ProductDetail';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { Logger } from '@/utils/Logger';
import { fetchStaticPart, type LoadHandlers, type Steps } from './createProductWatcher';
import { PageProductActions } from './PageProductActions';
import { PageProductSelector } from './PageProductSelector';
import { openingVariant, removeToken } from './productParts';
import type { ProductPayload, ViewOrigin } from './slotActions';
import type { RequestedCodes } from './slotReducer';

function reportView(product: ProductDetail, origin: ViewOrigin): void {
  const { screenName, listID, listName, listType, listQuery, trackBloomreachEvent } = origin;
  AnalyticsServiceHelper.trackProductView({
    previousScreenName: screenName,
    product,
    listID,
    listName,
    listType,
    listQuery,
    trackBloomreachEvent,
    promotionDetails: product.potentialPromotions.map(({ title, code }) => ({ title, code })),
  });
}

/** When the first size is sold out, only the colour's own request tells whether another is in stock. */
const isFirstSoldOut = ({ variants }: ProductDetail): boolean =>
  variants.length > 1 && variants[0].stock?.stockLevel === 0;

/** True when the shown colour must still be loaded: a product's answer only has its first colour. */
function* mustLoadColour(product: ProductDetail): Steps<boolean> {
  const shownCode = yield select(PageProductSelector.currentVariantCode);
  const { variant: requestedCode } = (yield select(PageProductSelector.getRequested)) as RequestedCodes;
  if (requestedCode === shownCode || (yield select(PageProductSelector.getVariantLoading))) return false;
  return shownCode !== openingVariant(product).code || isFirstSoldOut(product);
}

function* loadKeyBenefits(payload: ProductPayload): Steps<void> {
  const { json, error } = yield* fetchStaticPart(payload);
  const { product } = (yield select(PageProductSelector.getRequested)) as RequestedCodes;
  if (!json) Logger.warn('Loading the benefits failed', error);
  else if (product === payload.code) yield put(PageProductActions.keyBenefitsLoaded(json.groupedKeyBenefits));
}

/** Reports the view, and loads recommendations and experiments for the page. */
export const pageLoadHandlers: LoadHandlers = {
  *onLoaded(product, payload) {
    // A product loaded in a single call has no key benefits.
    if (payload.isEnhancedSimplifiedPDPEnabled && (yield select(ExperimentSelector.getPdpApiType)))
      yield spawn(loadKeyBenefits, payload);
    const publicProduct = removeToken(product);
    if (yield* mustLoadColour(product)) {
      const productCode = (yield select(PageProductSelector.currentVariantCode)) as string;
      // The view is reported once: with the shown colour, or without it if that fails to load.
      const callback = ({ status }: { status: boolean }) => {
        if (!status) reportView(publicProduct, payload);
      };
      yield put(PageProductActions.loadVariant({ ...payload, productCode, callback }));
    } else reportView(publicProduct, payload);
    yield put(RailActions.fetchRecommendationsForPDP(publicProduct, payload.isVueRecEnabled));
    const abTestData = { pageType: Pages.PDP, product: publicProduct };
    yield put(ExperimentActions.fetchProductExperiences({ abTestData }));
    if (product.extendedProductCode)
      report(GAEvents.pdp, GAActions.pdpSizeVariantImpression, product.baseProduct);
  },
  onVariantLoaded: (variant, payload) => reportView(removeToken(variant), payload),
};
