import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { reconnect } from '@/testing/reconnect';
import { need, sandbox } from '@/testing/sandbox';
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
