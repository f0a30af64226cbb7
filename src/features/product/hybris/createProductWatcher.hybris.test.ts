/*
 * Drives product loading through a store's actions and selectors, against a sandbox shop whose
 * switches, faults and held answers decide how each call ends. The load helpers turn an action's
 * callback into a promise, so a test can leave one request pending while another finishes. All
 * tests share one store variable, which the set-up replaces, and the product loaded there is still
 * in the slot when a test begins. Expected values come from the shop's catalogue instead of being
 * written out.
 */
import { waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { configuration } from '@/config/configuration';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { CommonActions } from '@/store/CommonActions';
import type { RequestResult } from '@/store/request';
import { find, special } from '@/testing/catalogue';
import { waitForKitEvents } from '@/testing/kits';
import { startStore } from '@/testing/render';
import { reword, sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { ProductActions } from '../state/ProductActions';
import { ProductSelector } from '../state/ProductSelector';
import { markVotedReviews } from '../state/reviewVotes';
import { PageProductActions } from './PageProductActions';
import { PageProductSelector } from './PageProductSelector';

let store: AppStore;

/**
 * Reads the store afresh on every call, as do the two helpers below, so an expectation after an
 * action sees the new state.
 */
const state = () => store.getState();
const product = () => PageProductSelector.getProduct(state());
const chosen = () => PageProductSelector.getSelectedVariant(state());
/**
 * The switches stay on until they are turned off or replaced, so a test can let several loads fail
 * in a row.
 */
const turnOn = (...keys: string[]) => {
  for (const key of keys) sandbox.shared.settingsOf('commerce').switches[key] = 'on';
};
/**
 * Resolves for a failed load too, with a false status, so tests check the status instead of
 * catching an error.
 */
const load = (code: string) =>
  new Promise<RequestResult>((callback) => store.dispatch(PageProductActions.load({ code, callback })));
const loadVariant = (productCode: string) =>
  new Promise<RequestResult>((callback) =>
    store.dispatch(PageProductActions.loadVariant({ productCode, callback })),
  );
/** Delays the answers about one product or colour until the returned function is called. */
const hold = ({ id }: { id: string }) => holdAnswers(({ url }) => url.includes(id));

const { standard, coloursAndSizes, thousands } = special;
const [navy, white] = coloursAndSizes.colours;

// The order matters: the store must exist before the sign-out and the first load, which dispatches
// to it.
beforeEach(async () => {
  await I18nService.init();
  store = startStore();
  await AuthService.signOut();
  // Loads the guest's token, so that later only the calls for products are slow.
  await load(thousands.id);
});

test('a simplified page has grouped benefits also when the product is loaded in one call', async () => {
  // The loader only asks whether a type is set, so a non-empty value such as "v2" selects the
  // single call.
  store.dispatch(ExperimentActions.setExperiences({ getPdpApiType: 'v2' }));
  const { id: code } = standard;
  store.dispatch(PageProductActions.load({ code, isEnhancedSimplifiedPDPEnabled: true }));
  // No callback was passed, so polling the store is the only sign here that the benefits have
  // arrived.
  await waitFor(() => expect(product()?.groupedKeyBenefits).toHaveLength(2));
});

test('of two requested products the last one stays, even if the other answers later', async () => {
  // Must come before the first load, or its calls would go out without being held.
  const letThrough = hold(standard);
  const first = load(standard.id);
  const second = await load(coloursAndSizes.id);
  expect(product()?.baseProductPK).toBe(coloursAndSizes.id);
  letThrough();
  // The outdated request also counts as successful. Its answer is not an error, it is just not
  // stored.
  expect([second, await first].map(({ status }) => status)).toEqual([true, true]);
  expect(product()?.baseProductPK).toBe(coloursAndSizes.id);
  expect(product()?.price.value).toBe(coloursAndSizes.prices.ae.now);
});

test('of two colours the one pressed last stays, with its own price and sizes', async () => {
  await load(coloursAndSizes.id);
  // Navy is asked for first but answers last: white has finished before the held answer is
  // released.
  const letThrough = hold(navy);
  const first = loadVariant(navy.id);
  await loadVariant(white.id);
  letThrough();
  await first;
  expect(find(chosen()?.code ?? '')?.colour.id).toBe(white.id);
  // Compares the stock size by size, so sizes left over from navy would show up even if the
  // colour's code were right.
  expect(chosen()?.variants.map(({ stock }) => stock?.stockLevel)).toEqual(
    white.skus.map(({ stock }) => stock),
  );
  // The third size of white is its M. Choosing it by code checks that the sizes belong to the
  // colour now shown.
  store.dispatch(PageProductActions.updateSize(chosen()?.variants[2].code ?? ''));
  expect(chosen()?.selectedSize).toBe('M');
});

test('a product whose answer only marks its colour opens with that colour and its sizes', async () => {
  // Renames the field in the answer, so the opening colour has to be found without it.
  reword('"selectedVariant"', '"another"');
  await load(white.id);
  expect(find(chosen()?.code ?? '')?.colour.id).toBe(white.id);
  expect(chosen()?.variants.map(({ size }) => size)).toEqual(white.skus.map(({ size }) => size?.label.en));
});

test('offers stay until those of the new colour are known, and are removed when these fail to load', async () => {
  const [black, bright] = special.promotion.colours;
  const offers = () => chosen()?.potentialPromotions.length;
  await load(special.promotion.id);
  // Collects each different count seen after a store change. A brief 0 between the two colours
  // would give two entries, while the expected single 1 means that the offers never vanished.
  const offerCounts = new Set<unknown>();
  store.subscribe(() => offerCounts.add(offers()));
  await loadVariant(bright.id);
  expect([...offerCounts]).toEqual([1]);
  // Only the prices fail. The colour itself still loads, so what changes is its offers.
  sandbox.shared.faults.push({ path: 'pricePromotionData', times: 9, delay: 0, failure: 'error' });
  await loadVariant(black.id);
  await waitFor(() => expect(offers()).toBe(0));
});

test('a product without price and stock is shown, cannot be bought, and can be loaded again', async () => {
  turnOn('dynamicPartFails');
  expect(await load(standard.id)).toMatchObject({ status: false });
  // The names come from the other call, so they are stored although the load as a whole has
  // failed.
  expect(product()).toMatchObject({ name: standard.name.en, isPDPDataFetchComplete: false });
  expect(PageProductSelector.getProductError(state())).not.toBe('');

  // Replaces all switches at once, so the second load gets price and stock.
  sandbox.shared.settingsOf('commerce').switches = {};
  expect(await load(standard.id)).toMatchObject({ status: true });
  expect(product()).toMatchObject({ isPDPDataFetchComplete: true, priceValue: standard.prices.ae.now });
  expect(PageProductSelector.getProductError(state())).toBe('');

  // Known values stay when loading them again fails.
  turnOn('dynamicPartFails');
  expect(await load(standard.id)).toMatchObject({ status: false });
  // The static part is not shown over a product that is already there, so the price does not fall
  // back to that of a placeholder.
  expect(product()).toMatchObject({ isPDPDataFetchComplete: true, priceValue: standard.prices.ae.now });
});

test.each(['error', 'empty'] as const)(
  'when the call for the names of a product fails with "%s", the whole product is requested',
  async (failure) => {
    // One failure is enough: the call for price and stock still succeeds, and its answer without
    // names leads to a request for the whole product.
    sandbox.shared.faults.push({ path: 'cache/v3', times: 1, delay: 0, failure });
    expect(await load(standard.id)).toMatchObject({ status: true });
    expect(product()).toMatchObject({ name: standard.name.en, priceValue: standard.prices.ae.now });
  },
);

test('a product view is reported once, even if its colour fails to load', async () => {
  sandbox.shared.faults.push({ path: 'variantDetail', times: 9, delay: 0, failure: 'error' });
  await load(special.soldOut.colours[1].id);
  // An event is a pair of name and facts. The product's name is part of the test because the
  // set-up has already loaded another product in this store.
  const isView = ([name, facts]: unknown[]) =>
    name === 'view_item' && JSON.stringify(facts).includes(special.soldOut.name.en);
  await waitFor(async () =>
    expect((await waitForKitEvents('GoogleAnalytics')).filter(isView)).toHaveLength(1),
  );
});

test('a product that fails to load leaves nothing but its error', async () => {
  turnOn('staticPartFails', 'dynamicPartFails');
  expect(await load(standard.id)).toMatchObject({ status: false });
  // Null also shows that the product from the set-up does not stay behind the error of the new
  // one.
  expect([product(), PageProductSelector.getProductLoading(state())]).toEqual([null, false]);
  expect(PageProductSelector.getProductError(state())).not.toBe('');
});

test('an answer that comes after the page was closed changes nothing', async () => {
  const letThrough = hold(standard);
  const answer = load(standard.id);
  // The reset comes while the answer is held, so the code is no longer the requested one when the
  // answer arrives.
  store.dispatch(CommonActions.resetProductState());
  letThrough();
  // Waits until the late answer has been handled. Without this the check would pass before
  // anything could go wrong.
  await answer;
  expect(product()).toBeNull();
});

test('a product loads for a guest and for a member', async () => {
  expect(await load(standard.id)).toMatchObject({ status: true });
  const { email, password } = shoppers.layla;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  expect(await load(standard.id)).toMatchObject({ status: true });
});

test('names and pictures show first, never with the price of another product', async () => {
  // With the parallel calls off and the split on, the names are stored before the price is even
  // requested.
  configuration.change({
    isPLPPDPParallelEnabled: false,
    pageLoadOptimizations: { iPDPAPISplitEnabled: true },
  });
  // A set keeps the order of first appearance, so the comparison below also proves that the names
  // came before the price.
  const storedPrices = new Set<string>();
  store.subscribe(() => {
    const { pdpDataSource = '', priceValue, name } = product() ?? {};
    if (name) storedPrices.add(`${name}: ${pdpDataSource} ${priceValue}`);
  });
  await load(standard.id);
  // A copy, because the subscription goes on adding to the set during the second load.
  const before = [...storedPrices];
  expect(before).toEqual([
    `${standard.name.en}: STATIC 0`,
    `${standard.name.en}: DYNAMIC ${standard.prices.ae.now}`,
  ]);
  await load(standard.id);
  // A mixed state, such as the static source with a known price, would add a third entry.
  expect([...storedPrices]).toEqual(before);
});

test('live stock is that of the item with the same code, or else of one whose code ends with it', async () => {
  await load(coloursAndSizes.id);
  const [first, second] = product()?.variants ?? [];
  const levels = () => product()?.variants.map(({ stock }) => stock?.stockLevel);
  const [, whiteBefore, maroonBefore] = levels() ?? [];
  // Only the item with this code changes: the first level becomes 3 and the other two keep their
  // values.
  store.dispatch(PageProductActions.stockLoaded([{ itemId: first.code, stockLevel: 3 }]));
  expect(levels()).toEqual([3, whiteBefore, maroonBefore]);
  // Without its first two characters the code is no longer equal, only the end of the full one.
  // The 3 set before must survive this second answer.
  store.dispatch(PageProductActions.stockLoaded([{ itemId: second.code.slice(2), stockLevel: 4 }]));
  expect(levels()).toEqual([3, 4, maroonBefore]);
});

test('of two votes on a review the last one counts, and stays when the product is loaded again', async () => {
  const [{ id }] = coloursAndSizes.reviews;
  // Both votes are cast before the product is loaded, so they have to be kept apart from its
  // reviews and marked on them afterwards.
  store.dispatch(ProductActions.reviewVoted({ id, isUseful: false }));
  store.dispatch(ProductActions.reviewVoted({ id, isUseful: true }));
  await load(coloursAndSizes.id);
  const [first, second] = markVotedReviews(
    product()!.reviews,
    ProductSelector.getReviewVotes(store.getState()),
  );
  expect(first).toMatchObject({ id, didRespond: true, didFindUseful: true, didNotFindUseful: false });
  // A review without a vote may lack the field altogether, so undefined is accepted like false.
  expect(second.didRespond).toBeFalsy();
});

test.each([
  ['liveStock', 'nothing', 7],
  ['liveStock', 'all but one', 1],
  ['liveStock', 'everything', 0],
  // The stock service can't be asked without a key, so the product's own stock counts.
  ['liveStockWithoutToken', 'everything', 4],
] as const)('the stock of %s, with %s sold elsewhere, is %i', async (name, elsewhere, left) => {
  sandbox.shared.steer('stock', { switches: { elsewhere } });
  // The service may number the lines.
  reword('"lineId":"1"', '"lineId":1');
  reword('"lineId":"2"', '"lineId":2');
  await load(special[name].id);
  // The same article is held in two places, in the product's list and as the chosen variant, and
  // both must get the new level.
  const levels = () => [product()?.variants[0].stock?.stockLevel, chosen()?.stock?.stockLevel];
  await waitFor(() => expect(levels()).toEqual([left, left]));
  // Without a key the stock request fails, but that must not appear as an error of the product.
  expect(PageProductSelector.getProductError(state())).toBe('');
});
