/*
 * Tests how the chosen delivery and the cart are kept in step, and with what choice the step
 * begins. The first group runs a real ChoiceSync and its writer against the sandbox, injects
 * faults into single requests and then compares the screen's choice with the stored cart. The
 * later tests build ShippingDetails by hand and look at createInitialChoice alone, or at the lock
 * on carts being ordered and the wallet's preselection. Before each test the phone starts again
 * with one standard article in the basket.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { AuthService } from '@/features/session/services/AuthService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { special } from '@/testing/catalogue';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import type { DeliveryMode } from '../models/deliveryChoice';
import { type ChoiceSync, createChoiceSync } from '../step/createChoiceSync';
import { createChoiceWriter } from '../step/createChoiceWriter';
import type { RecalledDelivery } from '../step/deliveryMemory';
import { createInitialChoice } from './createInitialChoice';
import { shouldPreselectWallet } from './shouldPreselectWallet';

const { add, skuOf, settled, basket } = phone;
const onFailure = vi.fn();
/**
 * Only the two ids are given; the cast stands in for the other fields of a station.
 */
const station = { id: '5002', stationId: '5002' } as never;

/**
 * The two addresses lie in different areas, DXB01 and DXB09, so going from one to the other is a
 * change of area and not just of the street.
 */
const home = readModel(Address, { id: 'a1', regionAreaCode: 'DXB01', rmsStoreCode: '1201' });
const hatta = readModel(Address, { id: 'a2', regionAreaCode: 'DXB09' });

let choiceSync: ChoiceSync;

/**
 * Whose cart the sandbox is asked for: undefined for the guest, an e-mail after signing in. It is
 * read at each call of cart(), so a test may change it halfway.
 */
let owner: string | undefined;
const cart = () => phone.storedCart(owner);
/**
 * Keeps just the POST requests that change the delivery and shortens each path to its last part.
 */
const choiceRequests = () =>
  sandbox.shared.requests
    .filter(({ method, path }) => method === 'POST' && /deliverymode|pickuppoint|ffslocation/.test(path))
    .map(({ path }) => path.split('/').pop()!);
/**
 * The fault hits one request and then is used up. Without further fields it does no harm; the
 * given ones override the defaults, so a delay alone makes a late but good answer.
 */
const failNext = (path: string, fault: object) =>
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'none', ...fault });

// The ids have to be taken after the article is added and the cart is read, because the writer
// keeps those it is created with.
beforeEach(async () => {
  onFailure.mockClear();
  owner = undefined;
  await phone.begin();
  await settled(add(skuOf(special.standard)));
  await phone.read();
  const { code: cartId, guid } = basket();
  choiceSync = createChoiceSync(
    { mode: 'home', address: home, slots: {} },
    createChoiceWriter({ ids: { cartId, guid }, stationOf: () => station }),
    onFailure,
  );
});

/** The shown choice and the cart's. */
const agreement = () => ({
  shownMode: choiceSync.get().choice.mode,
  cartMode: cart().mode,
  isChanging: choiceSync.get().isChanging,
});

describe('the cart follows the choice', () => {
  test('five quick switches, the first answer late: the cart has the last one', async () => {
    failNext('deliverymode', { delay: 150 });
    const modes: DeliveryMode[] = ['store', 'home', 'point', 'home', 'store'];
    const stores = { storeCode: 'znDXB02', pointId: '5002' };
    // None of these calls is awaited, so the later switches are made while the first answer is
    // still under way.
    for (const mode of modes) choiceSync.choose({ mode, ...stores });
    expect(choiceSync.get()).toMatchObject({ isChanging: true, choice: { mode: 'store' } });
    expect(await choiceSync.syncWithCart()).toBe(true);
    expect(agreement()).toEqual({ shownMode: 'store', cartMode: 'store', isChanging: false });
    expect(cart().delivery).toEqual({ store: 'znDXB02' });
    expect(CartSelector.getCart(phone.store.getState())?.deliveryMode?.code).toBe('pickup');
    // One request for each of the five switches would already be five, so a limit of four proves
    // that switches in between are skipped.
    expect(choiceRequests().length).toBeLessThanOrEqual(4);
  });

  test('a choice that the cart refuses is undone, and can be made again', async () => {
    // Settles the starting choice before the fault is set; otherwise the fault, which works once,
    // could be spent on it.
    await choiceSync.choose({});
    failNext('deliverymode', { failure: 'error' });
    expect(await choiceSync.choose({ mode: 'store', storeCode: 'znDXB02' })).toBe(false);
    expect(onFailure).toHaveBeenCalledOnce();
    expect(agreement()).toEqual({ shownMode: 'home', cartMode: 'home', isChanging: false });
    // Just the mode is given, yet the cart must get znDXB02: the store code of the refused choice
    // has to outlast the undo.
    expect(await choiceSync.choose({ mode: 'store' })).toBe(true);
    expect(cart().delivery).toEqual({ store: 'znDXB02' });
  });

  test('when the store could not be saved in the cart, it stays chosen and is sent again with the next step', async () => {
    await choiceSync.choose({});
    failNext('pickuppoint', { failure: 'error' });
    // Here the mode has been accepted and only the second request, for the store, fails. Going
    // back to home would then contradict the cart, so the choice stays and syncWithCart has to
    // send the store again.
    expect(await choiceSync.choose({ mode: 'store', storeCode: 'znDXB02' })).toBe(false);
    expect(agreement()).toMatchObject({ shownMode: 'store', cartMode: 'store' });
    expect(choiceSync.get().choice).toMatchObject({ storeCode: 'znDXB02', address: { id: 'a1' } });
    expect(await choiceSync.syncWithCart()).toBe(true);
    expect(cart().delivery).toEqual({ store: 'znDXB02' });
  });

  test('after an answer that was cut off, cart and screen have the same delivery time, or none', async () => {
    await choiceSync.choose({ address: hatta });
    await choiceSync.choose({ address: home });
    // Two different times of the same area, so that the change from one to the other can be told
    // by the id.
    const [first, second] = [0, 1].map((at) => delivery.slot('DXB01', at));
    await choiceSync.choose({ slots: { home: first } });
    expect(cart().slot?.id).toBe(first.id);
    // The first round changes the time within the area, the second changes the area itself, in
    // which the earlier time may no longer hold.
    for (const [path, change] of [
      ['deliverymode', { slots: { home: second } }],
      ['ffslocation', { address: hatta }],
    ] as const) {
      failNext(path, { failure: 'cut' });
      expect(await choiceSync.choose(change)).toBe(false);
      expect(await choiceSync.syncWithCart()).toBe(true);
      // Compares the two sides with each other and not with a fixed id: old time, new time or
      // undefined on both are all fine, but a difference isn't.
      expect(cart().slot?.id).toBe(choiceSync.get().choice.slots.home?.id);
    }
  });

  test('the total follows the chosen delivery', async () => {
    const total = () => CartSelector.getCart(phone.store.getState())!.totalPrice.value;
    await choiceSync.choose({ address: hatta });
    const toHome = total();
    await choiceSync.choose({ isSameDay: true });
    // Same-day delivery costs 15 more than the usual delivery to this address.
    expect(total()).toBe(toHome + 15);
    await choiceSync.choose({ mode: 'point', pointId: '5002' });
    const toPoint = total();
    await choiceSync.choose({ mode: 'store', storeCode: 'znDXB02' });
    expect(total()).toBeLessThan(toPoint);
    // The same-day wish from the home delivery must not stay in the cart once the order is
    // collected.
    expect(cart().isSameDay).toBe(false);
  });

  test('the cart of a member follows too', async () => {
    await AuthService.enter(
      await AuthService.signInWithPassword(shoppers.gold.email, shoppers.gold.password),
      {
        basketLogin: true,
      },
    );
    // From here on cart() reads the member's cart. The basket is read again and a new ChoiceSync
    // is made, since the one from beforeEach writes with the guest's ids.
    owner = shoppers.gold.email;
    await phone.read();
    const { code: cartId, guid } = basket();
    choiceSync = createChoiceSync(
      { mode: 'home', slots: {} },
      createChoiceWriter({ ids: { cartId, guid }, stationOf: () => station }),
      onFailure,
    );
    expect(await choiceSync.choose({ mode: 'store', storeCode: 'znDXB03' })).toBe(true);
    expect(cart().delivery).toEqual({ store: 'znDXB03' });
  });
});

test.each([
  ['the basket’s delivery stays as it was', undefined, false],
  ['that of a purchase beside it can be chosen', () => 'bought at once', true],
])('while the basket is being ordered, %s', async (_, cartId, isChangeable) => {
  orderedCarts.add(basket().code);
  // The writer does nothing and so can't fail, which leaves the basket being ordered as the reason
  // for a false answer. The second row names another cart, and its choice goes through.
  const choice = createChoiceSync({ mode: 'home', slots: {} }, async () => {}, onFailure, { cartId });
  expect(await choice.choose({ mode: 'store' })).toBe(isChangeable);
});

/**
 * Nothing recalled, no profile and no address id, so that the first choice follows from the
 * details alone.
 */
const proposal = { isFromBasket: true, addressId: '', recalled: {}, profile: null };

// Free delivery begins at 100 in each row. A total of 50 lies below it and gives 'store', 200 lies
// above and gives 'home', and a mode already in the cart outweighs the total of 50.
test.each([
  ['a small order is collected where partners have points', 50, {}, 'store'],
  ['an order with free delivery is brought home', 200, {}, 'home'],
  ['the way of the last time stays', 50, { deliveryMode: { code: 'standard' } }, 'home'],
])('at first, %s', (_, value, more, mode) => {
  const details = readModel(ShippingDetails, {
    cart: { totalPrice: { value }, freeShippingAmount: 100, ...more },
    isFodelEnabled: true,
    clickCollectData: { clickCollectEligible: true, posList: [{ name: 'znDXB02' }] },
  });
  const choice = createInitialChoice(details, proposal);
  expect(choice.mode).toBe(mode);
});

test('the store that was chosen for the cart stays, although another one is the shopper’s usual one', () => {
  const details = readModel(ShippingDetails, {
    cart: {
      deliveryMode: { code: 'pickup' },
      entries: [{ deliveryPointOfService: { name: 'znDXB03' } }],
    },
    clickCollectData: {
      clickCollectEligible: true,
      posList: [{ name: 'znDXB02', isDefault: true }, { name: 'znDXB03' }],
    },
  });
  // The store in the cart's entry, znDXB03, has to win over znDXB02, which is marked as default.
  const choice = createInitialChoice(details, proposal);
  expect(choice).toMatchObject({ mode: 'store', storeCode: 'znDXB03' });
});

const readAddress = (fields: object) => readModel(Address, fields);
const chooseHome = (fields: object) => ({ mode: 'home' as const, slots: {}, address: readAddress(fields) });
const typed = { addressLine1: 'Tower 5', regionAreaCode: 'DXB03' };
/**
 * The default stands second, so taking simply the first address of the book would fail the first
 * row.
 */
const book = [{ id: 'a1' }, { id: 'a2', defaultAddress: true }];

// A recalled choice comes before the default: a1 wins over a2, and a3, which the book lacks, gives
// no address instead of falling back to a2. A typed address has no id to search by, so its saved
// copy a3 must be found by its content.
test.each<[string, RecalledDelivery, object[], string | undefined]>([
  ['the default address', {}, book, 'a2'],
  ['the chosen address', { choice: chooseHome({ id: 'a1' }) }, book, 'a1'],
  ['none, if the chosen one is gone', { choice: chooseHome({ id: 'a3' }) }, book, undefined],
  [
    'the typed address, if it is saved',
    { typedAddress: readAddress(typed) },
    [...book, { ...typed, id: 'a3' }],
    'a3',
  ],
  ['the typed address, if there is no other', { typedAddress: readAddress(typed) }, [], ''],
  [
    'none, if only the beginning was typed',
    { typedAddress: readAddress({ addressLine1: 'T' }) },
    [],
    undefined,
  ],
])('the step begins with %s', (_, recalled, shippingAddress, id) => {
  const details = readModel(ShippingDetails, { cart: {}, shippingAddress });
  expect(createInitialChoice(details, { ...proposal, recalled }).address?.id).toBe(id);
});

test('a wallet that pays one cart doesn’t pay the next one unasked, and stays off where it was switched off', () => {
  // Notes a choice for two carts; 'next' gets none, which makes it the cart the shopper hasn't
  // decided on.
  for (const [code, isWalletUsed] of Object.entries({ paid: true, left: false })) {
    phone.store.dispatch(CartActions.saveCart({ code }));
    orderChoices.change(code, { isWalletUsed });
  }
  const isPreselected = (code: string, value = 0) =>
    shouldPreselectWallet(phone.store.getState(), { code, totalWalletRedeemAmount: { value } as never });
  // For 'left' an amount of 20 is already redeemed, and still the answer is false: the shopper's
  // own switch outweighs the amount.
  expect([isPreselected('paid'), isPreselected('next'), isPreselected('left', 20)]).toEqual([
    true,
    false,
    false,
  ]);
});
