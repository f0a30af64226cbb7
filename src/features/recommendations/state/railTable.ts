/*
 * Describes the requests for product rails and social proof, each as a row. In a row, send asks
 * the engine, read reduces the answer to a value, store turns that value into actions, and off
 * gives the value that stands for nothing to show. Simple rails share one builder, while the
 * product page gets its rails, proof and further decisions from a single answer. Throughout, a
 * missing rail and a null rail differ: the first leaves the store alone, the second clears it.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { EngineProduct } from '@/features/experiments/models/EngineProduct';
import { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import type { BasketEntry } from '@/features/experiments/services/cartLines';
import type { RailAnswer } from '@/features/experiments/services/Engine';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import type { PlacedOrder } from '@/features/experiments/services/railRequests';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { engineRequest, type Row } from '@/features/experiments/state/engineRequest';
import type { ExperienceName, ExperienceValues } from '@/features/experiments/state/experienceTable';
import { readDecisionsFor } from '@/features/experiments/state/experienceWorkers';
import {
  basketCodeOf,
  type ProductProof,
  RailActions,
  thresholdOf,
} from '@/features/experiments/state/RailActions';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { ClickEvents, Pages, PageTypeEvents, RecommendationTypes } from '@/features/experiments/vocabulary';
import { isHybris } from '@/root';
import { proofOf } from './proofOf';
import { onlyRail, type RailSettings, railOfKind } from './rails';

/**
 * The subject is the product or order that the rail belongs to, and it goes into the store's
 * action with the rail.
 */
type Done = (rail: ProductRecommendations | null, subject?: string) => UnknownAction;

interface SingleRail<Payload> extends RailSettings {
  request: { type: string };
  name: string;
  send: (payload: Payload) => Promise<RailAnswer>;
  done: Done;
}

/** An answer without a rail leaves the shown one, which belongs to the same product or order. */
const singleRail = <Payload extends object>({ request, name, send, done, ...rail }: SingleRail<Payload>) =>
  engineRequest<Payload, ProductRecommendations | null | undefined, RailAnswer>({
    request,
    name,
    send,
    // Takes the first rail of the answer whatever its kind, because the request was for one rail
    // only. The kind from the row just labels it.
    read: (answer) => onlyRail(answer, rail),
    off: () => null,
    // Undefined, from an answer without a rail, yields no action. Null, from off, is passed on and
    // removes the rail.
    store: (rail, payload) => (rail === undefined ? [] : [done(rail, subjectOf(payload))]),
  });

const {
  CUSTOMERS_ALSO_VIEWED,
  CUSTOMERS_RECENTLY_BOUGHT,
  MP_PRODUCT_RECOMMENDATION,
  UPSELL_RECOMMENDATION,
  VIEW_SIMILAR_PRODUCTS,
  YOU_MAY_ALSO_LIKE,
} = RecommendationTypes;

interface ProductRail extends RailSettings {
  done: Done;
  /** Event for the engine once the rail becomes visible. */
  event?: (rail: ProductRecommendations) => string | false;
}

/** The rails of a product page. */
const PRODUCT_RAILS: ProductRail[] = [
  {
    kind: YOU_MAY_ALSO_LIKE,
    title: 'youMayAlsoLike',
    isCounted: isHybris,
    done: RailActions.getYouMayAlsoLikeProductsForPDPDone,
  },
  {
    kind: VIEW_SIMILAR_PRODUCTS,
    title: 'similarProducts',
    done: RailActions.viewSimilarProductsResolved,
    // An empty rail gives false, so no event is sent for it.
    event: ({ products }) => products.length > 0 && PageTypeEvents.VIEW_SIMILAR_PRODUCTS_BUTTON_VIEWED_PDP,
  },
  {
    kind: CUSTOMERS_RECENTLY_BOUGHT,
    title: 'customerRecentlyBought',
    done: RailActions.getCustomersRecentlyBoughtProductsResolved,
  },
  {
    kind: MP_PRODUCT_RECOMMENDATION,
    title: 'mpProductRecommendation',
    isCounted: true,
    done: RailActions.getMarketPlaceRecommendationPDPDone,
    event: () => ClickEvents.MARKETPLACE_RECOMMENDATION_PDP,
  },
];

interface ProductPage {
  product: EngineProduct;
  /** True when the other service draws the rails, except those of a seller's own products. */
  isVueEnabled: boolean;
}

/**
 * Each further rail has a variable of its own, named after its kind: kind "a" gives
 * recommendation_a with the value "a".
 */
const railVariable = (kind: string) => ({ variable: `recommendation_${kind}`, value: kind });

/**
 * Chooses which rails to ask for. On Hybris with the other service enabled, a drop-ship product
 * asks for the seller's rail alone and a product without either mark asks for none. With that
 * service off, the drop-ship product asks for all four.
 */
function railVariables({ product, isVueEnabled }: ProductPage) {
  const usual = [
    { variable: 'recommendation', value: YOU_MAY_ALSO_LIKE },
    railVariable(VIEW_SIMILAR_PRODUCTS),
    railVariable(CUSTOMERS_RECENTLY_BOUGHT),
  ];
  // Elsewhere neither the other service nor the seller's marks change the request.
  if (!isHybris) return usual;
  return [
    ...(isVueEnabled ? [] : usual),
    ...(product.isDropShip || product.isConLoc ? [railVariable(MP_PRODUCT_RECOMMENDATION)] : []),
  ];
}

/** Further decisions that Broadleaf requests together with the rails. */
const PAGE_EXPERIENCES: readonly ExperienceName[] = isHybris
  ? []
  : ['offerOnProduct', 'getTabsForRailExperience'];

/**
 * Each rail travels with its row, so that store still knows which action and event belong to it.
 */
interface ProductPageAnswer {
  rails: { row: ProductRail; rail: ProductRecommendations | null }[];
  proof: ProductProof[];
  experiences: Partial<ExperienceValues>;
}

/** Products that the engine recommends, and how much they are in demand. Of several requests for the same rail the newest counts. */
export const railTable: Row[] = [
  singleRail<EngineProduct>({
    request: RailActions.getCustomersViewedProductsForPDP,
    name: 'Customers also viewed, product details',
    send: (product) => RecommendationsService.engine.getCustomersViewedProducts('PDP', product),
    title: 'customersAlsoViewed',
    kind: CUSTOMERS_ALSO_VIEWED,
    isCounted: true,
    done: RailActions.getCustomersViewedProductsForPDPDone,
  }),
  singleRail<EngineProduct>({
    request: RailActions.getCustomersViewedProductsForPrebasket,
    name: 'Customers also viewed, pre-basket',
    send: (product) => RecommendationsService.engine.getCustomersViewedProducts('PRE_BASKET', product),
    title: 'customersAlsoViewed',
    kind: CUSTOMERS_ALSO_VIEWED,
    done: RailActions.getCustomersViewedProductsForPrebasketDone,
  }),
  singleRail<EngineProduct>({
    request: RailActions.getYouMayAlsoLikeProductsForPrebasket,
    name: 'You may also like, pre-basket',
    send: (product) => RecommendationsService.engine.getYouMayAlsoLikeProducts('PRE_BASKET', product),
    title: 'youMayAlsoLike',
    kind: YOU_MAY_ALSO_LIKE,
    done: RailActions.getYouMayAlsoLikeProductsForPrebasketDone,
  }),
  singleRail<PlacedOrder>({
    request: RailActions.getYouMayAlsoLikeProductsForThankYou,
    name: 'You may also like, order confirmation',
    send: (order) => RecommendationsService.engine.getYouMayAlsoLikeProductsForThankYouScreen(order),
    title: 'youMayAlsoLike',
    kind: YOU_MAY_ALSO_LIKE,
    isCounted: true,
    done: RailActions.getYouMayAlsoLikeProductsForThankYouDone,
  }),
  engineRequest<BasketEntry[], ProductRecommendations | null>({
    request: RailActions.getUpsellRecommendationRail,
    name: 'Upsell rail',
    // The threshold comes from the action, beside the entries in the payload.
    send: (entries, action) =>
      RecommendationsService.engine.getUpsellRecommendation(entries, thresholdOf(action)),
    // Null instead of undefined: unlike the single rails above, an answer without an upsell clears
    // the shown one.
    read: (answer) => railOfKind(answer, { kind: UPSELL_RECOMMENDATION, title: 'youMayAlsoLike' }) ?? null,
    off: () => null,
    // Sends the basket's code along, taken from the action because the entries don't serve for
    // that here.
    store: (rail, _lines, action) => [RailActions.getUpsellRecommendationDone(rail, basketCodeOf(action))],
  }),
  engineRequest<string[], ProductProof[]>({
    request: RailActions.fetchBasketSocialProofingMessage,
    name: 'Social proof of the basket',
    send: (codes) => RecommendationsService.engine.getSocialProofingMessageForBasket(codes),
    read: proofOf,
    // Replaces earlier proof by an empty list.
    off: () => [],
    store: (proof) => [RailActions.fetchBasketSocialProofingMessageDone(proof)],
  }),
  engineRequest<ProductPage, ProductPageAnswer>({
    request: RailActions.fetchRecommendationsForPDP,
    name: 'Rails of product details',
    // One request covers all rails of the page. The custom variables tell the engine which of them
    // are wanted.
    send: (page) =>
      RecommendationsService.engine.getABTestingData({
        pageType: Pages.PDP,
        product: page.product,
        customVariables: railVariables(page),
      }),
    // Rails missing from the answer are dropped here, so store sends no action for them. If only
    // similar products come back, the other three rails stay as they are.
    read: (answer, page) => ({
      rails: PRODUCT_RAILS.flatMap((row) => {
        // A row extends RailSettings, so it serves directly as the description of the rail to
        // find.
        const rail = railOfKind(answer, row);
        return rail ? [{ row, rail }] : [];
      }),
      // The engine's id for the product differs, but the answer is only about this one.
      proof: proofOf(answer)
        .slice(0, 1)
        .map((proof) => ({ ...proof, productId: subjectOf(page) })),
      experiences: readDecisionsFor(answer, PAGE_EXPERIENCES),
    }),
    // Names every rail with null, so that store clears all four, and reads the decisions from an
    // empty response to get their values for no answer.
    off: () => ({
      rails: PRODUCT_RAILS.map((row) => ({ row, rail: null })),
      proof: [],
      experiences: readDecisionsFor(new MonetateResponse(), PAGE_EXPERIENCES),
    }),
    // Does more than build actions: it also reports events to the engine, so calling it twice for
    // one answer would report them twice.
    store: ({ rails, proof, experiences }, page) => [
      ExperimentActions.setExperiences(experiences),
      ...proof.map(RailActions.setSocialProofingDataPDP),
      ...rails.map(({ row, rail }) => {
        // A null rail reports nothing. The seller's rail reports its event even when it has no
        // products, since its row doesn't look at them.
        const eventName = rail && row.event?.(rail);
        if (eventName) RecommendationsService.trackMonetateABTest(eventName);
        // Runs for null rails too, which is how the values from off reach the store.
        return row.done(rail, subjectOf(page));
      }),
    ],
  }),
];
