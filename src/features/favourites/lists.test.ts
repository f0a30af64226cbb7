import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { getKitCalls } from '@/testing/kits';
import { FAVOURITES, getBackEndLists } from '@/testing/lists';
import { phone } from '@/testing/phone';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { readAllPages } from '@/utils/readAllPages';
import { type Listed, listedOf } from './models/Listed';
import { ListService } from './services/ListService';
import { listCore } from './services/listCore';
import { loadListedProducts } from './services/loadListedProducts';
import { FavouriteSelector } from './state/FavouriteSelector';

const products: Listed[] = [
  special.standard,
  special.coloursAndSizes,
  special.thousands,
  special.promotion,
].map(({ id: productId, name, colours: [{ id, skus }] }) =>
  listedOf({ id, productId, name: name.en, sku: skus[0].sku, skuList: skus.map(({ sku }) => sku) }),
);
const [vase, shirt] = products;

/** Codes in the back end's list: of colours in Hybris, of sizes in Broadleaf. */
const storedCodes = (list: string, shopper = shoppers.layla): string[] =>
  (getBackEndLists(shopper).find(({ name }) => name === list)?.entries ?? []).map(({ colour, sku }) =>
    isHybris ? colour : sku,
  );
const state = () => phone.store.getState();
const isLit = (product: Listed) => FavouriteSelector.isFavourite(state(), product);
const isListed = (product: Listed) => FavouriteSelector.isInAnyList(state(), product);
const fault = (changes: object) =>
  sandbox.shared.faults.push({ path: 'list', times: 1, delay: 0, failure: 'none', ...changes });

async function signIn({ email, password }: typeof shoppers.layla): Promise<void> {
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await listCore.refresh();
}

beforeEach(async () => {
  await phone.begin();
  await signIn(shoppers.layla);
});

const pressHeart = (product: Listed) => listCore.setFavourite(product, !isLit(product));

test('a pressed heart is on at once, and still on after the next start', async () => {
  const pressResult = pressHeart(vase);
  expect(isLit(vase)).toBe(true);
  expect(await pressResult).toMatchObject({ success: true });
  expect(storedCodes(FAVOURITES)).toContain(vase.code);
  phone.restart();
  await AuthService.restore();
  await vi.waitFor(() => expect(isLit(vase)).toBe(true));
});

test.skipIf(isHybris)(
  'a heart is sent before the lists are read again, and reported like other events',
  async () => {
    const { requests } = sandbox.shared;
    const before = requests.length;
    await pressHeart(vase);
    const listRequests = requests.slice(before).filter(({ path }) => path.includes('item-lists'));
    expect(listRequests.map(({ method }) => method)).toEqual(['POST', 'GET']);
    const event = () => getKitCalls('Engagement').find(({ facts }) => facts[0] === 'wishlist');
    await vi.waitFor(() => expect(event()?.facts[1]).toBeTruthy());
    expect(event()?.facts[1]).toMatchObject({ product_id: vase.product.productId, variant_id: vase.code });
  },
);

test('hearts that could not be read at the start are lit later', async () => {
  phone.restart();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  fault({ failure: 'error', times: isHybris ? 2 : 1 });
  await AuthService.restore();
  await vi.waitFor(() => expect(sandbox.shared.faults).toEqual([]));
  await vi.advanceTimersByTimeAsync(11_000);
  await vi.waitFor(() => expect(state().favourite.marks.favourites).not.toEqual([]));
  vi.useRealTimers();
});

test('a saved heart stays on even if the favourites can’t be read afterwards', async () => {
  fault({ times: isHybris ? 1 : 2 });
  fault({ times: 9, failure: 'error' });
  expect(await pressHeart(vase)).toMatchObject({ success: true });
  expect(isLit(vase)).toBe(true);
  expect(storedCodes(FAVOURITES)).toContain(vase.code);
});

test.runIf(isHybris)(
  'hearts stay on if the back end refuses to say which, and a refused list is a failure',
  async () => {
    await pressHeart(vase);
    answerWith('/productCodes', { productCode: { message: 'no' } });
    answerWith('/getProductCodes', { productCode: 'WishListNoExists' });
    answerWith('/mylists/products', { productCode: 'WishListNoExists' });
    await listCore.refresh();
    expect(isLit(vase)).toBe(true);
    await expect(ListService.open('gone')).rejects.toThrow('WishListNoExists');
  },
);

/** From now on, the lists are read as they are now. Gives what ends it. */
function freezeLists(): () => void {
  const { fetch } = sandbox;
  const answers = new Map<string, Response | Promise<Response>>();
  sandbox.fetch = async (request) => {
    if (request.method !== 'GET' || !/list/.test(request.url)) return fetch(request);
    const answer = answers.get(request.url) ?? fetch(request);
    answers.set(request.url, answer);
    return (await answer).clone();
  };
  return () => {
    sandbox.fetch = fetch;
  };
}

test('a heart that is taken back and pressed again stays on while the lists are seconds behind', async () => {
  await pressHeart(vase);
  await listCore.refresh();
  freezeLists();
  await listCore.refresh();
  for (const isFavourite of [false, true]) {
    await pressHeart(vase);
    expect(isLit(vase)).toBe(isFavourite);
    expect(storedCodes(FAVOURITES).includes(vase.code)).toBe(isFavourite);
  }
});

test.skipIf(isHybris).each([true, false])(
  'a heart that is taken back while the lists are late stays off, or says that it can’t: %s',
  async (success) => {
    const thawLists = freezeLists();
    await listCore.refresh();
    await pressHeart(vase);
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
    const pressResult = pressHeart(vase);
    await vi.advanceTimersByTimeAsync(1000);
    if (success) {
      thawLists();
      await listCore.refresh();
    }
    await vi.advanceTimersByTimeAsync(10_000);
    expect(await pressResult).toMatchObject({ success });
    vi.useRealTimers();
    expect([isLit(vase), storedCodes(FAVOURITES).includes(vase.code)]).toEqual([!success, !success]);
  },
);

test('what has just been changed shows at once on the pages of the lists', async () => {
  const readNames = async () => (await ListService.lists(0)).items.map(({ displayName }) => displayName);
  const readCodes = async (guid?: string) =>
    (await (guid ? ListService.open(guid) : ListService.openFavourites())).productIds.flat();
  const isTicked = async (guid: string) =>
    (await ListService.listsFor(vase)).find((list) => list.guid === guid)?.isProductInWishList;
  await Promise.all([readNames(), readCodes(), ListService.listsFor(vase)]);

  const guid = (await listCore.add([vase], { listName: 'Camping', isNew: true })).guid!;
  expect(isListed(vase)).toBe(true);
  expect([await readNames(), await isTicked(guid)]).toEqual([expect.arrayContaining(['Camping']), true]);
  await listCore.rename(guid, 'Terrace');
  expect(await readNames()).toContain('Terrace');
  await listCore.add([shirt], { guid, listName: 'Terrace' });
  expect(await readCodes(guid)).toEqual(expect.arrayContaining([vase.code, shirt.code]));
  await listCore.remove(vase, guid);
  expect([await readCodes(guid), await isTicked(guid)]).toEqual([
    expect.not.arrayContaining([vase.code]),
    false,
  ]);
  await listCore.delete(guid);
  expect(await readNames()).not.toContain('Terrace');

  await listCore.addFavourites([vase, shirt]);
  expect(await readCodes()).toEqual(expect.arrayContaining([vase.code, shirt.code]));
  const favourites = getBackEndLists(shoppers.layla).find(({ name }) => name === FAVOURITES)!;
  expect(await isTicked(favourites.id)).toBe(true);
  await listCore.removeAllFavourites();
  expect(await readCodes()).toEqual([]);
});

test.skipIf(isHybris)('a product that is a favourite already is not sent again', async () => {
  await listCore.setFavourite(vase, true);
  fault({ path: '/items', times: 9, failure: 'error' });
  expect(await listCore.addFavourites([vase])).toMatchObject({ success: true });
  expect(await listCore.addFavourites([vase, shirt])).toMatchObject({ success: false });
});

test.skipIf(isHybris)('a product leaves the favourites with all of its sizes', async () => {
  await listCore.setFavourite(shirt, true);
  const list = getBackEndLists(shoppers.layla).find(({ name }) => name === FAVOURITES)!;
  list.entries.push({ ...list.entries[0], id: 'other size', sku: shirt.codes.at(-1)! });
  await listCore.setFavourite(shirt, false);
  expect(isLit(shirt)).toBe(false);
});

test.skipIf(isHybris)(
  'a heart that is taken back at once leaves every list called "My Favourites"',
  async () => {
    await AuthService.signOut();
    await signIn(shoppers.newcomer);
    await pressHeart(vase);
    const [list] = getBackEndLists(shoppers.newcomer);
    const entries = list.entries.map((entry) => ({ ...entry, id: 'other' }));
    getBackEndLists(shoppers.newcomer).push({ ...list, id: 'second', entries });
    await listCore.refresh();
    expect((await ListService.openFavourites()).productIds).toHaveLength(2 * entries.length);
    expect(await pressHeart(vase)).toMatchObject({ success: true });
    expect(getBackEndLists(shoppers.newcomer).flatMap((one) => one.entries)).toEqual([]);
    await listCore.refresh();
    expect(isLit(vase)).toBe(false);
  },
);

test.skipIf(isHybris)('of each colour, only the size saved last is in the favourites', async () => {
  const { id: productId, colours } = special.coloursAndSizes;
  const [{ id, skus }] = colours;
  const keep = ({ sku }: (typeof skus)[0]) => listCore.setFavourite(listedOf({ id, productId, sku }), true);
  const ofColour = () => storedCodes(FAVOURITES).filter((code) => skus.some(({ sku }) => sku === code));
  for (const size of [skus[0], skus[3], skus[0]]) {
    expect(await keep(size)).toMatchObject({ success: true });
    expect(ofColour()).toEqual([size.sku]);
  }
  // A size that can't be saved replaces none, and one that can't be removed is older.
  fault({ path: '/items', failure: 'error' });
  expect(await keep(skus[3])).toMatchObject({ success: false });
  expect(ofColour()).toEqual([skus[0].sku]);
  fault({ path: '/items', failure: 'none' });
  fault({ path: '/items', failure: 'error' });
  expect(await keep(skus[3])).toMatchObject({ success: true });
  expect(ofColour()).toEqual([skus[3].sku, skus[0].sku]);
});

test('a shopper without favourites can save several products at once', async () => {
  await AuthService.signOut();
  await signIn(shoppers.newcomer);
  expect(await listCore.addFavourites([vase, shirt])).toMatchObject({ success: true });
  expect(storedCodes(FAVOURITES, shoppers.newcomer).sort()).toEqual([vase.code, shirt.code].sort());
});

// Only Broadleaf's callers share a read.
test('a list without a name, or an entry without its product, costs no other list and no heart', async () => {
  await pressHeart(vase);
  await listCore.add([shirt], { listName: 'Summer', isNew: true });
  reword('"Summer"', 'null');
  reword(`"itemSkuRef":{"sku":"${shirt.code}"`, '"other":{"sku":"1"');
  expect((await ListService.marks()).favourites.flat()).toContain(vase.code);
  const { items } = await ListService.lists(0);
  expect(items.map(({ displayName }) => displayName)).toEqual(expect.arrayContaining(['', FAVOURITES]));
});

test.skipIf(isHybris)('a list created while the lists are being read is among them afterwards', async () => {
  let isAsked = false;
  const letThrough = holdAnswers(({ url }) => {
    if (isAsked) return false;
    isAsked = url.includes('lists');
    return isAsked;
  });
  const firstRead = ListService.lists(0);
  await vi.waitFor(() => expect(isAsked).toBe(true));
  await ListService.create('Terrace');
  const secondRead = ListService.lists(0);
  letThrough();
  expect((await secondRead).items.map(({ displayName }) => displayName)).toContain('Terrace');
  await firstRead;
});

test('an empty answer for the lists is a failure, not an empty list', async () => {
  fault({ failure: 'empty', times: 2 });
  await expect(ListService.lists(0)).rejects.toThrow(/./);
});

test('a product gets into a new list though the answer to its creation says nothing', async () => {
  answerWith('"Camping"', {}, 200, true);
  const { success, guid } = await listCore.add([vase], { listName: 'Camping', isNew: true });
  expect([success, (await ListService.open(guid!)).productIds.flat()]).toEqual([
    true,
    expect.arrayContaining([vase.code]),
  ]);
  expect(storedCodes('Camping')).toEqual([vase.code]);
});

test.skipIf(isHybris).each(['null', 'empty'] as const)(
  'a missing answer (%s) makes no second list of favourites',
  async (failure) => {
    const listCount = getBackEndLists(shoppers.layla).length;
    fault({ failure });
    await expect(ListService.lists(0)).rejects.toThrow();
    reword('"content"', '"other"');
    await expect(ListService.lists(0)).rejects.toThrow(/ /);
    expect(getBackEndLists(shoppers.layla)).toHaveLength(listCount);
  },
);

test.runIf(isHybris).each([
  ['favourites', async () => (await ListService.openFavourites()).productIds],
  ['lists', async () => (await ListService.lists(0)).items],
  ['lists for a product', () => ListService.listsFor(vase)],
])('the %s of a shopper who has saved nothing yet are empty, not a failure', async (_what, read) => {
  answerWith('list', { errors: [{ type: 'UnknownIdentifierError' }] }, 404);
  expect(await read()).toEqual([]);
});

test('a refused heart goes off again, with the reason', async () => {
  fault({ failure: 'error' });
  const pressResult = pressHeart(vase);
  expect(isLit(vase)).toBe(true);
  expect(await pressResult).toEqual({ success: false, message: expect.stringContaining('couldn’t change') });
  expect(isLit(vase)).toBe(false);
});

test.each(['empty', 'null'] as const)(
  'a heart goes off again after an answer without content (%s), once the lists can’t be older any more',
  async (failure) => {
    fault({ path: isHybris ? 'addProduct' : '/items', failure });
    await pressHeart(vase);
    expect(isLit(vase)).toBe(true);
    const later = Date.now() + 31_000;
    vi.spyOn(Date, 'now').mockReturnValue(later);
    await listCore.refresh();
    expect([isLit(vase), storedCodes(FAVOURITES)]).toEqual([false, expect.not.arrayContaining([vase.code])]);
  },
);

test('a heart stays on while the lists are some seconds behind', async () => {
  reword(vase.code, '1');
  await pressHeart(vase);
  await listCore.refresh();
  expect(isLit(vase)).toBe(true);
});

test.runIf(isHybris).each(['zn', 'ZN-'])(
  'lists may name their products with the brand’s letters (%s)',
  async (letters) => {
    const productCode = [letters + vase.code];
    answerWith('/getProductCodes', { productCode });
    await listCore.refresh();
    expect([vase, listedOf({ code: productCode[0] })].map(isLit)).toEqual([true, true]);
    const { productIds } = await ListService.openFavourites();
    expect((await loadListedProducts(productIds, 0)).items).toMatchObject([{ id: vase.code }]);
    await listCore.setFavourite(vase, false);
    expect(isLit(vase)).toBe(false);
  },
);

test.runIf(isHybris).each([
  ['MUG-7', 'CUP-7'],
  ['MUG7', 'CUP7'],
])('%s and %s are two products, which the favourites keep both', async (code, otherCode) => {
  answerWith('/getProductCodes', { productCode: [code] });
  await listCore.refresh();
  const [mug, cup] = [code, otherCode].map((id) => listedOf({ id }));
  expect([mug, cup].map(isLit)).toEqual([true, false]);
  const fetch = vi.spyOn(sandbox, 'fetch');
  await listCore.setFavourite(cup, true);
  const addCall = fetch.mock.calls.find(([{ url }]) => url.includes('addProduct'));
  expect(await addCall?.[0].clone().text()).toContain(otherCode);
});

test('the lists are read to their last page, though no page tells their number', async () => {
  await signIn(shoppers.collector);
  reword(isHybris ? 'pagination' : 'totalElements', 'other');
  const lists = await readAllPages({ load: ListService.lists, idOf: ({ guid }) => guid });
  expect(lists).toHaveLength(getBackEndLists(shoppers.collector).length);
});

test('a list counts a product as soon as it is marked as being in it', async () => {
  const summer = async () =>
    (await ListService.listsFor(vase)).find(({ displayName }) => displayName === 'Summer')!;
  const { guid, count } = await summer();
  freezeLists();
  await summer();
  await listCore.add([vase], { guid, listName: 'Summer' });
  expect(await summer()).toMatchObject({ isProductInWishList: true, count: count + 1 });
});

test.runIf(isHybris)('a list lacks a product also if it says so by a text', async () => {
  const wishList = ['false', 'true'].map((isProductInWishList) => ({
    guid: isProductInWishList,
    isProductInWishList,
  }));
  answerWith('/mylists/names', { wishList });
  expect(await ListService.listsFor(vase)).toMatchObject([
    { isProductInWishList: false },
    { isProductInWishList: true },
  ]);
});

test('a removal whose answer is lost counts as done', async () => {
  const lose = (hybris: string) => fault({ path: isHybris ? hybris : '/items/', failure: 'lost' });
  const { guid } = await listCore.add([vase], { listName: 'Camping', isNew: true });
  await listCore.setFavourite(vase, true);
  lose('removeProduct');
  expect(await listCore.setFavourite(vase, false)).toMatchObject({ success: true });
  lose('mylists/products');
  expect(await listCore.remove(vase, guid!)).toMatchObject({ success: true });
  fault({ path: isHybris ? 'mylists' : guid!, failure: 'lost' });
  expect(await listCore.delete(guid!)).toMatchObject({ success: true });
  expect([isListed(vase), sandbox.shared.faults]).toEqual([false, []]);
});

test('a change without any answer is not said to have failed', async () => {
  const isUnknown = { success: false, message: expect.stringContaining('may have worked') };
  fault({ failure: 'lost' });
  expect(await listCore.create('Camping')).toEqual(isUnknown);
  const { id } = getBackEndLists(shoppers.layla).find(({ name }) => name === 'Camping')!;
  fault({ failure: 'lost', times: 2 });
  expect(await listCore.delete(id)).toEqual(isUnknown);
});

test('the mark of a saved product comes and goes with its heart', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  await pressHeart(vase);
  expect(isListed(vase)).toBe(true);
  await pressHeart(vase);
  await vi.advanceTimersByTimeAsync(6000);
  await vi.waitFor(() => expect(isListed(vase)).toBe(false));
  vi.useRealTimers();
});

test('a product in two lists stays marked when it is removed from one', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  /** Hybris' marks may be seconds behind the lists. */
  const expectMark = async (mark: boolean) => {
    await vi.advanceTimersByTimeAsync(6000);
    await vi.waitFor(() => expect(isListed(vase)).toBe(mark));
  };
  const { guid: summer } = await ListService.add([vase], { listName: 'Camping', isNew: true });
  const { guid: gifts } = await listCore.add([vase], { listName: 'Picnic', isNew: true });
  await expectMark(true);
  await listCore.remove(vase, summer);
  await expectMark(true);
  await listCore.delete(gifts!);
  await expectMark(false);
  vi.useRealTimers();
});

test.each([
  ['a list name that exists already', () => listCore.create(' summer '), 'already have a list'],
  ['adding to a full list', () => listCore.add([vase], full()), 'is full'],
  ['one list too many', () => listCore.create('One more'), 'highest number of lists'],
  ['renaming a list that no longer exists', () => listCore.rename('nowhere', 'New'), 'already have a list'],
])('%s is refused with an explanation', async (_what, change, words) => {
  if (words !== 'already have a list') {
    await AuthService.signOut();
    await signIn(shoppers.collector);
  }
  expect(await change()).toEqual({ success: false, message: expect.stringContaining(words) });
});
const full = () => {
  const { id: guid, name: listName } = getBackEndLists(shoppers.collector).find(
    ({ name }) => name === 'List 1',
  )!;
  return { guid, listName };
};

test('after many changes and failures, the marks are the same as in the back end', async () => {
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % below;
  };
  const names = ['Red', 'Blue'];
  await Promise.all(names.map((name) => listCore.create(name)));
  const guids = names.map((name) => getBackEndLists(shoppers.layla).find((list) => list.name === name)!.id);
  const changes: Promise<unknown>[] = [];
  for (let step = 0; step < 30; step += 1) {
    const product = products[random(products.length)];
    if (random(4) === 0) fault({ delay: random(15), failure: random(3) === 0 ? 'error' : 'none' });
    const at = random(2);
    const [guid, listName] = [guids[at], names[at]];
    const way = random(4);
    changes.push(
      way < 2
        ? pressHeart(product)
        : way === 2
          ? listCore.add([product], { guid, listName })
          : listCore.remove(product, guid),
    );
  }
  await Promise.all(changes);
  sandbox.shared.faults.length = 0;
  await listCore.refresh();
  expect(state().favourite.pressed).toEqual({});
  expect(products.filter(isLit).map(({ code }) => code)).toEqual(
    products.map(({ code }) => code).filter((code) => storedCodes(FAVOURITES).includes(code)),
  );
  const everywhere = [FAVOURITES, 'Red', 'Blue'].flatMap((list) => storedCodes(list));
  expect(products.filter(isListed)).toEqual(products.filter(({ code }) => everywhere.includes(code)));
});

test('emptying the favourites stops at the sign-out', async () => {
  await listCore.setFavourite(shirt, true);
  await listCore.setFavourite(vase, true);
  await AuthService.signOut();
  await signIn(shoppers.newcomer);
  await listCore.setFavourite(shirt, true);
  await AuthService.signOut();
  await signIn(shoppers.layla);
  fault({ delay: 30 });
  const emptying = listCore.removeAllFavourites();
  await AuthService.signOut();
  await signIn(shoppers.newcomer);
  await emptying;
  expect(storedCodes(FAVOURITES, shoppers.newcomer)).toEqual([shirt.code]);
});

test('hearts pressed by one shopper do not reach the next one’s lists', async () => {
  fault({ delay: 30 });
  const slow = pressHeart(shirt);
  const waiting = pressHeart(vase);
  await AuthService.signOut();
  await signIn(shoppers.newcomer);
  await Promise.all([slow, waiting]);
  expect(isLit(vase)).toBe(false);
  expect(storedCodes(FAVOURITES, shoppers.newcomer)).toEqual([]);
});
