import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import type { ProductDetail } from '@/models/ProductDetail';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

/** Reports each viewed colour of a product once, and stores the product for the home page's recommendations. */
export function useRecordViews(product: ProductDetail | undefined, variant: ProductDetail | undefined): void {
  const store = useStore<RootState>();
  const reportedId = useRef('');
  const id = variant?.colorVariantCode || product?.colorVariantCode || product?.code || '';
  const price = product?.price?.value ?? 0;
  const base = product?.baseProductPK;

  useEffect(() => {
    if (base) LocalStorage.set(LocalStorageKeys.LAST_VIEWED_BASE_PRODUCT_ID, base);
  }, [base]);

  useEffect(() => {
    // Products without a price are still incomplete.
    if (!ConfigHelper.isVueEnabled() || !id || price === 0 || reportedId.current === id) return;
    reportedId.current = id;
    const hasVueRails = ExperimentSelector.isVueRecommendationEnabled(store.getState());
    report('page_view', hasVueRails ? 'pdp_vue' : 'pdp_monetate', id);
    RecommendationsService.trackMonetateABTest(PageTypeEvents.PAGEVIEW_PDP);
    if (hasVueRails) return;
    AnalyticsServiceHelper.trackVueEvent({
      source_prodid: id,
      page_type: 'pdp',
      page_name: 'pdp',
      event_name: 'pageView',
      product_price: String(price),
      correlationId: '',
    });
  }, [id, price, store]);
}
