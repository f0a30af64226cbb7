/*
 * Drives the product loader against sandboxed answers and checks the state that it shows through
 * `get` and `subscribe`. Before each test there is a new store, a new guard against late answers
 * and a signed-out guest. Tests first shape the answers by holding, rewording, replacing or
 * failing them, then load, then read the result through `product` and `chosen`. Both read
 * whichever loader was opened last.
 */
import { waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { configuration } from '@/config/configuration';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { find, special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { ProductActions } from '../state/ProductActions';
import { ProductSelector } from '../state/ProductSelector';
import { markVotedReviews } from '../state/reviewVotes';
import { createProductLoader, type ProductLoader } from './createProductLoader';
import { mergeStock } from './mergeStock';

let store: AppStore;
let loader: ProductLoader;
/**
 * One guard is shared by the loaders that `load` creates within a test. This is how a newly opened
 * page makes the answers of the page before it outdated.
 */
let ignoreEarlier: ReturnType<typeof lateResponseGuard>;

const product = () => loader.get().product;
const chosen = () => loader.get().variant;
const turnOn = (...keys: string[]) => {
  for (const key of keys) sandbox.shared.settingsOf('commerce').switches[key] = 'on';
};
/** Loads a product as a newly opened page does. */
function load(code: string) {
  // The loader is assigned before its answer arrives, so a test can already use it while loading
  // is held up.
  loader = createProductLoader(code, ignoreEarlier);
  return loader.load();
}
/** Delays the answers about one product or colour until the returned function is called. */
const hold = ({ id }: { id: string }) => holdAnswers(({ url }) => url.includes(id));

const { standard, coloursAndSizes, thousands } = special;
const [navy, white] = coloursAndSizes.colours;

const stock = { stockLevel: 7, isOutOfStock: false };
const offer = { price: { value: 149 }, stock };
/**
 * Has a code but no size name, so a test that expects "S" proves that the name came from the other
 * answer.
 */
const small = { code: '1S', stock };

beforeEach(async () => {
  await I18nService.init();
  store = startStore();
  ignoreEarlier = lateResponseGuard();
  // One of the tests signs a member in, and that session must not reach the next test.
  await AuthService.signOut();
  // Loads the guest's token, so that later only the calls for products are slow.
  await load(thousands.id);
});

test('a simplified page has grouped benefits also when the product is loaded in one call', async () => {
  store.dispatch(ExperimentActions.setExperiences({ getPdpApiType: 'v2' }));
  const loadedProduct = await createProductLoader(standard.id).load(true);
  expect(loadedProduct?.groupedKeyBenefits).toHaveLength(2);
});

test('of two pages the last one loads its product, even if the other answer comes later', async () => {
  const letThrough = hold(standard);
  const first = load(standard.id);
  // Keeps the first page's `get`, because the next `load` replaces `loader`.
  const { get } = loader;
  expect((await load(coloursAndSizes.id))?.baseProductPK).toBe(coloursAndSizes.id);
  letThrough();
  expect(await first).toBeUndefined();
  // The late answer must not only be reported as undefined, it must also leave no product in the
  // first loader.
  expect(get().product).toBeUndefined();
  expect(product()?.price.value).toBe(coloursAndSizes.prices.ae.now);
});

test('of two colours the one pressed last stays, with its own price and sizes', async () => {
  await load(coloursAndSizes.id);
  // Navy is pressed first but its answer is held, so white, pressed second, is answered first.
  const letThrough = hold(navy);
  const first = loader.loadColour(navy.id);
  expect(await loader.loadColour(white.id)).toBe('loaded');
  letThrough();
  expect(await first).toBe('outdated');
  // `find` leads from the chosen code to its catalogue colour, so the check doesn't depend on
  // which code the loader keeps.
  expect(find(chosen()?.code ?? '')?.colour.id).toBe(white.id);
  expect(chosen()?.variants.map(({ stock }) => stock?.stockLevel)).toEqual(
    white.skus.map(({ stock }) => stock),
  );
  loader.chooseSize(chosen()?.variants[2].code ?? '');
  expect(chosen()?.selectedSize).toBe('M');
});

test('a product whose answer only marks its colour opens with that colour and its sizes', async () => {
  // Renames the field in the answers, so the loader can't find a selected variant there and has to
  // go by the marked colour.
  reword('"selectedVariant"', '"another"');
  await load(white.id);
  expect(find(chosen()?.code ?? '')?.colour.id).toBe(white.id);
  expect(chosen()?.variants.map(({ size }) => size)).toEqual(white.skus.map(({ size }) => size?.label.en));
});

// Each row has the answer with the price, followed by the code that the answer with the names
// selects. The code "1" is a colour and "1M" is one of its sizes. The expected result is the same
// for all rows.
test.each<[string, { selectedVariant?: object; variants?: object[] }, string]>([
  ['repeats only codes', { selectedVariant: { code: '1', ...offer, variants: [small] } }, '1'],
  ['has no selected colour', { ...offer, variants: [{ code: '1', stock, variants: [small] }] }, '1'],
  [
    'selects a colour, the other one its size',
    { selectedVariant: { code: '1', ...offer }, variants: [{ code: '1', variants: [small] }] },
    '1M',
  ],
])(
  'a product keeps its sizes, price and stock when the answer with its price %s',
  async (_, answer, selected) => {
    // The size names are only in this answer and the stock only in the other, so the pair "S" and
    // 7 shows that both were joined by the code "1S".
    const variants = [
      { code: '1S', size: 'S' },
      { code: '1M', size: 'M' },
    ];
    answerWith('/products/1', { code: '1', ...answer });
    answerWith('/cache/', {
      code: '1',
      variants: [
        { code: '1', color: 'Black', isSelected: true, variants },
        { code: '2', color: 'White', variants: [{ code: '2S', size: 'S' }] },
      ],
      selectedVariant: { code: selected, name: 'Dress', variants },
    });
    await load('1');
    // Also when "1M" is selected, the chosen variant must be the colour "1" and not the size.
    expect(chosen()).toMatchObject({ code: '1', name: 'Dress', priceValue: 149, isOutOfStock: false });
    expect(chosen()?.variants.map((size) => [size.size, size.stock?.stockLevel])).toEqual([
      ['S', 7],
      // Only one answer has it.
      ['M', undefined],
    ]);
  },
);

test('stock and price of the shown colour are not completed with those of another colour or of yesterday', async () => {
  // These values belong to product "1" and to the cached copy of colour "2". None of them may show
  // up on the live colour "2", which has a price of 149 and is in stock.
  const soldOut = { stockLevel: 0, isOutOfStock: true };
  answerWith('/products/1', {
    code: '1',
    price: { value: 99, employeePrice: 79 },
    basePrice: { value: 199 },
    stock: soldOut,
    // Nobody counts its pieces.
    selectedVariant: { code: '2', price: { value: 149 }, stock: { isOutOfStock: false } },
  });
  answerWith('/cache/', { code: '1', variants: [{ code: '2', color: 'White', stock: soldOut }] });
  await load('1');
  // The employee price is 0 and not the 79 of the other colour. Likewise, the base price of 199
  // isn't taken over.
  expect(chosen()).toMatchObject({ code: '2', isOutOfStock: false, price: { value: 149, employeePrice: 0 } });
  expect(chosen()?.basePrice).toBeUndefined();
});

test('where each size has lengths, every pair can be chosen', async () => {
  // For the size "30" this gives the codes "30-L30" and "30-L34". Two sizes with two lengths each
  // become four entries in one flat list.
  const lengths = (code: string) => ['L30', 'L34'].map((size) => ({ code: `${code}-${size}`, size }));
  const variants = ['30', '32'].map((size) => ({ code: size, size, variants: lengths(size) }));
  answerWith('/variantDetail', { code: white.id, variants });
  await load(white.id);
  await loader.loadColour(white.id);
  loader.chooseSize('32-L30');
  expect(chosen()?.variants.map(({ size }) => size)).toEqual([
    '30 / L30',
    '30 / L34',
    '32 / L30',
    '32 / L34',
  ]);
  // The label joins both names, while the code stays that of the inner length, which is what
  // `chooseSize` was given.
  expect([chosen()?.selectedSize, chosen()?.sizeCode]).toEqual(['32 / L30', '32-L30']);
});

test('a colour whose answer only tells what differs keeps the rest from its product', async () => {
  await load(coloursAndSizes.id);
  // Read before the colour is loaded, so that the values compared below are the product's own.
  const { name, brand, categories } = product()!;
  answerWith('variantDetail', { code: white.id, color: 'White' });
  await loader.loadColour(white.id);
  expect(chosen()).toMatchObject({ code: white.id, color: 'White', name, brand, categories });
  // If the name were undefined on both sides, the comparison above would still pass. This makes
  // sure that there is a real one.
  expect(name).toBe(coloursAndSizes.name.en);
});

test('offers stay until those of the new colour are known, and are removed when these fail to load', async () => {
  const [black, bright] = special.promotion.colours;
  const offers = () => chosen()?.potentialPromotions.length;
  await load(special.promotion.id);
  // Collects each number of offers that subscribers see. If the offers vanished for a moment while
  // the colour loads, the set would also contain 0.
  const offerCounts = new Set<unknown>();
  loader.subscribe(() => offerCounts.add(offers()));
  await loader.loadColour(bright.id);
  expect([...offerCounts]).toEqual([1]);
  // The fault lasts for several calls, so that repeating the call once wouldn't bring the offers
  // back.
  sandbox.shared.faults.push({ path: 'pricePromotionData', times: 9, delay: 0, failure: 'error' });
  await loader.loadColour(black.id);
  expect(offers()).toBe(0);
});

test('a product without price and stock is shown, cannot be bought, and can be loaded again', async () => {
  turnOn('dynamicPartFails');
  // The result is undefined although a product is shown: `load` returns a product only when its
  // price and stock have come too.
  expect(await load(standard.id)).toBeUndefined();
  expect(product()).toMatchObject({ name: standard.name.en, isPDPDataFetchComplete: false });
  expect(loader.get().error).not.toBe('');

  // Replacing the switches turns the failure off. The same loader then loads again, which must
  // also clear its error.
  sandbox.shared.settingsOf('commerce').switches = {};
  await loader.load();
  expect(product()).toMatchObject({ isPDPDataFetchComplete: true, priceValue: standard.prices.ae.now });
  expect(loader.get().error).toBe('');

  // Known values stay when loading them again fails.
  turnOn('dynamicPartFails');
  expect(await loader.load()).toBeUndefined();
  expect(product()).toMatchObject({ isPDPDataFetchComplete: true, priceValue: standard.prices.ae.now });
});

test.each(['error', 'empty'] as const)(
  'when the call for the names of a product fails with "%s", the whole product is requested',
  async (failure) => {
    // Only one call fails, so whatever is requested afterwards is answered normally.
    sandbox.shared.faults.push({ path: 'cache/v3', times: 1, delay: 0, failure });
    const { name, prices } = standard;
    expect(await load(standard.id)).toMatchObject({ name: name.en, priceValue: prices.ae.now });
  },
);

test('a product that fails to load leaves nothing but its error', async () => {
  turnOn('staticPartFails', 'dynamicPartFails');
  expect(await load(standard.id)).toBeUndefined();
  // The pattern matches any text with at least one character, so the wording of the error doesn't
  // matter.
  expect(loader.get()).toMatchObject({ isLoading: false, error: expect.stringMatching(/./) });
  expect(product()).toBeUndefined();
});

test('a product loads for a guest and for a member', async () => {
  expect(await load(standard.id)).toBeDefined();
  const { email, password } = shoppers.layla;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  expect(await load(standard.id)).toBeDefined();
});

test('names and pictures show first, never with the price of another product', async () => {
  // With the split on, names and prices come in separate answers, which makes the state between
  // them visible.
  configuration.change({
    isPLPPDPParallelEnabled: false,
    pageLoadOptimizations: { iPDPAPISplitEnabled: true },
  });
  loader = createProductLoader(standard.id);
  const shownPrices = new Set<string>();
  loader.subscribe(() => {
    const { pdpDataSource = '', priceValue, name } = product() ?? {};
    // Each entry joins name, source and price, so a wrong combination shows up as an additional
    // entry. A set keeps the order of insertion, so the comparison below also checks that the
    // static part came first.
    if (name) shownPrices.add(`${name}: ${pdpDataSource} ${priceValue}`);
  });
  await loader.load();
  // A copy, because the subscription keeps adding to the set during the second load.
  const before = [...shownPrices];
  expect(before).toEqual([
    `${standard.name.en}: STATIC 0`,
    `${standard.name.en}: DYNAMIC ${standard.prices.ae.now}`,
  ]);
  await loader.load();
  // Loading again may not show any new combination, such as the static source with a price already
  // known.
  expect([...shownPrices]).toEqual(before);
});

test('live stock is that of the item with the same code, or else of one whose code ends with it', () => {
  const variants = ['zento_11', 'zento_12', 'zento_13'].map((code) => ({ code, stock: { stockLevel: 9 } }));
  const mergeLevel = (itemId: string, stockLevel: number) => {
    // `mergeStock` changes the given variants in place, so the levels are read from the same array
    // afterwards. The 3 set by the first call is therefore still there after the second.
    mergeStock({ variants }, {}, [{ itemId, stockLevel }]);
    return variants.map(({ stock }) => stock.stockLevel);
  };
  // No variant has the code "11", but "zento_11" ends with it, so that one goes from 9 to 3.
  expect(mergeLevel('11', 3)).toEqual([3, 9, 9]);
  expect(mergeLevel('o_12', 4)).toEqual([3, 4, 9]);
});

test('of two votes on a review the last one counts, and stays when the product is loaded again', async () => {
  const [{ id }] = coloursAndSizes.reviews;
  // The votes are cast before the product is loaded. They live in the store apart from the reviews
  // and are put onto them by `markVotedReviews`.
  store.dispatch(ProductActions.reviewVoted({ id, isUseful: false }));
  store.dispatch(ProductActions.reviewVoted({ id, isUseful: true }));
  await load(coloursAndSizes.id);
  const [first, second] = markVotedReviews(
    product()!.reviews,
    ProductSelector.getReviewVotes(store.getState()),
  );
  expect(first).toMatchObject({ id, didRespond: true, didFindUseful: true, didNotFindUseful: false });
  // A vote marks only the review with its id.
  expect(second.didRespond).toBeFalsy();
});

test.each([
  ['liveStock', 'nothing', 7],
  ['liveStock', 'all but one', 1],
  ['liveStock', 'everything', 0],
  // The stock service can't be asked without a key, so the product's own stock counts.
  ['liveStockWithoutToken', 'everything', 4],
] as const)('the stock of %s, with %s sold elsewhere, is %i', async (name, elsewhere, left) => {
  // Must be set before loading, because the stock is asked for from then on.
  sandbox.shared.steer('stock', { switches: { elsewhere } });
  // The service may number the lines.
  reword('"lineId":"1"', '"lineId":1');
  reword('"lineId":"2"', '"lineId":2');
  await load(special[name].id);
  // The product's first size and the chosen variant each hold a stock level, and both must show
  // the same one.
  const levels = () => [product()?.variants[0].stock?.stockLevel, chosen()?.stock?.stockLevel];
  // The live stock may arrive after `load` has resolved, so the levels are polled until they
  // match.
  await waitFor(() => expect(levels()).toEqual([left, left]));
  // Also without live stock the product counts as loaded, with no error shown.
  expect(loader.get().error).toBe('');
});
