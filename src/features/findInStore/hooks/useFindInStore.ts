import { useEffect, useRef, useState } from 'react';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { StoreStock } from '@/features/product/models/StoreStock';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { askForPosition } from '@/features/storeLocator/hooks/useShopperPosition';
import type { Position } from '@/platform/PositionTypes';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { findInStoreCore as core, type Search, type StoreRegion } from '../findInStoreCore';
import { deliveryAreaSearch } from '../services/deliveryAreaSearch';

const { getStoreStockForProduct } = ProductDetailService;

/** Looks for an article in the stores: near the shopper, near the chosen area, or in a region from the list. */
export function useFindInStore(productCode: string) {
  const [finding, setFinding] = useState(core.startSearch);
  const position = useRef<Position>(undefined);
  /** The first search waits for the phone's position; the shopper may choose a region before. */
  const hasBegun = useRef(false);

  async function loadStores(search: Search, indexToken?: string): Promise<void> {
    const { region, latitude, longitude } = search;
    try {
      const filters = { isoCode: region?.isoCode, latitude, longitude, indexToken };
      const page = await getStoreStockForProduct(productCode, filters);
      setFinding((now) => core.addPage(now, search, page, indexToken));
    } catch (error) {
      Logger.info('Loading the stores with stock failed', messageOf(error));
      setFinding((now) => core.failSearch(now, search));
    }
  }

  function startSearch(search: Search): void {
    hasBegun.current = true;
    setFinding(core.startSearch(search));
    loadStores(search);
  }

  async function findNearbyStores(): Promise<void> {
    position.current = await askForPosition().catch(() => undefined);
    const search = position.current ?? (await deliveryAreaSearch().catch(() => undefined));
    if (hasBegun.current) return;
    if (search) startSearch(search);
    else setFinding(core.showRegions);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    findNearbyStores();
  }, []);

  async function loadStoreStock(store: StoreStock): Promise<void> {
    const answer = await getStoreStockForProduct(productCode, { rmsCode: store.code }).catch((error) => {
      Logger.info('Loading the stock of a store failed', messageOf(error));
      return undefined;
    });
    setFinding((now) => core.updateCard(now, store.code, answer?.stores[0]));
  }

  return {
    finding,
    position,
    chooseRegion({ isoCode, name }: StoreRegion): void {
      startSearch({ ...position.current, region: { isoCode, name }, isChosen: true });
    },
    /** Loads the next stores, or the same ones after a failure. */
    loadMore(): void {
      if (!finding.search) return;
      setFinding(core.showMore);
      loadStores(finding.search, finding.indexToken || undefined);
    },
    open(store: StoreStock): void {
      if (isHybris && store.name === '') return;
      const { latitude, longitude } = store;
      AnalyticsServiceHelper.trackGa4CustomEvent('view_in_store', {
        productCode,
        item_list_name: `Store selected ${store.name}`,
        rmsCode: store.code,
        stockStatus: store.status,
        latitude,
        longitude,
      });
      setFinding((now) => core.openCard(now, store));
      loadStoreStock(store);
    },
    reloadStore: loadStoreStock,
    showRegions(): void {
      hasBegun.current = true;
      setFinding(core.showRegions);
    },
    goBack: () => setFinding(core.goBack),
  };
}
