/*
 * Runs rail and experiment requests through a real store against the sandbox, and reads the
 * outcome with selectors or callbacks. Before each test the store is new and the engine is
 * initialised, and tests steer the answers by setting switches or a failure on the engine's
 * settings. The race tests hold back the requests about one product, ask about another, and
 * release the first ones last. A rail is first seen filled wherever a later null has to prove that
 * it was cleared.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { NetworkActions } from '@/api/networkState';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { isHybris } from '@/root';
import { CommonActions } from '@/store/CommonActions';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';

const productOf = (name: 'standard' | 'coloursAndSizes') => ({
  code: special[name].colours[0].id,
  baseProductPK: special[name].id,
});
const [vase, shirt] = [productOf('standard'), productOf('coloursAndSizes')];

let store: ReturnType<typeof startStore>;
/**
 * Looks up the variable at each call, so it follows a test that replaces the store.
 */
const read = <Value>(select: (state: ReturnType<typeof store.getState>) => Value) => select(store.getState());
/**
 * Fetched anew at each call instead of at module load, when beforeEach has not yet set up the
 * sandbox.
 */
const engine = () => sandbox.shared.settingsOf('monetate');

beforeEach(async () => {
  need('experiments', 'recommendations');
  store = startStore();
  await RecommendationsService.initializeEngine();
});

test('rails are those of the last requested product, even if answers about another one come late', async () => {
  const { customersViewedRecommendations, productOfRails, youMayAlsoLikeRecommendations } = RailSelector;
  store.dispatch(RailActions.fetchRecommendationsForPDP(vase));
  await vi.waitFor(() => expect(read(youMayAlsoLikeRecommendations)).not.toBeNull());
  const ofVase = read(youMayAlsoLikeRecommendations);
  expect(ofVase).toMatchObject({ title: 'You may also like', products: { length: 25 } });

  // Matches by body text, so the requests that name the vase wait while those about the shirt
  // pass.
  const letThrough = holdBack(async (request) => (await request.text()).includes(vase.code));
  store.dispatch(RailActions.getCustomersViewedProductsForPDP(vase));
  await allQuiet();
  // From here the engine has no such rail to give, so whatever appeared under the shirt would have
  // to be left over from the vase.
  engine().switches['rail YOU_MAY_ALSO_LIKE'] = 'absent';
  store.dispatch(RailActions.fetchRecommendationsForPDP(shirt));
  // Checked right after the dispatch: the request itself changes the product and drops the old
  // rail, before any answer.
  expect([read(productOfRails), read(youMayAlsoLikeRecommendations)]).toEqual([shirt.code, null]);
  await allQuiet();
  letThrough();
  await allQuiet();
  // The held answer about the vase has arrived by now, and neither rail may show it.
  expect([read(customersViewedRecommendations), read(youMayAlsoLikeRecommendations)]).toEqual([null, null]);
});

test.each(['error', 'empty', 'html'] as const)(
  'an engine that answers with %s hides the rails',
  async (failure) => {
    const { getYouMayAlsoLikeForThankYou } = RailSelector;
    const cartEntry = {
      baseProductPK: vase.baseProductPK,
      code: vase.code,
      currencyISO: 'AED',
      quantity: 1,
      unitPrice: 5,
    };
    const order = { orderId: '42', entries: [{ cartEntry }], isNewPurchase: true };
    store.dispatch(RailActions.getYouMayAlsoLikeProductsForThankYou(order));
    // The rail of order 42 must be there first; otherwise null after the failure would prove
    // nothing.
    await vi.waitFor(() => expect(read(getYouMayAlsoLikeForThankYou)).not.toBeNull());
    expect(read(getYouMayAlsoLikeForThankYou)?.actionId).toBeGreaterThan(0);

    engine().failure = failure;
    store.dispatch(RailActions.getYouMayAlsoLikeProductsForThankYou({ ...order, orderId: '43' }));
    await allQuiet();
    expect(read(getYouMayAlsoLikeForThankYou)).toBeNull();
  },
);

const SLOTS = ['ModularPDP', 'PDP_Show_USP'];
/**
 * Asks about both slots at once; the callback receives one object with a decision for each slot.
 */
const experiment = (callback: (answer: unknown) => void) =>
  ExperimentActions.fetchABTestDataFromMonetate({
    abTestData: { pageType: 'PDP' },
    slotNode: SLOTS,
    callback,
  });

// An action alone does not make a variant: 'control' and 'second' carry visible: true and still
// give isVariant: false. A variant may also hide its slot, as 'hidden' shows.
test.each([
  ['absent', { isVariant: false, action: null }],
  ['visible', { isVariant: true, action: { visible: true, slotNodeId: 'ModularPDP' } }],
  ['hidden', { isVariant: true, action: { visible: false } }],
  ['control', { isVariant: false, action: { visible: true } }],
  ['second', { isVariant: false, action: { visible: true } }],
])('the decision on an experiment is read: %s', async (outcome, expected) => {
  // Just one of the two slots is switched, so PDP_Show_USP shows that a decision does not spill
  // over to its neighbour.
  engine().switches.ModularPDP = outcome;
  const answer = await new Promise((resolve) => store.dispatch(experiment(resolve)));
  expect(answer).toMatchObject({ ModularPDP: expected, PDP_Show_USP: { isVariant: false, action: null } });
  const stored = read(ExperimentSelector.getABTestExperienceForPDP);
  // The callback gets the decision on both roots, but only Hybris also keeps it in the store.
  if (isHybris) expect(stored).toMatchObject({ ModularPDP: expected });
  else expect(stored).toBeNull();
});

/**
 * What callbacks get when the engine fails or is offline: null on Hybris, elsewhere the same
 * undecided slots as in `none`.
 */
const off = isHybris
  ? null
  : Object.fromEntries(SLOTS.map((slot) => [slot, { isVariant: false, action: null }]));
const none = Object.fromEntries(SLOTS.map((slot) => [slot, { isVariant: false, action: null }]));
const goOffline = () => {
  store.dispatch(NetworkActions.networkChange({ isConnected: false, type: 'none' }));
};

// An answer without a usable decision still counts as an answer, so those rows expect `none` and
// not `off`.
test.each<[string, () => void, object | null]>([
  ['works', () => {}, none],
  ['decides nothing', () => (engine().switches.answer = 'no responses'), none],
  ['sends its code as a text', () => (engine().switches.answer = 'its code as a text'), none],
  ['fails', () => (engine().failure = 'error'), off],
  ['is offline', goOffline, off],
])('each callback is called once when the engine %s', async (_, arrange, expected) => {
  arrange();
  const experiments = vi.fn();
  // The first callback throws, which must not keep the two requests after it from being answered.
  store.dispatch(
    experiment(() => {
      throw new Error('This screen is gone');
    }),
  );
  store.dispatch(experiment(experiments));
  store.dispatch(experiment(experiments));
  await allQuiet();
  // Two dispatches share one spy, so exactly two calls are expected; a lost or repeated callback
  // changes the list.
  expect(experiments.mock.calls).toEqual([[expected], [expected]]);
});

test('a request without its experiments still calls its callback', async () => {
  const callback = vi.fn();
  // Put together by hand, because the payload leaves out the page data and the slots that
  // `experiment` passes.
  store.dispatch({
    type: ExperimentActions.fetchABTestDataFromMonetate.type,
    payload: { callback },
  });
  await allQuiet();
  expect(callback).toHaveBeenCalledOnce();
});

test('other shoppers’ interest is shown only for the product that it is about', async () => {
  engine().switches.socialProof = '3 bought in 30 minutes';
  const { socialProofingData } = RailSelector;
  store.dispatch(RailActions.fetchRecommendationsForPDP(vase));
  await vi.waitFor(() =>
    expect(read(socialProofingData)).toMatchObject([{ productId: vase.code, count: 3 }]),
  );
  // This second question about the vase is overtaken by the one about the shirt and released last.
  const letThrough = holdBack(async (request) => (await request.text()).includes(vase.code));
  store.dispatch(RailActions.fetchRecommendationsForPDP(vase));
  await allQuiet();
  store.dispatch(RailActions.fetchRecommendationsForPDP(shirt));
  await allQuiet();
  letThrough();
  await allQuiet();
  // Arrays must agree in length here, so an entry for the vase beside the shirt's would fail too.
  expect(read(socialProofingData)).toMatchObject([{ productId: shirt.code }]);
});

test('a sign-out empties the rails and keeps the design of the app', async () => {
  // Starts again from the state of the first store with one flag added, so that the sign-out has a
  // design to keep.
  store = startStore({
    recommendations: { ...store.getState().recommendations, isTilloRevampEnabled: true },
  });
  store.dispatch(RailActions.fetchRecommendationsForPDP(vase));
  await vi.waitFor(() => expect(read(RailSelector.youMayAlsoLikeRecommendations)).not.toBeNull());
  store.dispatch(CommonActions.resetUserState());
  // No wait is needed, as the reset empties the rails during the dispatch.
  expect(read(RailSelector.youMayAlsoLikeRecommendations)).toBeNull();
  expect(read(ExperimentSelector.isTilloRevampEnabled)).toBe(true);
});
