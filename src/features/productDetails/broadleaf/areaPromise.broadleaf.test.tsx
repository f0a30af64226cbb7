import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { liveNearStore } from '@/testing/liveNearStore';
import { phone } from '@/testing/phone';
import { reconnect } from '@/testing/reconnect';
import { need, sandbox } from '@/testing/sandbox';
import { enterShop, holdBack } from '@/testing/shop';
import { useAreaPromise } from './useAreaPromise';

test('the delivery day shows as soon as its service works again', async () => {
  need('deliveryEstimates');
  await phone.begin();
  const [product] = await BrowseRepository.getProductBySku(phone.skuOf(special.standard));
  sandbox.shared.faults.push({ path: '/estimate', times: 1, delay: 0, failure: 'error' });
  const { result } = renderHook(() => useAreaPromise(product), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={phone.store}>{children}</Provider>,
  });
  await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
  await allQuiet();
  await act(async () => reconnect());
  await waitFor(() => expect(result.current.message).not.toBe(''));
});

test.each([
  ['sends the product today', undefined, false],
  ['cannot be asked', 'error', true],
] as const)('a nearby store that %s is asked before the area’s day shows', async (_, failure, isShown) => {
  need('deliveryEstimates');
  const shop = await enterShop();
  await liveNearStore();
  if (failure) sandbox.shared.faults.push({ path: 'stock-availability', times: 1, delay: 0, failure });
  const answer = holdBack(({ url }) => url.includes('stock-availability'));
  const page = await shop.open(special.storeFulfilled);
  await page.isReady();
  await allQuiet();
  expect(page.queryByTestId('txtDeliveryInfo')).toBeNull();
  answer();
  await allQuiet();
  expect(page.queryByTestId('txtDeliveryInfo') !== null).toBe(isShown);
});
