import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { configuration } from '@/config/configuration';
import { heldCart } from '@/features/cart/broadleaf/keepCart';
import { special } from '@/testing/catalogue';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { usePromise } from './usePromise';

beforeEach(async () => {
  await phone.begin();
  configuration.use({ ...configuration.current(), isEnableSLDPDeliveryPromise: true });
  await phone.settled(phone.add(phone.skuOf(special.standard)));
});

test('what was promised for one area is not shown for another, also when no answer comes for it', async () => {
  const place = (zone: 'Z1' | 'Z2') => {
    const { code, name } = delivery.area(ConfigHelper.getCountryCode(), zone);
    return { areaCode: code, areaName: name.en };
  };
  const cart = heldCart() ?? null;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={phone.store}>{children}</Provider>
  );
  const { result, rerender } = renderHook((at: ReturnType<typeof place>) => usePromise(cart, 'home', at), {
    wrapper,
    initialProps: place('Z1'),
  });
  await waitFor(() => expect(result.current.deliveryEstimateMessage).toBeTruthy());
  sandbox.shared.faults.push({ path: 'romise', times: 1, delay: 0, failure: 'error' });
  rerender(place('Z2'));
  await waitFor(() => expect(result.current.deliveryEstimateMessage).toBeUndefined());
  rerender(place('Z1'));
  await waitFor(() => expect(result.current.deliveryEstimateMessage).toBeTruthy());
});
