import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { configuration } from '@/config/configuration';
import { startStore } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { AuthService } from '../services/AuthService';
import { UserActions } from './UserActions';
import { UserSelector } from './UserSelector';

let store: AppStore;

beforeEach(() => {
  store = startStore();
});

afterEach(() => {
  vi.useRealTimers();
});

test('requests that wait for the shopper’s segments continue without them after a timeout', async () => {
  configuration.use({ segmentationApiTimeout: 3000 });
  vi.useFakeTimers();
  const released = vi.fn();
  for (const name of ['first', 'second']) {
    store.dispatch(UserActions.watchUserSegmentation({ meta: { resolve: () => released(name) } }));
  }
  await vi.advanceTimersByTimeAsync(2999);
  expect(released).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(released.mock.calls.flat()).toEqual(['first', 'second']);
});

test('products to buy again have the data of the search', async () => {
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  store.dispatch(UserActions.fetchBuyAgainProducts());
  const products = await vi.waitUntil(() => UserSelector.getBuyAgainProducts(store.getState()));
  expect(products).toHaveLength(6);
  expect(products[0]).toMatchObject({ id: expect.any(String), name: expect.any(String) });
});
