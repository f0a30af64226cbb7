import { cleanup, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { configuration } from '@/config/configuration';
import { getCurrentCart } from '@/features/cart/broadleaf/cartInStore';
import { Cart } from '@/features/cart/models/Cart.broadleaf';
import { readModel } from '@/models/model';
import { BuildConfig } from '@/platform/BuildConfig';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { answerWith, need, sandbox } from '@/testing/sandbox';
import { addDeliveryDay } from '../step/buildAmountRows';
import { readCollectionPoint } from './readCartChoice';
import { useDeliveryPromise } from './useDeliveryPromise';

beforeEach(async () => {
  need('deliveryEstimates');
  await phone.begin();
  configuration.use({ ...configuration.current(), isEnableSLDPDeliveryPromise: true });
  await phone.settled(phone.add(phone.skuOf(special.standard)));
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={phone.store}>{children}</Provider>
);

const place = (zone: 'Z1' | 'Z2') => {
  const { code, name } = delivery.area(ConfigHelper.getCountryCode(), zone);
  return { areaCode: code, areaName: name.en };
};

/** The delivery estimate that a newly opened step shows for an area. */
function promiseFor(zone: 'Z1' | 'Z2') {
  const { result } = renderHook(() => useDeliveryPromise(getCurrentCart() ?? null, 'home', place(zone)), {
    wrapper,
  });
  return () => result.current.deliveryEstimateMessage;
}

test.each([
  [true, 'romise'],
  [false, 'estimate'],
])(
  'the promise for one area is not shown for another, even if the request for that one fails (for the cart: %s)',
  async (isEnableSLDPDeliveryPromise, path) => {
    configuration.change({ isEnableSLDPDeliveryPromise });
    const near = promiseFor('Z1');
    await waitFor(() => expect(near()).toBeTruthy());
    sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'error' });
    const far = promiseFor('Z2');
    await waitFor(() => expect(far()).toBeUndefined());
    const again = promiseFor('Z1');
    await waitFor(() => expect(again()).toBeTruthy());
  },
);

test.each([true, false])(
  'a late promise for one area does not replace that for another (for the cart: %s)',
  async (isEnableSLDPDeliveryPromise) => {
    configuration.change({ isEnableSLDPDeliveryPromise });
    const near = promiseFor('Z1');
    await waitFor(() => expect(near()).toBeTruthy());
    const late = near();
    const path = isEnableSLDPDeliveryPromise ? 'romise' : 'estimate';
    sandbox.shared.faults.push({ path, times: 1, delay: 200, failure: 'none' });
    cleanup();
    promiseFor('Z1');
    await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
    const far = promiseFor('Z2');
    await waitFor(() => expect(far()).not.toBe(late));
    await allQuiet();
    expect(far()).not.toBe(late);
  },
);

test('the cash fee is no article that needs a delivery day, and the goods keep theirs when it goes', async () => {
  answerWith('COD_CHARGE', {}, 400);
  const cart = getCurrentCart()!;
  const fee = { ...cart.cartItems![0], sku: 'COD_CHARGE', internalAttributes: { ITEM_TYPE: 'EXTRA_FEE' } };
  const cartWithFee = { ...cart, cartItems: [...cart.cartItems!, fee] };
  const { result, rerender } = renderHook((shownCart) => useDeliveryPromise(shownCart, 'home', place('Z1')), {
    wrapper,
    initialProps: cartWithFee as typeof cart,
  });
  await waitFor(() => expect(result.current.deliveryEstimateMessage).toBeTruthy());
  const { length } = sandbox.shared.requests;
  rerender(cart);
  await allQuiet();
  expect(sandbox.shared.requests).toHaveLength(length);
});

test('the cart’s collection point has its own area, for which its day is requested', async () => {
  const country = ConfigHelper.getCountryCode();
  const recipient = { name: 'Sami Nasser', email: 'sami@shopper.example', mobile: '50012345' };
  Object.assign(delivery.cart(), { mode: 'point', delivery: { point: delivery.point(country) }, recipient });
  await phone.read();
  const station = readCollectionPoint(getCurrentCart())!;
  expect(station.areaName).toBe(delivery.nameOf(station.zipCode));
});

test('one brand shows a text by its editors in place of a delivery day', async () => {
  need('messages');
  const { CONCEPT } = BuildConfig;
  BuildConfig.CONCEPT = 'voltari';
  const { result } = renderHook(() => useDeliveryPromise(getCurrentCart() ?? null, 'home', place('Z1')), {
    wrapper,
  });
  await waitFor(() =>
    expect(result.current).toEqual({ deliveryEstimateMessage: 'Delivery in the whole country' }),
  );
  BuildConfig.CONCEPT = CONCEPT;
});

test('the delivery row shows its day, and that pre-orders come later', () => {
  const rows = [{ title: 'Standard delivery', amount: 10 }];
  const notes = (lines: object[]) =>
    addDeliveryDay(rows, readModel(Cart, { entries: lines }), { id: '1' } as never, 'Tomorrow')[0]
      .description;
  for (const isPreOrder of ['true', true]) {
    expect(notes([{ attributes: { isPreOrder } }, {}])).toMatch(/^Tomorrow\n\n.*released/);
  }
  expect(notes([{ attributes: { isPreOrder: 'false' } }])).toBe('Tomorrow');
});
