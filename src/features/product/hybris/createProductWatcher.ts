/*
 * Builds the saga that fills one slot of the store, working only through the actions and selectors
 * that the slot passes in. A product comes from one call or from two merged parts, is stored, is
 * given to the handlers and then has its live stock requested. A colour takes a similar path, with
 * its prices loaded in between. Requests may overlap, so the latest requested codes are kept in
 * the store and compared after a wait, before a product or its names are stored. An outdated
 * request still runs to its end.
 */
import { all, call, put, select, takeEvery } from 'redux-saga/effects';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PerformanceReportingHelper } from '@/features/analytics/performance/PerformanceReportingHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import type { ProductDetail } from '@/models/ProductDetail';
import { messageOf, request } from '@/store/request';
import { IPDPDataSource } from '@/utils/constants/catalogue';
import { Logger } from '@/utils/Logger';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import type { PricePromotion } from '../models/PricePromotion';
import { ProductDetailService } from '../services/ProductDetailService';
import { fetchLiveStock } from './liveStock';
import { mergeParts, openingVariant, placeholderOf } from './productParts';
import type { ProductPayload, SlotActions, StockLevel, VariantPayload } from './slotActions';
import type { Json, RequestedCodes } from './slotReducer';

/**
 * What a plain yield returns is unknown and needs a cast. Only the result of a yield* keeps its
 * type.
 */
export type Steps<Result = unknown> = Generator<unknown, Result, unknown>;

/** A slot of the store with its selectors. */
interface ProductSlot {
  actions: SlotActions;
  /**
   * The codes asked for last, which decide whether an answer is still wanted.
   */
  getRequested: (state: RootState) => RequestedCodes;
  getProduct: (state: RootState) => ProductDetail | null;
  getSelectedVariant: (state: RootState) => ProductDetail | null;
}

/** Steps after a product or variant has loaded. */
export interface LoadHandlers {
  /**
   * Runs once the product is in the store. It may wait for other effects, and its failure is only
   * logged.
   */
  onLoaded?: (product: ProductDetail, payload: ProductPayload) => Steps;
  /**
   * A plain function, called after the prices have arrived or failed, with the variant as the
   * store holds it by then.
   */
  onVariantLoaded?: (variant: ProductDetail, payload: VariantPayload) => void;
}

/** A failure in these steps must not fail the product's request. */
function* runSafely(steps: Steps): Steps<void> {
  try {
    yield* steps;
  } catch (error) {
    Logger.warn('A step beside the product failed', error);
  }
}

/**
 * The outcome of a call as a value. A part without json counts as failed, which is what the
 * callers test.
 */
interface Part {
  json?: Json;
  error?: unknown;
}

/**
 * An empty code throws before any request is made, and so ends as an ordinary failed load.
 */
const requireCode = (code: string | undefined): string => {
  if (!code) throw new Error(apiErrorMessage());
  return code;
};

function* reportProductFailure(error: unknown, isDynamic: boolean): Steps<void> {
  const facts = error as { apiError?: object; message?: string };
  AnalyticsServiceHelper.trackAPIErrors({ apiError: facts.apiError, apiClientError: facts });
  // The report is waited for, so a failed part is returned only after it has been reported.
  const report = (yield call(PerformanceReportingHelper.getV3PDPApiError, error, isDynamic)) as object;
  AnalyticsServiceHelper.trackAPIErrorsPDP(report);
}

/** Makes one of the two calls. The other one continues if it fails. */
function* fetchPart(fetchJson: () => Promise<Json>, isDynamic = false): Steps<Part> {
  try {
    return { json: (yield call(fetchJson)) as Json };
  } catch (error) {
    yield* reportProductFailure(error, isDynamic);
    return { error };
  }
}

/**
 * The request is passed as a function so that it starts inside the try block, where an error
 * thrown at once is caught too.
 */
export const fetchStaticPart = ({ code, isEnhancedSimplifiedPDPEnabled }: ProductPayload) =>
  fetchPart(() => ProductDetailService.getStaticProduct(code, isEnhancedSimplifiedPDPEnabled));

const fetchDynamicPart = ({ code }: ProductPayload) =>
  fetchPart(() => ProductDetailService.getProductDynamic(code), true);

/** Creates the watcher that loads a product, its variants and their stock into a slot. */
export function createProductWatcher(
  { actions, getRequested, getProduct, getSelectedVariant }: ProductSlot,
  handlers: LoadHandlers = {},
) {
  // Selects from the store at each call, so the result holds only until the next wait and has to
  // be asked for again after it.
  function* isRequested(what: keyof RequestedCodes, code: string): Steps<boolean> {
    return ((yield select(getRequested)) as RequestedCodes)[what] === code;
  }

  function* loadWhole({ code }: ProductPayload): Steps<ProductDetail> {
    const product = (yield call(ProductDetailService.getProduct, code)) as ProductDetail;
    // Gives the product the same mark as one merged from two parts, so the store does not show
    // which way it came.
    product.pdpDataSource = IPDPDataSource.DYNAMIC;
    return product;
  }

  /** Shows name and pictures before price and stock arrive, unless the product is already shown. */
  function* showStaticPart(json: Json, code: string): Steps<void> {
    // The code is checked first because another product may have been requested while the names
    // were loading.
    if (!(yield* isRequested('product', code)) || (yield select(getProduct))) return;
    const placeholder = placeholderOf(json);
    // Uses the same action as the complete product, which later replaces the placeholder.
    yield put(actions.loaded(placeholder, openingVariant(placeholder), code));
  }

  function* fetchBothParts(payload: ProductPayload): Steps<[Part, Part]> {
    if (ConfigHelper.isPLPPDPParallelEnabled()) {
      // A failed call comes back as a part with an error. If it threw instead, this effect would
      // end at once and the other answer would be lost.
      const parts = (yield all([call(fetchStaticPart, payload), call(fetchDynamicPart, payload)])) as [
        Part,
        Part,
      ];
      endPerformanceTracking(PerfBreakPoints.PLP_TO_PDP_PARALLEL);
      return parts;
    }
    const staticPart = yield* fetchStaticPart(payload);
    if (staticPart.json && ConfigHelper.getPageLoadOptimizationsConfig().isPDPAPISplitUsageEnabled) {
      yield* showStaticPart(staticPart.json, payload.code);
      endPerformanceTracking(PerfBreakPoints.PLP_TO_PDP_STATIC);
    }
    // Price and stock are requested even if the names failed, since the caller needs both outcomes
    // to decide.
    return [staticPart, yield* fetchDynamicPart(payload)];
  }

  function* loadInParts(payload: ProductPayload): Steps<ProductDetail> {
    const [staticPart, dynamicPart] = yield* fetchBothParts(payload);
    // Tested before the static part, so when both have failed the error of this one is reported
    // and no further call is made.
    if (!dynamicPart.json) {
      // Needed after parallel calls, which show no names on the way. After calls in sequence the
      // names may be there already, and then this does nothing.
      if (staticPart.json) yield* showStaticPart(staticPart.json, payload.code);
      throw dynamicPart.error;
    }
    // If the static part failed, loads the whole product: the dynamic part has no names and return rules.
    if (!staticPart.json) return yield* loadWhole(payload);
    const product = mergeParts(staticPart.json, dynamicPart.json);
    product.pdpDataSource = IPDPDataSource.DYNAMIC;
    return product;
  }

  const loadProduct = request(actions.load, {
    isPublic: true,
    *call(payload): Steps<ProductDetail> {
      requireCode(payload.code);
      const isOneCall = Boolean(yield select(ExperimentSelector.getPdpApiType));
      // The yield* covers the whole choice, so whichever generator is picked is run here and its
      // errors reach this request.
      return yield* isOneCall ? loadWhole(payload) : loadInParts(payload);
    },
    failure: (message, payload) => actions.failed(message, payload.code),
    *after(product, payload) {
      // Drops an outdated product without failing its request: if A and then B are asked for, a
      // late A ends here.
      if (!(yield* isRequested('product', payload.code))) return;
      yield put(actions.loaded(product, openingVariant(product), payload.code));
      if (handlers.onLoaded) yield* runSafely(handlers.onLoaded(product, payload));
    },
    *afterCallback(product, payload) {
      // Checked again because the handlers may have waited, and the shopper may have moved on to
      // another product.
      if (product.atpEnable && (yield* isRequested('product', payload.code)))
        yield put(actions.loadStock('product'));
    },
  });

  /** Loads the prices. The colour can be chosen before they arrive. */
  function* loadPrices(code: string): Steps<void> {
    try {
      const prices = yield call(ProductDetailService.getPricePromotionData, code);
      yield put(actions.pricesLoaded(prices as PricePromotion, code));
    } catch (error) {
      // A separate action, so missing prices do not turn the loaded colour into a failed one.
      yield put(actions.pricesFailed(messageOf(error), code));
    }
  }

  const loadVariant = request(actions.loadVariant, {
    isPublic: true,
    call: ({ productCode }) => ProductDetailService.getVariantDetails(requireCode(productCode)),
    success: (variant, { productCode }) => actions.variantLoaded(variant, productCode),
    failure: (message, payload) => actions.variantFailed(message, payload.productCode),
    *after(_, payload) {
      const { productCode } = payload;
      // Saves the price request for a colour that has been replaced meanwhile.
      if (!(yield* isRequested('variant', productCode))) return;
      yield* loadPrices(productCode);
      // Read from the store, not taken from the answer, because the prices have been stored since.
      const variant = (yield select(getSelectedVariant)) as ProductDetail | null;
      if (variant?.atpEnable) yield put(actions.loadStock('variant'));
      if (variant && handlers.onVariantLoaded && (yield* isRequested('variant', productCode))) {
        handlers.onVariantLoaded(variant, payload);
      }
    },
  });

  /** Loads the current stock. It is stored by article, even if another one is shown by then. */
  const loadStock = request(actions.loadStock, {
    isPublic: true,
    *call(of): Steps<StockLevel[]> {
      const read = of === 'variant' ? getSelectedVariant : getProduct;
      const product = (yield select(read)) as ProductDetail | null;
      // Stops before the service is called. The stock that came with the product then stays as it
      // is.
      if (!product?.sviAccessToken.accessToken) throw new Error('The product came without its key');
      const levels = (yield call(fetchLiveStock, product)) as StockLevel[];
      // An empty answer counts as a failure, so that it is not stored as if it were news about the
      // stock.
      if (levels.length === 0) throw new Error('No Stock Data received from SVI API');
      return levels;
    },
    success: (levels) => actions.stockLoaded(levels),
  });

  return function* watchSlot(): Generator {
    // With takeLatest a new load would cancel the one before, and its callback might never be
    // called.
    yield takeEvery(actions.load, loadProduct);
    yield takeEvery(actions.loadVariant, loadVariant);
    yield takeEvery(actions.loadStock, loadStock);
  };
}
