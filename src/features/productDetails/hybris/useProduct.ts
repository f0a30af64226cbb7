import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import type { ModularProducts } from '@/features/product/models/ModularProducts';
import { ProductActions } from '@/features/product/state/ProductActions';
import { ProductSelector } from '@/features/product/state/ProductSelector';
import type { HeldProduct } from '@/features/product/state/productDetailReducer';
import type { ProductDetail } from '@/models/ProductDetail';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { CommonActions } from '@/store/CommonActions';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import type { ProductParams } from '../ProductParams';
import { viewOrigin } from './viewOrigin';

interface Shown {
  product: ProductDetail;
  variant: ProductDetail;
  /** Products that complete the look. */
  modular: ModularProducts | null;
  /** The product in the store's form. */
  held: HeldProduct;
}

/**
 * The page's product. The store holds only one, so a covered page keeps its own and restores it when it is shown
 * again.
 */
export function useProduct(navigation: AppNavigation, onLoaded: (product: ProductDetail) => void) {
  const params = useParams<ProductParams>();
  const { code = '' } = params;
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const latest = useLatest({ params, onLoaded });

  const isInStore = (state: RootState): boolean => ProductSelector.getAsked(state).product === code;
  const isOwn = useSelector(isInStore);
  const product = useSelector((state: RootState) =>
    isInStore(state) ? ProductSelector.getProductDataReselect(state) : null,
  );
  const variant = useSelector((state: RootState) =>
    isInStore(state) ? ProductSelector.getSelectedVariantReselect(state) : null,
  );
  const isLoading = useSelector(ProductSelector.getProductLoading);
  const isVariantLoading = useSelector(ProductSelector.getVariantLoading);
  const error = useSelector(ProductSelector.getProductError);

  const modular = useSelector((state: RootState) =>
    isInStore(state) ? ProductSelector.getModularDataReselect(state) : null,
  );

  const held = useSelector(ProductSelector.getHeld);

  const shown = useRef<Shown>(undefined);
  if (product && variant) shown.current = { product, variant, modular, held };

  const load = useCallback(() => {
    dispatch(
      ProductActions.getProductDetailData({
        code,
        ...viewOrigin(latest.current.params),
        isEnhancedSimplifiedPDPEnabled: ConfigHelper.getEnhancedSimplifiedPDP(),
        isVueRecEnabled: Boolean(RecommendationSelector.isVueRecommendationEnabled(store.getState())),
        callback: ({ status }) => {
          const loaded = ProductSelector.getProductDataReselect(store.getState());
          if (status && loaded) latest.current.onLoaded(loaded);
        },
      }),
    );
    if (!shown.current?.modular) dispatch(ProductActions.getModularLookProductsForPDP(code));
  }, [code, dispatch, store, latest]);

  useEffect(() => {
    startPerformanceTracking(PagePerfBreakPoints.PDP_PAGE_LOAD);
    // Data from the listing is shown until the product arrives.
    if (ProductSelector.getProductData(store.getState())?.code !== code) {
      dispatch(CommonActions.resetProductState());
    }
    load();
    return navigation.addListener('focus', () => {
      const { product: asked } = ProductSelector.getAsked(store.getState());
      if (asked === code) return;
      load();
      if (shown.current) dispatch(ProductActions.putBack(shown.current.held));
    });
  }, [code, dispatch, load, navigation, store]);

  return {
    ...shown.current,
    isBusy: !isOwn || isLoading || isVariantLoading,
    error: isOwn && !isLoading ? error : '',
    load,
  };
}
