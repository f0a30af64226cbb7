/*
 * Loses, delays or refuses the requests of a basket and checks that its goods are neither lost nor
 * doubled. Tests put a function between app and sandbox with `answerBy`, act through `phone` and
 * compare the pieces at the end. The mocked `pause` ties the two together: when the app waits
 * before it looks again, `endRefusals` runs and can let the shop recover. The back ends differ in
 * their requests, so some tests are skipped for Hybris.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { phone, putInBasket } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { cartCodes } from './codes/cartCodes';
import { getEnteredCodes } from './codes/getEnteredCodes';
import { CartService } from './services/CartService';
import { forgetCart } from './services/forgetCart';
import { ordersAwaitingOutcome } from './services/ordersAwaitingOutcome';
import { savedGuestCart } from './services/savedCarts';
import { waitForCartChanges } from './services/waitForCartChanges';

const { promotion, standard, thousands } = special;
const { add, basket, lineOf, pieces, read, settled, skuOf } = phone;

/** Called when the app waits before its second look. */
let endRefusals = (): void => {};
// No test really waits. A pause of 500 ms ends at once, while one of 2000 ms also runs
// `endRefusals` and waits for its promise. Vitest hoists this call above the imports, which works
// because `endRefusals` is read only when the app pauses.
vi.mock('@/platform/pause', () => ({
  pause: async (milliseconds: number) => milliseconds > 1000 && endRefusals(),
}));

beforeEach(phone.begin);
// Some tests move the clock with a spy on `Date.now`, which would otherwise stay in force for the
// tests that follow.
afterEach(() => {
  vi.restoreAllMocks();
  endRefusals = () => {};
});

/**
 * Waits for the changes that the sign-in starts, so that the merge has been tried before a test
 * goes on.
 */
async function signIn({ email, password } = shoppers.gold): Promise<void> {
  await AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
  await waitForCartChanges();
}

/**
 * Looks at the address and the body, as the two back ends ask for a merge in different ways. The
 * body is read from a clone because it can be read just once.
 */
const isMerge = async (request: Request): Promise<boolean> =>
  /transfer|toMergeCartGuid/.test(request.url + (await request.clone().text()));
const isCartRead = ({ method, url }: Request) => method === 'GET' && /cart/.test(url);

/** Lets the services answer by this function, where it returns something. */
function answerBy(answer: (request: Request) => unknown): void {
  // `answer` gets a clone, so it may read the body and the sandbox still receives the request
  // unread. An error thrown by `answer` reaches the app like a broken connection. A later call of
  // `answerBy` replaces the earlier function.
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    return ((await answer(request.clone())) as Response | undefined) ?? sandbox.fetch(request);
  });
}

test.each([
  ['no read works', Infinity],
  ['the next read fails', 1],
])('baskets are merged once, though %s when something else is added', async (_, failures) => {
  await settled(add(skuOf(promotion)));
  let failingReads = 0;
  let isMerged = false;
  answerBy(async (request) => {
    if (!isMerged && (await isMerge(request))) {
      isMerged = true;
      failingReads = Infinity;
      // The shop carries out the merge before the connection breaks. The app can't know this, and
      // as reads fail from now on, it can't find out during the sign-in either. A second merge
      // would give 2 pieces.
      await sandbox.fetch(request);
      throw new TypeError('The connection was lost');
    }
    // The count is compared before it is lowered: with 1, one read fails and the next passes at 0.
    // `Infinity` stays as it is, so reads fail until the test sets 0.
    return isCartRead(request) && failingReads-- > 0 ? new Response('', { status: 502 }) : undefined;
  });
  await signIn();
  failingReads = failures;
  await settled(add(skuOf(thousands)));
  failingReads = 0;
  await read();
  expect(pieces()).toContainEqual([promotion.name.en, 1]);
});

test('baskets are merged once, though the shopper looks at theirs only some minutes after a time-out', async () => {
  await settled(add(skuOf(promotion)));
  let merge: (() => unknown) | undefined;
  answerBy(async (request) => {
    if (merge || !(await isMerge(request))) return undefined;
    // Keeps the first merge to be carried out after the sign-in, while the app already has its
    // 504. Later merges pass straight to the sandbox and would double the goods.
    merge = () => sandbox.fetch(request);
    return new Response('', { status: 504 });
  });
  await signIn();
  await merge!();
  // 200 seconds, a little over three minutes. The time is taken before the spy is set and then
  // stands still.
  const later = Date.now() + 200_000;
  vi.spyOn(Date, 'now').mockImplementation(() => later);
  await read();
  expect(pieces()).toContainEqual([promotion.name.en, 1]);
});

test('a guest’s basket is merged though another phone has filled the shopper’s since a merge that was lost', async () => {
  await signIn();
  await read();
  const { lines } = phone.storedCart(shoppers.gold.email);
  await AuthService.signOut();
  await settled(add(skuOf(promotion)));
  await read();
  answerBy(async (request) => {
    if (!(await isMerge(request))) return undefined;
    // This merge is not carried out, but the member's basket changes all the same, since `lines`
    // belongs to the cart that the sandbox stores. A changed basket is therefore no proof of a
    // merge.
    lines[0].quantity += 2;
    throw new TypeError('The connection was lost');
  });
  await signIn();
  answerBy(() => undefined);
  await read();
  expect(pieces()).toContainEqual([promotion.name.en, 1]);
});

test('baskets are merged once, though the answer is lost and the shop shows the goods only a moment later', async () => {
  await signIn();
  await read();
  await AuthService.signOut();
  await settled(add(skuOf(promotion)));
  const earlierAnswers = new Map<string, Response>();
  let isMerged = false;
  let isLate = true;
  endRefusals = () => {
    isLate = false;
  };
  answerBy(async (request) => {
    if (!isMerged && (await isMerge(request))) {
      isMerged = true;
      await sandbox.fetch(request);
      throw new TypeError('The connection was lost');
    }
    if (!isCartRead(request)) return undefined;
    // After the merge, an address that was read before gives its old answer until the app pauses.
    // The goods seem to be missing, which must not lead to a second merge.
    const earlierAnswer = isMerged && isLate ? earlierAnswers.get(request.url) : undefined;
    const answer = earlierAnswer ?? (await sandbox.fetch(request));
    // A body can be read once, so the app gets one copy and the other is kept for the next read.
    earlierAnswers.set(request.url, answer.clone());
    return answer;
  });
  await signIn();
  await read();
  expect(pieces()).toContainEqual([promotion.name.en, 1]);
});

/**
 * Title, change and the products that the basket must hold afterwards, one piece of each and in
 * this order.
 */
type LateChange = [string, () => Promise<void>, (typeof standard)[]];
const addition: LateChange = [
  'a product is added once',
  () => putInBasket(skuOf(standard)),
  [thousands, promotion, standard],
];
const removal: LateChange = [
  'only the chosen line is removed',
  () => CartService.remove([lineOf(thousands)]),
  [promotion],
];

// Hybris knows lines by their number only, which the first removal changes.
test.each(isHybris ? [addition] : [addition, removal])(
  '%s, though a gateway gives up on a request that is carried out later',
  async (_, change, products) => {
    for (const product of [thousands, promotion]) await settled(add(skuOf(product)));
    await read();
    answerBy((request) => {
      if (isCartRead(request)) return undefined;
      // Just the first change is held back; from now on all requests pass.
      answerBy(() => undefined);
      endRefusals = () => {
        // Clears itself first, so the held request is carried out once, be it during a pause of
        // the app or by the call at the end of the test.
        endRefusals = () => {};
        return sandbox.fetch(request);
      };
      return new Response('', { status: 504 });
    });
    // The shopper tries again if the first attempt fails. For the addition, the held request and
    // this attempt together must still give 1 piece, not 2.
    await change().catch(change);
    await endRefusals();
    await read();
    expect(pieces()).toEqual(products.map(({ name }) => [name.en, 1]));
  },
);

test('a guest’s promo code reaches the member’s basket though the guest’s can’t be read any more', async () => {
  await settled(add(skuOf(promotion)));
  await read();
  // Reads fail just while the code is entered. The sign-in meets a working shop again.
  answerBy((request) => (isCartRead(request) ? new Response('', { status: 502 }) : undefined));
  await cartCodes.addCode('WELCOME10');
  answerBy(() => undefined);
  await signIn();
  expect(getEnteredCodes(basket(), true)).toMatchObject([{ id: 'WELCOME10' }]);
});

/**
 * Neither answer has the agreed `CartError` in its body, so neither is the cart service's own word
 * that the basket is gone.
 */
const notFound = () => new Response('<html>', { status: 404, headers: { 'content-type': 'text/html' } });
const forbidden = () => new Response(null, { status: 403 });

test.each<[string, () => Promise<unknown>, () => Response]>([
  ['a guest’s basket stays when some instances answer with a page', async () => {}, notFound],
  ['a guest’s basket stays when some instances refuse it', async () => {}, forbidden],
  ['a member’s basket stays when some instances answer with a page', signIn, notFound],
  ['a member’s basket stays when some instances refuse it', signIn, forbidden],
])('%s', async (_, enter, answer) => {
  await enter();
  await settled(add(skuOf(promotion)));
  await read();
  const { code, guid, totalUnitCount } = basket();
  phone.switchTo('cartCreation', 'opens each time');
  phone.restart();
  answerBy(({ url }) => (url.includes(code) || url.includes(guid) ? answer() : undefined));
  // The refusals end at the app's first long pause, so the basket survives only if the app looks
  // again before it gives up.
  endRefusals = () => answerBy(() => undefined);
  await AuthService.restore();
  await read();
  expect(basket().totalUnitCount).toBe(totalUnitCount);
});

test('a guest’s basket is merged though some instances don’t find it at the sign-in', async () => {
  await settled(add(skuOf(promotion)));
  // Read before the sign-in, after which the guest's basket is no longer the current one.
  const { guid } = (await savedGuestCart())!;
  answerBy(async (request) =>
    request.url.includes(guid) || (await isMerge(request)) ? new Response(null, { status: 404 }) : undefined,
  );
  endRefusals = () => answerBy(() => undefined);
  await signIn();
  // Ends the refusals even if the app hasn't paused, so that the read below can complete the
  // merge.
  endRefusals();
  await read();
  expect(pieces()).toContainEqual([promotion.name.en, 1]);
});

test.each([400, 401, 403, 409, 500])(
  'a guest whose basket is refused with %i for more than ten minutes gets a new one',
  async (status) => {
    await settled(add(skuOf(promotion)));
    const { code, guid } = (await savedGuestCart())!;
    const refusal = { message: 'No' };
    answerBy(({ url }) =>
      url.includes(isHybris ? guid : code) ? Response.json(refusal, { status }) : undefined,
    );
    // The first refusal is reported but doesn't replace the basket yet.
    expect(await read()).toMatchObject({ status: false });
    // Ten minutes and one second. The refusals go on, so the article can only end up in another
    // basket, without the promotion.
    const later = Date.now() + 601_000;
    vi.spyOn(Date, 'now').mockImplementation(() => later);
    phone.restart();
    await settled(add(skuOf(thousands)));
    await read();
    expect(pieces()).toEqual([[thousands.name.en, 1]]);
  },
);

test.skipIf(isHybris).each([
  ['guest', async () => {}],
  ['member, to whom the service still gives it,', signIn],
])('a %s whose basket the shop has cancelled gets a new one', async (_, enter) => {
  await enter();
  await settled(add(skuOf(promotion)));
  await read();
  const { guid } = basket();
  answerBy(async (request) => {
    // A guest's basket is read by its id, a member's through `/resolve`. Both give the real cart
    // with another status.
    if (!request.url.endsWith(guid) && !request.url.endsWith('/resolve')) return undefined;
    return Response.json({ ...(await (await sandbox.fetch(request)).json()), status: 'CANCELLED' });
  });
  await read();
  await settled(add(skuOf(thousands)));
  await read();
  expect(pieces()).toEqual([[thousands.name.en, 1]]);
});

/** Lets a bank check the payment of the basket, which takes no changes until then. */
function awaitPayment(status = 'AWAITING_PAYMENT_RESULT'): void {
  // Noted now, as `basket()` may be a new one by the time a request comes.
  const { guid } = basket();
  answerBy(async (request) => {
    if (!request.url.includes(guid) && !request.url.endsWith('/resolve')) return undefined;
    if (request.method !== 'GET') return Response.json({ type: 'CART_LOCKED' }, { status: 409 });
    const cart = await (await sandbox.fetch(request)).json();
    // `/resolve` may already give the new basket, which keeps its own status.
    return Response.json(cart.id === guid ? { ...cart, status } : cart);
  });
}

test.skipIf(isHybris)(
  'while a bank checks what another phone has paid, articles get a new basket; unpaid goods come back after that',
  async () => {
    await signIn();
    await read();
    const goods = pieces();
    awaitPayment();
    await settled(add(skuOf(promotion)));
    await settled(add(skuOf(thousands)));
    const newBasket = [promotion, thousands].map(({ name }) => [name.en, 1]);
    expect(pieces()).toEqual(newBasket);
    answerBy(() => undefined);
    await read();
    // The old basket is open again, but the new one stays until it is forgotten. Then the unpaid
    // goods return.
    expect(pieces()).toEqual(newBasket);
    await forgetCart(basket().code);
    await read();
    expect(pieces()).toEqual(goods);
  },
);

test.skipIf(isHybris)('a basket whose payment is checked for a moment only is not replaced', async () => {
  await signIn();
  await read();
  const goods = pieces();
  awaitPayment();
  endRefusals = () => answerBy(() => undefined);
  await settled(add(skuOf(promotion)));
  // The article doesn't join the old goods, nor does it get a basket of its own.
  expect(pieces()).toEqual(goods);
});

test.skipIf(isHybris).each([
  ['guest', async () => {}, 'AWAITING_PAYMENT_RESULT'],
  ['guest', async () => {}, 'SUBMITTED'],
  ['member', signIn, 'AWAITING_PAYMENT_RESULT'],
])('a %s who has left the bank’s page keeps the basket for ten minutes', async (_, enter, status) => {
  await enter();
  await settled(add(skuOf(promotion)));
  await read();
  const goods = pieces();
  const { code: cartId, guid } = basket();
  const followedUntil = Date.now() + 600_000;
  await ordersAwaitingOutcome.add(
    { cartId, guid, total: 1, paymentMode: 'KNET' },
    { stage: 'stopped', told: 'notOrdered', followedUntil },
  );
  awaitPayment(status);
  await settled(add(skuOf(thousands)));
  expect(pieces()).toEqual(goods);
  // Exactly the end of the ten minutes, so the limit itself already counts as over. One
  // millisecond earlier the old basket would still be kept.
  vi.spyOn(Date, 'now').mockReturnValue(followedUntil);
  await settled(add(skuOf(thousands)));
  expect(pieces()).toEqual([[thousands.name.en, 1]]);
});
