import { useEffect, useRef, useState } from 'react';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { findShopper } from '@/features/storeLocator/hooks/useShopperPosition';
import type { Position } from '@/platform/PositionTypes';
import { messageOf } from '@/store/request';
import { GAEvents } from '@/utils/constants/gaEvents';
import { Logger } from '@/utils/Logger';
import { findInStoreCore as core, type Search, type StoreRegion, type StoreStock } from '../findInStoreCore';
import { savedSearch } from '../services/savedSearch';
import { storesWith } from '../services/storesWith';

/** Looks for an article in the stores: near the shopper, near the chosen area, or in a region from the list. */
export function useFindInStore(productCode: string) {
  const [finding, setFinding] = useState(core.begin);
  const position = useRef<Position>(undefined);
  /** The first search waits for the phone's position; the shopper may choose a region before. */
  const hasBegun = useRef(false);

  async function ask(search: Search, indexToken?: string): Promise<void> {
    const { region, latitude, longitude } = search;
    try {
      const filters = { isoCode: region?.isoCode, latitude, longitude, indexToken };
      const page = await storesWith(productCode, filters);
      setFinding((now) => core.answer(now, search, page, indexToken));
    } catch (error) {
      Logger.info('Loading the stores with stock failed', messageOf(error));
      setFinding((now) => core.fail(now, search));
    }
  }

  function look(search: Search): void {
    hasBegun.current = true;
    setFinding(core.begin(search));
    ask(search);
  }

  async function begin(): Promise<void> {
    const found = await findShopper().catch(() => undefined);
    position.current = found;
    const search = found
      ? { latitude: found.latitude, longitude: found.longitude }
      : await savedSearch().catch(() => undefined);
    if (hasBegun.current) return;
    if (search) look(search);
    else setFinding(core.showRegions);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    begin();
  }, []);

  async function askStore(store: StoreStock): Promise<void> {
    const answer = await storesWith(productCode, { rmsCode: store.code }).catch((error) => {
      Logger.info('Loading the stock of a store failed', messageOf(error));
      return undefined;
    });
    setFinding((now) => core.answerCard(now, store.code, answer?.stores[0]));
  }

  return {
    finding,
    position,
    chooseRegion({ isoCode, name }: StoreRegion): void {
      const { latitude, longitude } = position.current ?? {};
      look({ region: { isoCode, name }, latitude, longitude, isChosen: true });
    },
    /** Loads the next stores, or the same ones after a failure. */
    loadMore(): void {
      if (!finding.search) return;
      setFinding(core.showMore);
      ask(finding.search, finding.indexToken || undefined);
    },
    open(store: StoreStock): void {
      if (store.name === '') return;
      const { latitude, longitude } = store;
      AnalyticsServiceHelper.trackGa4CustomEvent(GAEvents.ViewInStore, {
        productCode,
        item_list_name: `Store selected ${store.name}`,
        rmsCode: store.code,
        stockStatus: store.status,
        latitude,
        longitude,
      });
      setFinding((now) => core.openCard(now, store));
      askStore(store);
    },
    askAgain: askStore,
    showRegions(): void {
      hasBegun.current = true;
      setFinding(core.showRegions);
    },
    goBack: () => setFinding(core.goBack),
  };
}
