/*
 * Runs requests through a real store against the sandbox and checks what the selectors then
 * return. Each test sets the sandbox up, dispatches request actions and waits, since the answers
 * arrive asynchronously. The switches belong to the shared sandbox, so they are set before the
 * request that depends on them.
 */
import { expect, test, vi } from 'vitest';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';

const vase = special.standard;
/**
 * Worth 3 * 10.1 = 30.3 AED.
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
  // Reads the state anew on each call, so that waitFor sees later changes.
  const read = () => {
    const { freeShippingRecommendations, getYouMayAlsoLikeForBasket, isInternationalShipping } =
      RecommendationSelector;
    const state = store.getState();
    return {
      filling: freeShippingRecommendations(state)?.products.map(({ priceValue }) => priceValue),
      liked: getYouMayAlsoLikeForBasket(state)?.products.length,
      isInternational: isInternationalShipping(state),
    };
  };
  switches.INTERNATIONAL_SHIPPING = 'visible';
  // The 60 is the threshold that the rail of filling products has to reach.
  store.dispatch(RecommendationActions.getYouMayAlsoLikeProductsForBasket(basket, 60));
  await vi.waitFor(() => expect(read().liked).toBe(25));
  expect(read().isInternational).toBe(true);
  // Comparing the cheapest product covers the whole rail.
  expect(Math.min(...(read().filling ?? []))).toBeGreaterThanOrEqual(60);

  // The same basket is asked about again, now without a threshold. The filling rail must go and
  // the other one must keep its 25 products.
  switches.INTERNATIONAL_SHIPPING = 'absent';
  store.dispatch(RecommendationActions.getYouMayAlsoLikeProductsForBasket(basket));
  await vi.waitFor(() => expect(read()).toEqual({ filling: undefined, liked: 25, isInternational: false }));
});

test('a listing looks as its experiences say', async () => {
  Object.assign(sandbox.shared.settingsOf('monetate').switches, {
    PLPATCConfig: 'visible',
    plp_Header_Revamp: 'visible',
    showFiltersInPLP: 'visible',
    socialProof: '3 bought in 30 minutes',
  });
  // Both requests go out before the wait, as they fill different parts of the same listing
  // experience.
  const store = startStore();
  store.dispatch(RecommendationActions.getSearchRecommondation());
  store.dispatch(RecommendationActions.fetchSocialProofingMessage([vase.id]));
  // Checks just the named fields. No switch was set for the filter labels, so null is expected
  // there, while the text "3 bought in 30 minutes" must come back as count 3 and lookbackMinutes
  // 30.
  await vi.waitFor(() =>
    expect(RecommendationSelector.getListingExperience(store.getState())).toMatchObject({
      filterLabels: null,
      headerRevamp: 'plp_Header_Revamp_Variant_B',
      addToBasketButton: { text: 'Add' },
      newFilter: { showNewFilter: '1' },
      socialProof: [{ productId: vase.id, count: 3, proofType: 'purchase', lookbackMinutes: 30 }],
    }),
  );
});

test('a seller’s own products stay beside the rails of another service, and the engine hears of them', async () => {
  const store = startStore();
  await RecommendationsService.initializeEngine();
  // The drop-ship mark makes this a seller's own product, and the true passed below says that the
  // other service draws the usual rails.
  const product = { code: vase.id, isDropShip: true };
  store.dispatch(RecommendationActions.fetchRecommendationsForPDP(product, true));
  const { marketPlaceProducts, youMayAlsoLikeRecommendations } = RecommendationSelector;
  await vi.waitFor(() => expect(marketPlaceProducts(store.getState())?.products).toHaveLength(25));
  expect(youMayAlsoLikeRecommendations(store.getState())).toBeNull();
  const heard = () => sandbox.shared.events.filter(({ kind }) => kind === 'monetate');
  // The event is reported apart from the stored rail, so it needs a wait of its own.
  await vi.waitFor(() =>
    expect(heard()).toMatchObject([{ payload: { pageEvents: ['MARKETPLACE_RECOMMENDATION_PDP'] } }]),
  );
});
