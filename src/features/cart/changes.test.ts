import { beforeEach, expect, test, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { special } from '@/testing/catalogue';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { reword, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { CartService } from './services/CartService';
import { savedGuestCart } from './services/savedCarts';
import { CartActions } from './state/CartActions';
import { CartSelector } from './state/CartSelector';
import { cartState } from './state/sharedCartSelector';

const { promotion, standard, storeFulfilled, thousands, reducedBy5 } = special;
const { add, basket, lineOf, pieces, read, settled, skuOf, switchTo } = phone;

// A hundredth of the time, so that no test waits for it.
vi.mock('@/platform/pause', () => ({
  pause: (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds / 100)),
}));

beforeEach(phone.begin);

const fill = async (...products: (typeof standard)[]) => {
  for (const product of products) await settled(add(skuOf(product)));
  await read();
};

const signIn = async ({ email, password } = shoppers.gold) =>
  AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });

const isAdd = ({ method, url }: Request) => method === 'POST' && /entries|items/.test(url);
const isRead = ({ method, url }: Request) => method === 'GET' && /carts?\/[^/]+$/.test(new URL(url).pathname);
/** Finds a member's basket. */
const isOpening = ({ url }: Request) => /\/carts?\//.test(new URL(url).pathname);

/** The back end handles each request, then `fate` may delay or lose the answer. */
const answerBy = (fate: (request: Request) => unknown) =>
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    const answer = await sandbox.fetch(request);
    await fate(request);
    return answer;
  });

/** Delays the answers to some requests until `letGo` is called. */
function holdBack(isHeld: (request: Request) => boolean) {
  const waiting: (() => void)[] = [];
  answerBy((request) => isHeld(request) && new Promise<void>((resolve) => waiting.push(resolve)));
  return {
    isWaiting: () => vi.waitUntil(() => waiting.length > 0),
    letGo(): void {
      answerBy(() => {});
      for (const resolve of waiting) resolve();
    },
  };
}

test.each([
  ['lines', ['cartItems', 'entries']],
  ['prices', ['cartPricing']],
])('the basket shows each change though the answer to it names no %s', async (_, missingFields) => {
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    const answer = await sandbox.fetch(request);
    if (request.method === 'GET' || !/cart/.test(request.url)) return answer;
    const text = await answer.text();
    const brief = text ? JSON.parse(text) : {};
    for (const field of missingFields) delete brief[field];
    return Response.json(brief, { status: answer.status });
  });
  await settled(add(skuOf(standard)));
  await settled(add(skuOf(thousands)));
  if (isHybris) await read();
  await CartService.setQuantity(lineOf(standard), 3);
  expect(pieces()).toEqual([
    [standard.name.en, 3],
    [thousands.name.en, 1],
  ]);
  expect(basket().totalPrice.value).toBeGreaterThan(0);
  await CartService.remove([lineOf(standard)]);
  expect(pieces()).toEqual([[thousands.name.en, 1]]);
  await CartService.remove([lineOf(thousands)]);
  await settled(add(skuOf(standard)));
  if (isHybris) await read();
  expect(pieces()).toEqual([[standard.name.en, 1]]);
});

test('after another phone has removed a line, changes still apply to the right articles', async () => {
  await fill(standard, thousands, reducedBy5, promotion);
  const [, second, third] = basket().entries;
  phone.removeElsewhere();
  await CartService.setQuantity(second, 3);
  expect(pieces()).toEqual([
    [thousands.name.en, 3],
    [reducedBy5.name.en, 1],
    [promotion.name.en, 1],
  ]);
  phone.removeElsewhere();
  await CartService.remove([second, third]);
  expect(pieces()).toEqual([[promotion.name.en, 1]]);
  await expect(CartService.setQuantity(second, 2)).rejects.toThrow(/no longer/);
});

test('a product whose add was found after its answer was lost can be removed and added again', async () => {
  await fill(thousands);
  answerBy((request) => {
    if (isAdd(request)) throw new TypeError('The connection was lost');
  });
  await settled(add(skuOf(standard)));
  expect(CartSelector.isCartDirty(phone.store.getState())).toBe(true);
  answerBy(() => {});
  await read();
  await CartService.remove([lineOf(standard)]);
  await settled(add(skuOf(standard)));
  await read();
  expect(pieces()).toEqual([
    [thousands.name.en, 1],
    [standard.name.en, 1],
  ]);
});

test('an add whose answer was lost is made once, and not mistaken for one that was tried between', async () => {
  await fill(thousands);
  answerBy((request) => {
    if (isAdd(request)) throw new TypeError('The connection was lost');
  });
  await settled(add(skuOf(standard)));
  answerBy(() => {});
  const path = isHybris ? '/entries' : '/items';
  sandbox.shared.faults.push({ path, times: 1, failure: 'error', delay: 0 });
  await settled(add(skuOf(promotion)));
  await settled(add(skuOf(promotion)));
  await settled(add(skuOf(standard)));
  await read();
  expect(pieces()).toEqual([
    [thousands.name.en, 1],
    [standard.name.en, 1],
    [promotion.name.en, 1],
  ]);
});

test.each([
  ['a guest', async () => {}, '/cart'],
  ['a member', () => signIn(), '/cart'],
  // Hybris finds a member's basket by one call, and reads it by another.
  ['a member whose basket was found', () => signIn(), isHybris ? '/carts/' : '/cart'],
])('when the add of %s fails before the basket loads, the next press makes it', async (_, enter, path) => {
  await enter();
  await fill(thousands);
  const before = pieces();
  const { faults } = sandbox.shared;
  faults.push({ path, times: 20, failure: 'error', delay: 0 });
  phone.restart();
  await AuthService.restore();
  expect(await read()).toMatchObject({ status: false });
  faults.splice(0, Infinity, {
    path: isHybris ? '/entries' : '/items',
    times: 1,
    failure: 'error',
    delay: 0,
  });
  const presses = [add(skuOf(promotion))];
  await settled(...presses);
  presses.push(add(skuOf(promotion)));
  await settled(...presses);
  expect(presses.map(({ mock }) => mock.calls[0][0])).toEqual([{ success: false }, { success: true }]);
  await read();
  expect(pieces()).toEqual([...before, [promotion.name.en, 1]]);
});

test('when the add of a member fails before the guest’s basket is merged, the next press makes it', async () => {
  await fill(thousands, reducedBy5);
  const { faults } = sandbox.shared;
  faults.push({ path: '/cart', times: 50, failure: 'error', delay: 0 });
  await signIn();
  const presses = [add(skuOf(promotion))];
  await settled(...presses);
  // The baskets are merged only while the second press checks whether the first add was made.
  faults.splice(0, Infinity, { path: '/cart', times: 1, failure: 'error', delay: 0 });
  presses.push(add(skuOf(promotion)));
  await settled(...presses);
  expect(presses.map(({ mock }) => mock.calls[0][0])).toEqual([{ success: false }, { success: true }]);
  await read();
  expect(pieces()).toEqual(
    expect.arrayContaining([
      [reducedBy5.name.en, 1],
      [promotion.name.en, 1],
    ]),
  );
});

test('when the back end has forgotten the basket, a change fails and the next read opens another', async () => {
  await fill(standard);
  switchTo('carts', 'vanish now');
  await expect(CartService.setQuantity(lineOf(standard), 2)).rejects.toThrow(/basket/);
  expect(CartSelector.shouldRefreshCart(phone.store.getState()) || pieces().length === 0).toBe(true);
  await read();
  expect(pieces()).toEqual([]);
  await settled(add(skuOf(thousands)));
  expect(CartSelector.getBasketCount(phone.store.getState())).toBe(1);
});

test('a basket that was ordered on another phone is replaced by a new one', async () => {
  await signIn();
  await read();
  phone.storedCart(shoppers.gold.email).order = '80000001';
  const answer = await phone.askForDelivery();
  expect(answer).toMatchObject({ status: false, message: expect.stringContaining('already been ordered') });
  await read();
  expect(pieces()).toEqual([]);
  await settled(add(skuOf(thousands)));
  expect(pieces()).toEqual([[thousands.name.en, 1]]);
});

test('what is added after the basket was ordered on another phone is put in a new one', async () => {
  await signIn();
  await read();
  phone.storedCart(shoppers.gold.email).order = '80000001';
  await settled(add(skuOf(thousands)));
  await read();
  expect(pieces()).toEqual([[thousands.name.en, 1]]);
});

test.skipIf(isHybris)('a basket that gets its order’s number before it is paid stays open', async () => {
  await fill(standard);
  reword('"status":"IN_PROCESS"', '"status":"IN_PROCESS","orderNumber":"80000001"');
  await read();
  expect(pieces()).toEqual([[standard.name.en, 1]]);
  expect(await phone.askForDelivery()).toMatchObject({ status: true });
});

test('a guest whose basket was ordered can go on, though the phone has forgotten the order', async () => {
  await fill(standard);
  phone.storedCart().order = '80000001';
  phone.restart();
  await settled(add(skuOf(thousands)));
  await read();
  expect(pieces()).toEqual([[thousands.name.en, 1]]);
});

test.runIf(isHybris)(
  'a guest’s basket can be changed after answers that name it by its code alone',
  async () => {
    await fill(standard);
    reword('"guid":', '"other":');
    await read();
    phone.store.dispatch(CartActions.saveCartDelivery({ code: basket().code, totalUnitCount: 1 }));
    await settled(add(skuOf(thousands)));
    await read();
    expect(pieces()).toHaveLength(2);
  },
);

/** Until this ends, a basket answers in this way to the requests of this kind. */
function refuse(cartId: string, isMeant: (request: Request) => boolean, answer: () => Response): () => void {
  const { fetch } = sandbox;
  sandbox.fetch = (request) => (request.url.includes(cartId) && isMeant(request) ? answer() : fetch(request));
  return () => {
    sandbox.fetch = fetch;
  };
}

test.each([403, 409, 410, 422])(
  'an add that an ordered basket refuses with status %i is made in a new one',
  async (status) => {
    await signIn();
    await read();
    const cart = phone.storedCart(shoppers.gold.email);
    cart.order = '80000001';
    refuse(isHybris ? cart.code : cart.guid, isAdd, () => Response.json({ message: 'No' }, { status }));
    await settled(add(skuOf(thousands)));
    await read();
    expect(pieces()).toEqual([[thousands.name.en, 1]]);
  },
);

test.each<[string, object, number]>([
  ['410', {}, 410],
  ['an error of the cart', { errors: [{ type: 'CartError', reason: 'closed' }] }, 409],
])('a guest whose basket is refused with %s gets a new one', async (_, answer, status) => {
  await fill(standard);
  const { code, guid } = (await savedGuestCart())!;
  refuse(
    isHybris ? guid : code,
    () => true,
    () => Response.json(answer, { status }),
  );
  await read();
  await settled(add(skuOf(thousands)));
  await read();
  expect(pieces()).toEqual([[thousands.name.en, 1]]);
});

const html = { 'content-type': 'text/html' };

test.each<[string, () => Response]>([
  ['a page', () => new Response('<html>Not found</html>', { status: 404, headers: html })],
  ['nothing', () => new Response(null, { status: 404 })],
  ['JSON', () => Response.json({ message: 'no Route matched' }, { status: 404 })],
])('a guest’s basket stays when a gateway answers with %s in place of all carts', async (_, answer) => {
  await fill(standard);
  const answerAgain = refuse('/cart', () => true, answer);
  await read();
  phone.restart();
  await AuthService.restore();
  await read();
  answerAgain();
  await read();
  expect(pieces()).toEqual([[standard.name.en, 1]]);
});

test('a guest’s basket stays after a single refusal', async () => {
  await fill(standard);
  const { code, guid } = (await savedGuestCart())!;
  const refusal = { errors: [{ type: 'CartError', reason: 'notFound' }] };
  const answerAgain = refuse(isHybris ? guid : code, isRead, () => {
    answerAgain();
    return Response.json(refusal, { status: 400 });
  });
  await read();
  expect(pieces()).toEqual([[standard.name.en, 1]]);
});

test('a quantity can be changed though the back end puts a part of it in another line', async () => {
  await fill(storeFulfilled);
  phone.storedCart().area = delivery.area('ae', 'Z1').code;
  await CartService.setQuantity(lineOf(storeFulfilled), 5);
  expect(pieces()).toEqual([
    [storeFulfilled.name.en, 3],
    [storeFulfilled.name.en, 2],
  ]);
  await CartService.setQuantity(lineOf(storeFulfilled), 2);
  expect(basket().totalUnitCount).toBe(4);
});

test('what a guest adds while signing in is put in the shopper’s basket', async () => {
  await fill(thousands);
  const { isWaiting, letGo } = holdBack(isAdd);
  const presses = [add(skuOf(reducedBy5)), add(skuOf(standard))];
  await isWaiting();
  await signIn();
  letGo();
  await settled(...presses);
  for (const { mock } of presses) expect(mock.calls).toEqual([[{ success: true }]]);
  await read();
  expect(pieces().sort()).toEqual([
    [reducedBy5.name.en, 1],
    [thousands.name.en, 2],
    [standard.name.en, 3],
  ]);
});

test.runIf(isHybris)(
  'a guest’s first article reaches the shopper’s basket though it is added while signing in',
  async () => {
    const { isWaiting, letGo } = holdBack(isAdd);
    const press = add(skuOf(reducedBy5));
    await isWaiting();
    await signIn();
    letGo();
    await settled(press);
    await read();
    expect(pieces()).toContainEqual([reducedBy5.name.en, 1]);
  },
);

test('when the add of a guest fails, a press after signing in makes it, whatever is in the shopper’s basket', async () => {
  const { email, password } = shoppers.gold;
  const path = isHybris ? '/entries' : '/cart';
  sandbox.shared.faults.push({ path, times: 1, failure: 'error', delay: 0 });
  await settled(add(skuOf(reducedBy5)));
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await settled(add(skuOf(reducedBy5)));
  await read();
  expect(pieces()).toContainEqual([reducedBy5.name.en, 1]);
});

test.each<[string, typeof isAdd, ask: () => ReturnType<typeof add>]>([
  [
    'a read',
    isRead,
    () => {
      const callback = vi.fn();
      phone.store.dispatch(CartActions.getCart({ callback }));
      return callback;
    },
  ],
  ['an add', isAdd, () => add(skuOf(reducedBy5))],
  [
    'the opening',
    isOpening,
    () => {
      const callback = vi.fn();
      phone.store.dispatch(CartActions.openCart({ callback }));
      return callback;
    },
  ],
])(
  'a late answer to %s does not bring back the basket of a shopper who has signed out',
  async (_, isHeld, ask) => {
    await signIn();
    await read();
    const { guid } = basket();
    const { isWaiting, letGo } = holdBack(isHeld);
    const callback = ask();
    await isWaiting();
    await AuthService.signOut();
    const cartGuids: unknown[] = [];
    phone.store.subscribe(() => cartGuids.push(CartSelector.getCart(phone.store.getState())?.guid));
    letGo();
    await settled(callback);
    // The next sign-in would merge it into another account.
    expect((await savedGuestCart())?.guid).not.toBe(guid);
    await read();
    expect(callback).toHaveBeenCalledTimes(1);
    expect(cartGuids).not.toContain(guid);
  },
);

test('an add that still waits when its member signs out does not reach the next shopper’s basket', async () => {
  await signIn();
  await read();
  const { isWaiting, letGo } = holdBack(isAdd);
  const presses = [add(skuOf(reducedBy5)), add(skuOf(promotion))];
  await isWaiting();
  await AuthService.signOut();
  letGo();
  await settled(...presses);
  await settled(add(skuOf(thousands)));
  await read();
  expect(pieces()).toEqual([[thousands.name.en, 1]]);
});

test.runIf(isHybris)('a late answer about an earlier “buy now” leaves the basket as it is', async () => {
  await signIn();
  await fill(standard);
  const before = pieces();
  const buy = async (code: string) => {
    await dispatchAndWait((callback) => CartActions.buyNow({ code, quantity: 1, callback }));
    return cartState(phone.store.getState()).buyNow!.qrtBillingPageData!.cart as object;
  };
  const earlier = await buy(skuOf(promotion));
  await buy(skuOf(thousands));
  phone.store.dispatch(CartActions.saveCartDelivery(earlier));
  expect(pieces()).toEqual(before);
});

test.runIf(isHybris)('a change updates the basket’s points, even if the old ones arrive late', async () => {
  await signIn();
  await fill(standard);
  const points = () => basket().totalLoyaltyPoints;
  await vi.waitFor(() => expect(points()).toBeGreaterThan(0));
  const before = points();

  const late = holdBack(({ url }) => url.includes('/ovantipoints'));
  await read();
  await late.isWaiting();
  answerBy(() => {});
  await CartService.setQuantity(lineOf(standard), 5);
  await vi.waitFor(() => expect(points()).toBeGreaterThan(before));
  const shownPoints = new Set<number>();
  phone.store.subscribe(() => shownPoints.add(points()));
  late.letGo();
  await read();
  expect(shownPoints).not.toContain(before);
});

test('the delivery step gets the basket with a change that was still being saved', async () => {
  await fill(standard);
  const change = CartService.setQuantity(lineOf(standard), 3);
  await phone.askForDelivery();
  await change;
  const { cart } = CartSelector.getShippingDetails(phone.store.getState()) as Record<string, never>;
  expect(cart[isHybris ? 'entries' : 'cartItems']).toMatchObject([{ quantity: 3 }]);
});
