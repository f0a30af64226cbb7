import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { startStore } from '@/testing/render';
import { useLoadCartStores } from './useLoadCartStores';

test('stores for earlier goods that come late do not replace those for the present ones', async () => {
  const respond: Partial<Record<string, (stores: object[]) => void>> = {};
  vi.spyOn(BrowseRepository, 'blProductCncStockAvailability').mockImplementation(
    (goods) =>
      new Promise((resolve) => {
        respond[goods] = resolve as (stores: object[]) => void;
      }),
  );
  const cartOf = (sku: string) => ({ cartItems: [{ sku, quantity: 1 }] }) as BroadleafCart;
  const store = startStore();
  const { result, rerender } = renderHook((sku: string) => useLoadCartStores(cartOf(sku), true), {
    initialProps: 'lamp',
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  rerender('vase');
  await act(async () => respond['vase:1']?.([{ id: 'sells vases' }]));
  await act(async () => respond['lamp:1']?.([{ id: 'sells lamps' }]));
  const idsOf = (stores: readonly { id: string }[]) => stores.map(({ id }) => id);
  expect(idsOf(result.current.stores)).toEqual(['sells vases']);
  expect(idsOf(result.current.lastStores.current)).toEqual(['sells vases']);
});
