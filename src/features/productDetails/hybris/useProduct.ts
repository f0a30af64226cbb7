import { useCallback, useEffect, useRef, useSyncExternalStore } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { useOnLateReturn } from '@/components/base/useOnLateReturn';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import type { ProductLoader } from '@/features/product/hybris/createProductLoader';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { ProductDetail } from '@/models/ProductDetail';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { CommonActions } from '@/store/CommonActions';
import { useRequest } from '@/store/useRequest';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import { handleLoadedProduct, loadExperiences } from './productReports';

/** Loads the page's product, and again when the shopper returns from another one. */
export function useProduct(
  loader: ProductLoader,
  navigation: AppNavigation,
  onLoaded: (product: ProductDetail) => void,
) {
  const params = useParams<'productDetails'>();
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { product, variant, isLoading, isVariantLoading, error } = useSyncExternalStore(
    loader.subscribe,
    loader.get,
  );
  const { data: modular, reload: loadModular } = useRequest(
    ProductDetailService.getModularProducts,
    params.code ?? '',
  );
  const latest = useLatest({ params, onLoaded, modular, product });

  const load = useCallback(async () => {
    const request = loader.load(ConfigHelper.isEnhancedSimplifiedPDPEnabled());
    if (!latest.current.modular) loadModular();
    const loadedProduct = await request;
    if (!loadedProduct) return;
    handleLoadedProduct(loader, loadedProduct, latest.current.params);
    latest.current.onLoaded(loadedProduct);
  }, [loader, latest, loadModular]);

  useEffect(() => {
    startPerformanceTracking(PagePerfBreakPoints.PDP_PAGE_LOAD);
    dispatch(CommonActions.resetProductState());
    load();
    return navigation.addListener('focus', () => {
      const { product: ownProduct } = loader.get();
      // The store has the recommendations of one product only.
      const hasRails = !ownProduct || RailSelector.productOfRails(store.getState()) === ownProduct.code;
      if (!loader.isLatest() || !hasRails) load();
    });
  }, [dispatch, load, loader, navigation, store]);

  // By then, day, price and stock may be others. The view was reported, and the recommendations stay.
  useOnLateReturn(async () => {
    // Other pages load again when they come forward.
    if (!product?.isPDPDataFetchComplete || !loader.isLatest()) return;
    const loadedProduct = await loader.load(ConfigHelper.isEnhancedSimplifiedPDPEnabled());
    if (!loadedProduct) return;
    const { variant: shownColour } = loader.get();
    if (shownColour && loader.isColourMissing()) await loader.loadColour(shownColour.code);
    latest.current.onLoaded(loadedProduct);
  });

  const area = useSelector(AreaSelectionSelector.getAreaName);
  const askedArea = useRef(area);
  useEffect(() => {
    const isAsked = area === askedArea.current;
    askedArea.current = area;
    if (!isAsked && latest.current.product) loadExperiences(latest.current.product);
  }, [area, latest]);

  return {
    product,
    variant,
    /** Products that complete the look, and parts of a package. */
    modular,
    isBusy: isLoading || isVariantLoading,
    error: isLoading ? '' : error,
    load,
  };
}
