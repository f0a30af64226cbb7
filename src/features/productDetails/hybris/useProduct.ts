import { useCallback, useEffect, useId, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { PageProductActions } from '@/features/product/hybris/PageProductActions';
import { PageProductSelector } from '@/features/product/hybris/PageProductSelector';
import type { SavedProduct } from '@/features/product/hybris/pageProductReducer';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { ProductDetail } from '@/models/ProductDetail';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { CommonActions } from '@/store/CommonActions';
import { useRequest } from '@/store/useRequest';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import type { ProductParams } from '../ProductParams';
import { viewOrigin } from './viewOrigin';

interface PageProduct {
  product: ProductDetail;
  variant: ProductDetail;
  /** The store's data of the product, for restoring it. */
  savedProduct: SavedProduct;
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

  const page = useId();
  const isInStore = useCallback(
    (state: RootState): boolean => PageProductSelector.getRequested(state).page === page,
    [page],
  );
  const isOwn = useSelector(isInStore);
  const product = useSelector((state: RootState) =>
    isInStore(state) ? PageProductSelector.getProduct(state) : null,
  );
  const variant = useSelector((state: RootState) =>
    isInStore(state) ? PageProductSelector.getSelectedVariant(state) : null,
  );
  const isLoading = useSelector(PageProductSelector.getProductLoading);
  const isVariantLoading = useSelector(PageProductSelector.getVariantLoading);
  const error = useSelector(PageProductSelector.getProductError);

  const savedProduct = useSelector(PageProductSelector.getSavedProduct);

  const pageProduct = useRef<PageProduct>(undefined);
  if (product && variant) pageProduct.current = { product, variant, savedProduct };

  const { data: modular, reload: loadModular } = useRequest(ProductDetailService.getModularProducts, code);
  const latest = useLatest({ params, onLoaded, modular });

  const load = useCallback(() => {
    dispatch(
      PageProductActions.load({
        code,
        page,
        ...viewOrigin(latest.current.params),
        isEnhancedSimplifiedPDPEnabled: ConfigHelper.isEnhancedSimplifiedPDPEnabled(),
        isVueRecEnabled: Boolean(ExperimentSelector.isVueRecommendationEnabled(store.getState())),
        callback: ({ status }) => {
          const state = store.getState();
          const loadedProduct = PageProductSelector.getProduct(state);
          // Another page may have opened since.
          if (status && loadedProduct && isInStore(state)) latest.current.onLoaded(loadedProduct);
        },
      }),
    );
    if (!latest.current.modular) loadModular();
  }, [code, page, dispatch, store, latest, isInStore, loadModular]);

  useEffect(() => {
    startPerformanceTracking(PagePerfBreakPoints.PDP_PAGE_LOAD);
    dispatch(CommonActions.resetProductState());
    load();
    return navigation.addListener('focus', () => {
      if (isInStore(store.getState())) return;
      load();
      if (pageProduct.current) dispatch(PageProductActions.restoreProduct(pageProduct.current.savedProduct));
    });
  }, [dispatch, load, navigation, store, isInStore]);

  return {
    ...pageProduct.current,
    /** Products that complete the look, and parts of a package. */
    modular,
    isBusy: !isOwn || isLoading || isVariantLoading,
    error: isOwn && !isLoading ? error : '',
    load,
  };
}
