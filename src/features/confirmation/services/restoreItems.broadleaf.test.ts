/*
 * Checks that items taken out of an ordered cart reach the next one. The first test puts an item
 * straight into storage and lets the back end fail once before it works. The second goes the whole
 * way: a device with add-ons is taken out by `ownGates` and then put back by `restoreItems`.
 */
import { beforeEach, expect, test } from 'vitest';
import { ownGates } from '@/features/basket/checkout/ownGates';
import { cartCalls } from '@/features/cart/broadleaf/cartCalls';
import { priceCartRequest } from '@/features/cart/broadleaf/currentCart';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { restoreItems } from './restoreItems.broadleaf';

const KEY = LocalStorageKeys.BL_DELETED_CARTITEMS;
const { id: productId, colours } = special.standard;
const item = { productId, sku: colours[0].skus[0].sku, quantity: 2 };

beforeEach(phone.begin);

test('what had to leave an ordered cart comes into the next one, or waits', async () => {
  // Stored as a plain request to add an item, the form in which `restoreItems` reads the list.
  await LocalStorage.set(KEY, [item]);
  sandbox.shared.settingsOf('broadleaf').failure = 'error';
  await restoreItems('ordered');
  // The list is removed only after a successful add, so the failed attempt leaves it as it was and
  // the next call can use it.
  expect(await LocalStorage.get(KEY)).toEqual([item]);

  sandbox.shared.settingsOf('broadleaf').failure = 'none' as never;
  await restoreItems('ordered');
  expect(await LocalStorage.get(KEY)).toBeNull();
  // Reads the cart anew, so the quantity of 2 is checked against the back end's answer.
  await phone.read();
  expect(phone.basket().entries.map(({ sku, quantity }) => [sku, quantity])).toEqual([[item.sku, 2]]);
});

test('a device that was left behind comes back with its warranty and one free gift', async () => {
  const { appliance, warrantyTwoYears, freeGift } = special;
  const [cover] = warrantyTwoYears.colours[0].skus;
  // Names the choice of the appliance that the warranty fills. `withChoices` has to put this key
  // on the add-on again when the device is added back.
  const itemChoiceKey = `WARRANTY_${warrantyTwoYears.id}`;
  const cart = await cartCalls.createCart({
    priceCartRequest: priceCartRequest(),
    addItemRequest: {
      productId: appliance.id,
      sku: phone.skuOf(appliance),
      quantity: 1,
      dependentCartItems: [{ sku: cover.sku, quantity: 1, itemChoiceKey }],
    },
  });
  // No line can be picked up, so keeping only what suits the store has to empty the cart.
  const cartItems = cart.cartItems!.map((one) => ({ ...one, attributes: { eligibleForPickup: false } }));
  phone.store.dispatch(CartActions.saveCart({ ...cart, cartItems } as typeof cart));
  await ownGates.keepOnly('store');
  expect(phone.pieces()).toEqual([]);

  await restoreItems('ordered');
  const [device] = CartSelector.getBlCart(phone.store.getState())!.cartItems!;
  // `toMatchObject` also compares the length of a list, so a second gift or a lost warranty would
  // fail here. The gift was not part of the request above.
  expect(device.dependentCartItems).toMatchObject([
    { sku: cover.sku, quantity: 1 },
    { sku: phone.skuOf(freeGift), quantity: 1, total: { amount: 0 } },
  ]);
});
