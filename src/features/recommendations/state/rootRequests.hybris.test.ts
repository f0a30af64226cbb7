/*
 * Checks the requests of the Hybris root from dispatched action to selector: basket rails, product
 * experiences, listings and a seller's own products. Each test starts its own store and sets
 * switches in the sandbox to decide what the engine answers. Several tests ask twice with changed
 * switches or another subject, to see which parts of the first answer survive.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';

beforeEach(() => need('experiments', 'recommendations'));

const vase = special.standard;
/**
 * One line of three pieces at 10.1, so 30.3 in all. The tests pass the threshold of 60 separately;
 * it is not worked out from these entries.
 */
const basket = [
  {
    cartEntry: {
      baseProductPK: vase.id,
      code: vase.colours[0].id,
      currencyISO: 'AED',
      quantity: 3,
      unitPrice: 10.1,
    },
  },
];

test('what fills a basket up goes as soon as it ships free', async () => {
  const { switches } = sandbox.shared.settingsOf('monetate');
  const store = startStore();
  // Optional chaining turns a missing rail into undefined, which is why the last check expects
  // `filling: undefined` although the selector may give null.
  const read = () => {
    const { freeShippingRecommendations, getYouMayAlsoLikeForBasket, isInternationalShipping } = RailSelector;
    const state = store.getState();
    return {
      filling: freeShippingRecommendations(state)?.products.map(({ priceValue }) => priceValue),
      liked: getYouMayAlsoLikeForBasket(state)?.products.length,
      isInternational: isInternationalShipping(state),
    };
  };
  switches.INTERNATIONAL_SHIPPING = 'visible';
  store.dispatch(RailActions.getYouMayAlsoLikeProductsForBasket(basket, 60));
  await vi.waitFor(() => expect(read().liked).toBe(25));
  expect(read().isInternational).toBe(true);
  // The cheapest product decides: when it costs at least 60, any one of them reaches the threshold
  // alone.
  expect(Math.min(...(read().filling ?? []))).toBeGreaterThanOrEqual(60);

  switches.INTERNATIONAL_SHIPPING = 'absent';
  // Asked without a threshold this time. The liked rail still has its 25 products, so the filling
  // rail goes because of the answer and not because everything was emptied.
  store.dispatch(RailActions.getYouMayAlsoLikeProductsForBasket(basket));
  await vi.waitFor(() => expect(read()).toEqual({ filling: undefined, liked: 25, isInternational: false }));
});

test('rails belong to the basket that was asked about', async () => {
  const store = startStore();
  const { getYouMayAlsoLikeForBasket, freeShippingRecommendations } = RailSelector;
  const { getYouMayAlsoLikeProductsForBasket: ask } = RailActions;
  const engine = sandbox.shared.settingsOf('monetate');
  const storedRails = () =>
    [getYouMayAlsoLikeForBasket, freeShippingRecommendations].map((read) => read(store.getState()));
  // Both rails have to be filled before a test may check that they disappear.
  const isShown = () => vi.waitFor(() => expect(storedRails()).not.toContain(null));
  store.dispatch(ask(basket, 60, 'first'));
  await isShown();
  store.dispatch(ask([], undefined, 'first'));
  // Read directly after the dispatch, so an empty basket clears the rails without waiting for the
  // engine.
  expect(storedRails(), 'nothing goes with an empty one').toEqual([null, null]);

  store.dispatch(ask(basket, 60, 'first'));
  await isShown();
  engine.switches['rail YOU_MAY_ALSO_LIKE'] = 'absent';
  // The answer lacks the liked rail, and a missing rail leaves the stored one as it is. The rail
  // of 'first' can therefore only go because the basket code is now 'second'.
  store.dispatch(ask(basket, undefined, 'second'));
  await allQuiet();
  expect(storedRails(), 'another one without a rail').toEqual([null, null]);
});

test('what the engine says late of one product does not hold for the next', async () => {
  const { switches } = sandbox.shared.settingsOf('monetate');
  const store = startStore();
  const { areSellingPointsShown } = ExperimentSelector;
  const ask = (product: typeof vase) =>
    store.dispatch(
      ExperimentActions.fetchProductExperiences({
        abTestData: { pageType: 'PDP', product: { code: product.colours[0].id, baseProductPK: product.id } },
      }),
    );
  // Matches the quoted id of the product, not the code of its colour, so the request about the
  // other product is not held.
  const answer = holdAnswers(async (request) => (await request.text()).includes(`"productId":"${vase.id}"`));
  // The vase is asked about while the slot is hidden, the next product once it is visible. The two
  // answers disagree, which makes it plain whose decision is in the store.
  switches.PDP_Show_USP = 'hidden';
  ask(vase);
  await allQuiet();
  switches.PDP_Show_USP = 'visible';
  ask(special.coloursOnly);
  await allQuiet();
  answer();
  await allQuiet();
  // The answer about the vase has come last, yet the decision for the newer product stands.
  expect(areSellingPointsShown(store.getState())).toBe(true);
  switches.PDP_Show_USP = 'hidden';
  // The counter-check: once the vase is the current product again, its hidden slot does count.
  ask(vase);
  await vi.waitFor(() => expect(areSellingPointsShown(store.getState())).toBe(false));
});

test('a listing looks as its experiences say', async () => {
  // Labels for the filters get no switch here, so their selector is expected to stay null while
  // the other three change.
  Object.assign(sandbox.shared.settingsOf('monetate').switches, {
    PLPATCConfig: 'visible',
    plp_Header_Revamp: 'visible',
    showFiltersInPLP: 'visible',
  });
  const store = startStore();
  store.dispatch(ExperimentActions.getSearchRecommendation());
  const { plpAddToBasketButton, plpFilterLabels, plpHeaderRevamp, plpNewFilter } = ExperimentSelector;
  await vi.waitFor(() => {
    const state = store.getState();
    expect([plpFilterLabels(state), plpHeaderRevamp(state)]).toEqual([null, 'plp_Header_Revamp_Variant_B']);
    expect([plpAddToBasketButton(state), plpNewFilter(state)]).toMatchObject([
      { text: 'Add' },
      { showNewFilter: '1' },
    ]);
  });
});

test('a seller’s own products stay beside the rails of another service, and the engine hears of them', async () => {
  const store = startStore();
  await RecommendationsService.initializeEngine();
  const product = { code: vase.id, isDropShip: true };
  store.dispatch(RailActions.fetchRecommendationsForPDP(product, true));
  const { marketPlaceProducts, youMayAlsoLikeRecommendations } = RailSelector;
  await vi.waitFor(() => expect(marketPlaceProducts(store.getState())?.products).toHaveLength(25));
  // The 25 products went to the marketplace rail, and the engine's own rail must not be filled
  // beside it.
  expect(youMayAlsoLikeRecommendations(store.getState())).toBeNull();
  // Events of other services are left out; of this kind exactly one is expected, with a single
  // page event.
  const engineEvents = () => sandbox.shared.events.filter(({ kind }) => kind === 'monetate');
  await vi.waitFor(() =>
    expect(engineEvents()).toMatchObject([{ payload: { pageEvents: ['MARKETPLACE_RECOMMENDATION_PDP'] } }]),
  );
});
