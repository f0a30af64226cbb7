/*
 * Reads everything that the recommendations slice holds: design switches, rails, social proof,
 * tracking state and experiment decisions. Each read of the store goes through `sliceOf`, which
 * supplies the initial state when the slice is absent. Plain values are returned as they are
 * stored, while rails and other models are rebuilt from their JSON by memoised selectors.
 */
import { createSelector } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import { MonetateAppAction } from '@/models/MonetateJson';
import type { ModelClass } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductRecommendations } from '../models/ProductRecommendations';
import type { Experiments } from './decisions';
import type { ResultOf } from './experienceActions';
import {
  type ExperienceName,
  type ExperienceTable,
  type ExperienceValue,
  experienceTable,
} from './experienceTable';
import { initialRecommendationState, type RecommendationState } from './recommendationReducer';

/**
 * Optional and unknown, so that a state without the slice can be passed too; `sliceOf` does the
 * cast.
 */
interface State {
  recommendations?: unknown;
}

/**
 * The fallback is the same object on each call, so memoised selectors see an unchanged input while
 * the slice is missing.
 */
const sliceOf = (state: State): RecommendationState =>
  (state.recommendations as RecommendationState | undefined) ?? initialRecommendationState;

/**
 * Turns a reader of the slice into a selector of the whole state. It doesn't memoise, so `read`
 * should return stored values: an object built there would be new on each call and look like a
 * change to subscribers.
 */
const from =
  <Value>(read: (slice: RecommendationState) => Value) =>
  (state: State): Value =>
    read(sliceOf(state));

/**
 * Deserialises again only when the stored JSON is another object. Repeated calls therefore return
 * the same model instance, which callers share and shouldn't modify. Null JSON, as for a rail that
 * isn't there, gives null and not an empty model.
 */
const model = <M extends object>(
  type: ModelClass<M>,
  read: (slice: RecommendationState) => Record<string, unknown> | null,
) => createSelector(from(read), (json) => (json ? ObjectMapper.deserialize(type, json) : null));

/**
 * Each call makes a selector with a cache of its own, so a change to one rail leaves the models of
 * the others as they are.
 */
const rail = (read: (slice: RecommendationState) => Record<string, unknown> | null) =>
  model(ProductRecommendations, read);

/**
 * Names whose row has a result. The others map to `never`, which drops out of the union: `{ a:
 * 'a'; b: never }['a' | 'b']` is just 'a'. This narrows only the type below; selectors are created
 * for the other rows as well.
 */
type StoredName = {
  [Name in ExperienceName]: [ResultOf<ExperienceTable[Name]>] extends [never] ? never : Name;
}[ExperienceName];

/** One selector for each row with a result in the store: the engine's decision, else the row's default. */
const experienceSelectors = Object.fromEntries(
  Object.entries(experienceTable).map(([name, { off }]) => [
    name,
    from(({ experiences }) => experiences[name as ExperienceName] ?? off),
  ]),
) as { [Name in StoredName]: (state: State) => ExperienceValue<Name> };

/**
 * `getFilterRevampExperience` takes no state, so a change in the store has no part in its result.
 * The generated selectors come last and would replace an entry of the same name.
 */
export const RecommendationSelector = {
  // The look
  getUIRevampDesignRollout: from((slice) => slice.isTokenizedUIRevampEnabled),
  isTilloRevampEnabled: from((slice) => slice.isTilloRevampEnabled),
  isPDPREvampEnabled: from((slice) => slice.isPDPREvampEnabled),
  isRazzelDynamicHomePageEnabled: from((slice) => slice.isRazzelDynamicHomePageEnabled),
  isDynamicHeroBannerEnabled: from((slice) => slice.isDynamicHeroBannerEnabled),
  /** Read from the configuration; an experiment decides about the prices in it. */
  getFilterRevampExperience: (): boolean => ConfigHelper.isFilterRevampEnabled(),

  // Rails
  customersViewedRecommendations: rail(({ pdp }) => pdp.rails.customersViewed),
  youMayAlsoLikeRecommendations: rail(({ pdp }) => pdp.rails.youMayAlsoLike),
  viewSimilarRecommendations: rail(({ pdp }) => pdp.rails.similar),
  customersRecentlyBoughtRecommendations: rail(({ pdp }) => pdp.rails.recentlyBought),
  marketPlaceProducts: rail(({ pdp }) => pdp.rails.marketPlace),
  /** The code of the product that the rails of product details belong to. */
  productOfRails: from(({ pdp }) => pdp.subject),
  /** The same for the rails beside an add to the basket. */
  productOfPreBasketRails: from(({ preBasket }) => preBasket.subject),
  getCustomersViewedProductForPreBasket: rail(({ preBasket }) => preBasket.rails.customersViewed),
  getYouMayAlsoLikeForPrebasket: rail(({ preBasket }) => preBasket.rails.youMayAlsoLike),
  getYouMayAlsoLikeForThankYou: rail(({ thankYou }) => thankYou.rails.youMayAlsoLike),
  youMayAlsoLikeinMyListProducts: rail(({ myList }) => myList.youMayAlsoLike),
  getYouMayAlsoLikeForBasket: rail(({ basket }) => basket.rails.youMayAlsoLike),
  freeShippingRecommendations: rail(({ basket }) => basket.rails.freeShipping),
  basketFillers: rail(({ basket }) => basket.rails.fillers),
  upsellRecommendation: rail(({ basket }) => basket.rails.upsell),
  internationalShippingRecommendations: createSelector(
    from(({ basket }) => basket.internationalShipping),
    (rails) => ObjectMapper.deserializeArray(ProductRecommendations, rails),
  ),
  isInternationalShipping: from(({ basket }) => basket.isInternational),

  // Social proof by base product, for `socialProofText`
  plpSocialProofing: from(({ listing }) => listing.socialProof),
  basketSocialProofing: from(({ basket }) => basket.socialProof),
  socialProofingData: from(({ pdp }) => pdp.socialProof),

  bloomreachManagedExpReqId: from(({ bloomreach }) => bloomreach.managedSession),
  isBloomreachMangedSessionTracked: from(({ bloomreach }) => bloomreach.isTracked),

  // Experiments
  getABTestExperienceForPDP: from(({ pdp }) => pdp.experiments as Experiments | null),
  getWishlistInCart: model(MonetateAppAction, ({ basket }) => basket.wishlistExperiment),
  ...experienceSelectors,
};
