/*
 * Fetches one product by the route that experiment and configuration select: in one call, in two
 * parallel calls or in two calls one after the other. Failed parts travel as values, so the
 * function can decide from both outcomes whether to merge them, show a preview, start again with
 * one call or throw. It keeps no state, so callers must check for themselves whether a preview or
 * result is still wanted.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { PerformanceReportingHelper } from '@/features/analytics/performance/PerformanceReportingHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { copyWith } from '@/models/model';
import type { ProductDetail } from '@/models/ProductDetail';
import { getState } from '@/store/getState';
import { IPDPDataSource } from '@/utils/constants/catalogue';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { ProductDetailService } from '../services/ProductDetailService';
import { type Json, placeholderOf, readParts } from './productParts';

/**
 * Callers look at json to tell success from failure. The error is kept to be thrown later.
 */
interface Part {
  json?: Json;
  error?: unknown;
}

/** Makes one of the two calls. The other one continues if it fails. */
async function fetchPart(fetchJson: () => Promise<Json>, isDynamic = false): Promise<Part> {
  try {
    return { json: await fetchJson() };
  } catch (error) {
    const facts = error as { apiError?: object; message?: string };
    AnalyticsServiceHelper.trackAPIErrors({ apiError: facts.apiError, apiClientError: facts });
    const report = await PerformanceReportingHelper.getV3PDPApiError(error, isDynamic);
    AnalyticsServiceHelper.trackAPIErrorsPDP(report);
    return { error };
  }
}

const fetchStaticPart = (code: string, hasGroupedBenefits: boolean) =>
  fetchPart(() => ProductDetailService.getStaticProduct(code, hasGroupedBenefits));

const fetchDynamicPart = (code: string) =>
  fetchPart(() => ProductDetailService.getProductDynamic(code), true);

async function fetchInOneCall(code: string, hasGroupedBenefits: boolean): Promise<ProductDetail> {
  // Both calls run together. If only the benefits fail, their part has no json and the product is
  // still returned.
  const [product, { json }] = await Promise.all([
    ProductDetailService.getProduct(code),
    // The one call has no grouped benefits.
    hasGroupedBenefits ? fetchStaticPart(code, true) : ({} as Part),
  ]);
  // Without json nothing is spread and the product's own benefits stay. With json that lacks them,
  // they become an empty list.
  return copyWith(product, {
    pdpDataSource: IPDPDataSource.DYNAMIC,
    ...(json && {
      groupedKeyBenefits: (json.groupedKeyBenefits ?? []) as ProductDetail['groupedKeyBenefits'],
    }),
  });
}

interface Options {
  hasGroupedBenefits: boolean;
  /** Gets the product with name and pictures before price and stock arrive, and when these don't. */
  onPreview: (product: ProductDetail) => void;
}

/** Loads a product: names and pictures, which are the same for everybody, and this shopper's price and stock. */
export async function fetchProduct(
  code: string,
  { hasGroupedBenefits, onPreview }: Options,
): Promise<ProductDetail> {
  if (ExperimentSelector.getPdpApiType(getState())) return fetchInOneCall(code, hasGroupedBenefits);
  const isParallel = ConfigHelper.isPLPPDPParallelEnabled();
  // Started before the names are awaited, or the two calls would run in sequence.
  const parallelPart = isParallel ? fetchDynamicPart(code) : undefined;
  const { json: staticJson } = await fetchStaticPart(code, hasGroupedBenefits);
  if (!isParallel && staticJson && ConfigHelper.getPageLoadOptimizationsConfig().isPDPAPISplitUsageEnabled) {
    onPreview(placeholderOf(staticJson));
    endPerformanceTracking(PerfBreakPoints.PLP_TO_PDP_STATIC);
  }
  // Waits for the call already under way, or else makes it now.
  const { json: dynamicJson, error } = await (parallelPart ?? fetchDynamicPart(code));
  if (isParallel) endPerformanceTracking(PerfBreakPoints.PLP_TO_PDP_PARALLEL);
  // If both parts failed, no preview is given and this part's error is thrown.
  if (!dynamicJson) {
    // After calls in sequence this can be the second preview of the same product, so onPreview
    // must accept being called twice.
    if (staticJson) onPreview(placeholderOf(staticJson));
    throw error;
  }
  // The dynamic part has no names and return rules.
  if (!staticJson) return fetchInOneCall(code, false);
  return readParts(staticJson, dynamicJson, { pdpDataSource: IPDPDataSource.DYNAMIC });
}
