/*
 * Tests the delivery figures that are worked out from shipping bands, and the home requests as
 * they run through the store. The table of delivery cases needs no store, only a home state with
 * the methods put in. The other two tests start a store, dispatch actions and wait for the state
 * to follow; each of them runs on one root only.
 */
import { waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import {
  freeDeliveryThreshold,
  type ShippingMethod,
  ShippingMethodNames,
} from '@/features/cart/models/shippingBands';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { answerWith, need, sandbox } from '@/testing/sandbox';
import { HomeActions } from './HomeActions';
import { HomeSelector } from './HomeSelector';
import { initialHomeState } from './homeReducer';

const name = ShippingMethodNames.standard;
/** Each band as its lowest order value and its charge. */
const method = (
  bands: [minimum: number, charge: number][],
  freeShipOfferAvailable = false,
): ShippingMethod => ({
  name,
  freeShipOfferAvailable,
  bands: bands.map(([minimum, amount]) => ({ minimum, fixedPricePerGroup: [{ amount: { amount } }] })),
});
/**
 * Costs 10 from an order value of 0 and nothing from 150.
 */
const usual = method([
  [0, 10],
  [150, 0],
]);

// Each row gives the methods, the order value from which delivery is free, and the charge below
// it. An undefined threshold means that no free delivery is known. Bands may come in any order,
// and the lowest free one counts: 300 and 150 give 150. An offer of free delivery sets the
// threshold to 0 but leaves the charge as it is.
test.each<[string, ShippingMethod[] | null, threshold: number | undefined, charge: number]>([
  ['nothing loaded', null, undefined, 0],
  ['a free band from 150', [usual], 150, 10],
  [
    'the free band first',
    [
      method([
        [150, 0],
        [0, 15],
      ]),
    ],
    150,
    15,
  ],
  [
    'two free bands',
    [
      method([
        [0, 10],
        [300, 0],
        [150, 0],
      ]),
    ],
    150,
    10,
  ],
  [
    'no free band',
    [
      method([
        [0, 10],
        [100, 5],
      ]),
    ],
    undefined,
    10,
  ],
  [
    'an offer of free delivery',
    [
      method(
        [
          [0, 15],
          [100, 0],
        ],
        true,
      ),
    ],
    0,
    15,
  ],
  ['a second method of the name without a price table', [method([[0, 20]]), usual], 150, 10],
  [
    'two methods of the name without a price table, the first of them with an offer',
    [method([[0, 20]], true), method([[0, 30]])],
    0,
    20,
  ],
])('delivery with %s', (_, methods, threshold, charge) => {
  const home = { ...initialHomeState, shippingThreshold: methods };
  expect(freeDeliveryThreshold(methods, name)).toBe(threshold);
  expect(HomeSelector.getParcelCharge({ home })).toBe(charge);
  // All methods in the table carry the standard name, so the one for large items is never found.
  expect(HomeSelector.getLargeItemThreshold({ home })).toBeUndefined();
});

test.runIf(isHybris)('messages for empty slots and the live stock flag are loaded', async () => {
  need('messages', 'liveStock');
  const store = startStore();
  store.dispatch(HomeActions.getEmptyMessages());
  store.dispatch(HomeActions.getIsSSEActive());
  await waitFor(() => {
    const state = store.getState();
    expect(HomeSelector.emptySlotMessages(state).prebasket).toMatchObject({
      text: 'Members collect points on every order',
      linkname: 'Find out more',
      url: '/ovanti',
    });
    expect(state.home.isSSEActive).toBe(true);
  });

  // The flag is true by now, so the false awaited below must come from the failed request.
  sandbox.shared.settingsOf('commerce').failure = 'error';
  store.dispatch(HomeActions.getIsSSEActive());
  await waitFor(() => expect(store.getState().home.isSSEActive).toBe(false));
});

test.runIf(!isHybris)('the live stock flag may come as a text', async () => {
  const store = startStore();
  // True has to come first: the flag starts as false, so a first wait for false would pass before
  // any answer came.
  for (const isActive of [true, false]) {
    answerWith('/live-stock', { isSSEActive: String(isActive) });
    store.dispatch(HomeActions.getIsSSEActive());
    await waitFor(() => expect(store.getState().home.isSSEActive).toBe(isActive));
  }
});
