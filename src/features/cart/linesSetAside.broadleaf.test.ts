/*
 * Sets basket lines aside, puts them back and checks that no piece is lost or doubled on the way.
 * The tests drive the app through `phone`, whose store shows the basket, while `sandbox` plays the
 * back end and can be told to fail. Lines wait in local storage between `moveFromCart` and
 * `returnToCart`, so several tests look at that list as well as at the basket. Tests that change
 * the transport with `sendThrough` pass other requests on to the sandbox.
 */
import { beforeEach, expect, test } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { AuthService } from '@/features/session/services/AuthService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { special } from '@/testing/catalogue';
import { phone, putInBasket } from '@/testing/phone';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { bodiesTo } from '@/testing/shop';
import { cast } from '@/testing/shoppers';
import { callAndStore } from './broadleaf/callAndStore';
import { CartService } from './services/CartService';
import { forgetCart } from './services/forgetCart';
import { linesSetAside } from './services/linesSetAside';
import { ordersAwaitingOutcome } from './services/ordersAwaitingOutcome';
import { CartSelector } from './state/CartSelector.broadleaf';

const { standard, thousands, reducedBy5 } = special;
const nameOf = ({ name }: typeof standard) => name.en;

/**
 * Reads the stored list itself, past `linesSetAside`. It gives null, not an empty list, once
 * nothing waits any more.
 */
const waiting = () => LocalStorage.get<{ sku: string }[]>(LocalStorageKeys.BL_DELETED_CARTITEMS);
const add = (product: typeof standard, quantity = 1) => putInBasket(phone.skuOf(product), quantity);

beforeEach(phone.begin);

test('lines that were set aside are put back once, and what was added meanwhile stays', async () => {
  await add(standard, 2);
  await add(thousands);
  await linesSetAside.moveFromCart([phone.lineOf(standard)]);
  expect(phone.pieces()).toEqual([[nameOf(thousands), 1]]);
  await add(reducedBy5);
  // Both calls start before either has ended, as two screens could do. Had each put the line back,
  // `standard` would have 4 pieces instead of 2. It comes last because it is added anew, after
  // `reducedBy5`.
  await Promise.all([linesSetAside.returnToCart(), linesSetAside.returnToCart()]);
  const whole = [
    [nameOf(thousands), 1],
    [nameOf(reducedBy5), 1],
    [nameOf(standard), 2],
  ];
  expect(phone.pieces()).toEqual(whole);
  await linesSetAside.returnToCart();
  expect(phone.pieces()).toEqual(whole);
});

test('a line that is set aside while its quantity changes comes back with the new quantity', async () => {
  await add(standard);
  await add(thousands);
  const line = phone.lineOf(standard);
  // The change of quantity starts first and is still under way when the line is moved. `line` was
  // read while it had 1 piece, so the 3 can't come from the object that is passed in.
  await Promise.all([CartService.setQuantity(line, 3), linesSetAside.moveFromCart([line])]);
  expect(phone.pieces()).toEqual([[nameOf(thousands), 1]]);
  await linesSetAside.returnToCart();
  expect(phone.pieces()).toContainEqual([nameOf(standard), 3]);
});

test('a line that the shopper added again and ordered is not put back into the next basket', async () => {
  await add(standard);
  await add(thousands);
  await linesSetAside.moveFromCart([phone.lineOf(standard), phone.lineOf(thousands)]);
  // From here on `standard` is both set aside and in the basket that is then forgotten. Putting it
  // back would give the shopper a second one, so `thousands` returns alone.
  await add(standard);
  await forgetCart(phone.basket().code);
  await linesSetAside.returnToCart();
  expect(phone.pieces()).toEqual([[nameOf(thousands), 1]]);
});

test('a removal whose answer is lost neither loses nor doubles a line', async () => {
  await add(standard);
  await add(thousands);
  // Both removals reject, once for a lost answer and once for an error. The rejection alone
  // doesn't tell whether the line has left the basket, so the return has to end with one piece of
  // each in both cases.
  sandbox.shared.faults.push({ path: '/items', times: 1, delay: 0, failure: 'lost' });
  await expect(linesSetAside.moveFromCart([phone.lineOf(standard)])).rejects.toThrow();
  sandbox.shared.faults.push({ path: '/items', times: 1, delay: 0, failure: 'error' });
  await expect(linesSetAside.moveFromCart([phone.lineOf(thousands)])).rejects.toThrow();
  await linesSetAside.returnToCart();
  // The order of the lines doesn't matter here. Without a comparator, `sort` compares each pair as
  // text, such as "name,1", which is enough to bring both lists into the same order.
  expect(phone.pieces().sort()).toEqual(
    [
      [nameOf(standard), 1],
      [nameOf(thousands), 1],
    ].sort(),
  );
});

test('lines are kept while the back end fails, and one that has sold out does not keep the others from being put back', async () => {
  await add(standard);
  await add(thousands);
  await linesSetAside.moveFromCart([phone.lineOf(standard), phone.lineOf(thousands)]);
  // Unlike a fault with `times`, this setting stays until it is changed back below.
  sandbox.shared.settingsOf('broadleaf').failure = 'error';
  await expect(linesSetAside.returnToCart()).rejects.toThrow();
  expect(await waiting()).toHaveLength(2);

  sandbox.shared.settingsOf('broadleaf').failure = 'none';
  sandbox.shared.press('stock', phone.skuOf(standard), 'sell out');
  await linesSetAside.returnToCart();
  expect(phone.pieces()).toEqual([[nameOf(thousands), 1]]);
  // The line that has sold out leaves the list too, though it didn't reach the basket. If it
  // stayed, each later return would try it again.
  expect(await waiting()).toBeNull();
});

// These refusals say nothing about the article itself, so `returnToCart` resolves but has to keep
// the line, unlike one that has sold out.
test.each([401, 408, 429])('a line refused for the moment (status %i) is put back later', async (status) => {
  await add(standard);
  await add(thousands);
  await linesSetAside.moveFromCart([phone.lineOf(standard)]);
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    const isAdd = request.method === 'POST' && request.url.endsWith('/items');
    return isAdd ? Response.json({ type: 'TRY_LATER' }, { status }) : sandbox.fetch(request);
  });
  await linesSetAside.returnToCart();
  expect(phone.pieces()).toEqual([[nameOf(thousands), 1]]);

  // Takes the refusal away. Until then, each attempt to add the line would end like the first.
  sendThrough(async (input, init) => sandbox.fetch(new Request(input, init)));
  await linesSetAside.returnToCart();
  expect(phone.pieces()).toEqual([
    [nameOf(thousands), 1],
    [nameOf(standard), 1],
  ]);
});

test('a line that a single instance refuses is put back all the same', async () => {
  await add(standard);
  await linesSetAside.moveFromCart([phone.lineOf(standard)]);
  let isRefused = false;
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    // Just the first request to `/items` is refused. As `returnToCart` is called once, the second
    // attempt has to come from within that call.
    if (isRefused || !request.url.endsWith('/items')) return sandbox.fetch(request);
    isRefused = true;
    return new Response(null, { status: 403 });
  });
  await linesSetAside.returnToCart();
  expect(phone.pieces()).toEqual([[nameOf(standard), 1]]);
});

test('a line is kept while the basket takes no changes because its payment is awaited', async () => {
  await add(standard);
  await linesSetAside.moveFromCart([phone.lineOf(standard)]);
  // The basket now reads as awaiting its payment, and a change is answered with 409. Each helper
  // returns the function that ends its effect.
  const endPayment = [
    reword('"IN_PROCESS"', '"AWAITING_PAYMENT_RESULT"'),
    answerWith('"quantity":1', { type: 'CART_LOCKED' }, 409),
  ];
  await linesSetAside.returnToCart();
  for (const end of endPayment.reverse()) end();
  await linesSetAside.returnToCart();
  expect(phone.pieces()).toEqual([[nameOf(standard), 1]]);
});

test('a shopper who signs out while lines are set aside finds the whole basket at the next sign-in', async () => {
  const { email, password } = cast.kw.silver;
  const signIn = async () =>
    AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
  await signIn();
  await phone.read();
  await add(thousands);
  await linesSetAside.moveFromCart([phone.lineOf(thousands)]);
  const before = phone.pieces();
  await AuthService.signOut();
  // The list is empty after the sign-out and the test doesn't call `returnToCart`, so the line
  // must be back in the member's basket by then.
  expect(await waiting()).toBeNull();
  await signIn();
  await phone.read();
  expect(phone.pieces()).toEqual([...before, [nameOf(thousands), 1]]);
});

test('lines set aside from a basket that may be ordered are kept after the sign-out, for the same shopper only', async () => {
  const [one, other] = [cast.kw.silver, cast.kw.gold];
  const signIn = async ({ email, password }: typeof one) => {
    await AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
    await phone.read();
  };
  await signIn(one);
  await add(thousands);
  await linesSetAside.moveFromCart([phone.lineOf(thousands)]);
  const { code: cartId, guid } = phone.basket();
  // Marks the basket as one that may become an order, so the sign-out can't simply put the lines
  // back into it. The mark is removed after the sign-out, as it matters at that moment.
  const order = await ordersAwaitingOutcome.add({ cartId, guid, total: 0, paymentMode: '' });
  await AuthService.signOut();
  await ordersAwaitingOutcome.remove(order);

  await signIn(other);
  const others = phone.pieces();
  await linesSetAside.returnToCart();
  expect(phone.pieces()).toEqual(others);
  // Whoever buys the same article takes nothing from the first shopper.
  await add(thousands);
  await AuthService.signOut();
  await signIn(one);
  await linesSetAside.returnToCart();
  expect(phone.pieces()).toContainEqual([nameOf(thousands), 1]);
});

test('a device that was set aside is put back with its warranty and one free gift, from the same warehouse', async () => {
  await LocalStorage.set(LocalStorageKeys.SELECTED_GDMS_WAREHOUSE, 'MCT1');
  const { appliance, warrantyTwoYears, freeGift } = special;
  const [cover] = warrantyTwoYears.colours[0].skus;
  await callAndStore.createCart({
    addItemRequest: {
      productId: appliance.id,
      sku: phone.skuOf(appliance),
      quantity: 1,
      dependentCartItems: [{ sku: cover.sku, quantity: 1, itemChoiceKey: `WARRANTY_${warrantyTwoYears.id}` }],
    },
  });
  await linesSetAside.moveFromCart([phone.lineOf(appliance)]);
  expect(phone.pieces()).toEqual([]);
  // Called after the line was set aside, so that the list holds just the requests of the return.
  // `toMatchObject` also compares the length of arrays: exactly one request is expected.
  const bodies = bodiesTo('/items');
  await linesSetAside.returnToCart();
  expect(bodies).toMatchObject([{ itemInternalAttributes: { warehouseCode: 'MCT1' } }]);
  // The gift was not in the request that created the cart, yet it must be there once, at no
  // charge. A gift that was sent back as well would make two.
  const [device] = CartSelector.getBlCart(phone.store.getState())!.cartItems!;
  expect(device.dependentCartItems).toMatchObject([
    { sku: cover.sku, quantity: 1 },
    { sku: phone.skuOf(freeGift), quantity: 1, total: { amount: 0 } },
  ]);
});
