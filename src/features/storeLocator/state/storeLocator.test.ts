import { beforeEach, expect, test, vi } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { ObjectMapper } from '@/models/ObjectMapper';
import { StoreModel } from '@/models/StoreModel';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { defaultStores } from '../services/defaultStores';
import { storesInRegion } from '../storeList';
import { StoreLocatorActions } from './StoreLocatorActions';
import { StoreLocatorSelector } from './StoreLocatorSelector';

let store: AppStore;

beforeEach(async () => {
  await I18nService.init();
  store = startStore();
});

const waitUntilLoaded = () =>
  vi.waitFor(() => expect(StoreLocatorSelector.isLoading(store.getState())).toBe(false));

test('the country’s stores and regions are loaded, and stay when a later request fails', async () => {
  expect(StoreLocatorSelector.getRegionOptions(store.getState())).toEqual([]);
  store.dispatch(StoreLocatorActions.getLocation());
  expect(StoreLocatorSelector.isLoading(store.getState())).toBe(true);
  await waitUntilLoaded();
  const stores = StoreLocatorSelector.getStores(store.getState());
  expect(stores.length).toBeGreaterThan(3);
  expect(stores[0].geoPoint.latitude).toBeGreaterThan(20);
  const regions = StoreLocatorSelector.getRegionOptions(store.getState());
  expect(regions).toContainEqual({ value: 'RAK', label: 'Ras Al Khaimah' });

  sandbox.shared.faults.push({
    path: isHybris ? 'storeLocator' : 'allStores',
    times: 1,
    delay: 0,
    failure: 'error',
  });
  store.dispatch(StoreLocatorActions.getLocation());
  await waitUntilLoaded();
  expect(StoreLocatorSelector.getError(store.getState())).not.toBe('');
  expect(StoreLocatorSelector.getStores(store.getState())).toHaveLength(stores.length);
});

test.runIf(!isHybris)('a region’s stores are found even if its name is written differently', () => {
  const address = { stateProvinceRegion: 'AL-AHMADI' };
  const stores = [ObjectMapper.deserialize(StoreModel, { address })];
  expect(storesInRegion(stores, 'Al Ahmadi')).toEqual(stores);
  expect(storesInRegion(stores, 'Hawalli')).toEqual([]);
});

test.runIf(!isHybris)(
  'an empty answer means that the shopper has no pickup store yet, and may choose one',
  async () => {
    const { email, password } = shoppers.layla;
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    sandbox.shared.faults.push({ path: 'default-store', times: 1, delay: 0, failure: 'empty' });
    const { pointOfServicess } = await defaultStores.fetchOffered('ZENTO');
    expect(pointOfServicess.length).toBeGreaterThan(0);
  },
);
