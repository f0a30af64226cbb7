import { createSelector } from '@reduxjs/toolkit';
import { readModels } from '@/models/model';
import { ProductRecommendations } from '../models/ProductRecommendations';
import { fromSlice, modelFromSlice } from './readSlice';
import type { RecommendationState } from './recommendationReducer';

const rail = (read: (slice: RecommendationState) => Record<string, unknown> | null) =>
  modelFromSlice(ProductRecommendations, read);

/** Recommended products, and how much in demand a product is. */
export const RailSelector = {
  customersViewedRecommendations: rail(({ pdp }) => pdp.rails.customersViewed),
  youMayAlsoLikeRecommendations: rail(({ pdp }) => pdp.rails.youMayAlsoLike),
  viewSimilarRecommendations: rail(({ pdp }) => pdp.rails.similar),
  customersRecentlyBoughtRecommendations: rail(({ pdp }) => pdp.rails.recentlyBought),
  marketPlaceProducts: rail(({ pdp }) => pdp.rails.marketPlace),
  /** The code of the product that the rails of product details belong to. */
  productOfRails: fromSlice(({ pdp }) => pdp.subject),
  /** The same for the rails beside an add to the basket. */
  productOfPreBasketRails: fromSlice(({ preBasket }) => preBasket.subject),
  getCustomersViewedProductForPreBasket: rail(({ preBasket }) => preBasket.rails.customersViewed),
  getYouMayAlsoLikeForPrebasket: rail(({ preBasket }) => preBasket.rails.youMayAlsoLike),
  getYouMayAlsoLikeForThankYou: rail(({ thankYou }) => thankYou.rails.youMayAlsoLike),
  getYouMayAlsoLikeForBasket: rail(({ basket }) => basket.rails.youMayAlsoLike),
  freeShippingRecommendations: rail(({ basket }) => basket.rails.freeShipping),
  basketFillers: rail(({ basket }) => basket.rails.fillers),
  upsellRecommendation: rail(({ basket }) => basket.rails.upsell),
  internationalShippingRecommendations: createSelector(
    fromSlice(({ basket }) => basket.internationalShipping),
    (rails) => readModels(ProductRecommendations, rails),
  ),
  isInternationalShipping: fromSlice(({ basket }) => basket.isInternational),

  // Social proof by base product, for `socialProofText`
  basketSocialProofing: fromSlice(({ basket }) => basket.socialProof),
  socialProofingData: fromSlice(({ pdp }) => pdp.socialProof),
};
