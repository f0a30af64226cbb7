import type { UnknownAction } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import type { RequestCallback } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import type { Cart } from '../models/Cart.hybris';
import { upsellRequest } from './basketQuestions';
import { CartActions } from './CartActions';
import type { AddToCart } from './CartRequests';
import { CartSelector } from './CartSelector.hybris';
import { collapseRetailMediaAds } from './collapseRetailMediaAds';

/** What is asked for whenever it is known anew what lies in the cart. */
export function afterRead(cart: Cart): UnknownAction[] {
  const { code: cartId, guid, entries } = cart;
  const ids = { cartId, guid };
  const isInternational = entries.some(({ product }) => product?.isInternationalShippable);
  const products = entries.flatMap(({ product }) => product?.baseProduct || []);
  const upsell = upsellRequest(cart);
  return [
    ...(ConfigHelper.isGetCartOptimized() ? [CartActions.getCartOvantiPoints(ids)] : []),
    ...(ConfigHelper.isInternationShippingFromMdcEnableCheck() && isInternational
      ? [CartActions.fetchIsMdcCartProductDetails(ids)]
      : []),
    ...(products.length > 0 ? [RecommendationActions.fetchBasketSocialProofingMessage(products)] : []),
    ...(upsell ? [upsell] : []),
  ];
}

function reportBasket(): void {
  const store = StoreProviderService.getStore();
  const cart = CartSelector.getCart(store.getState());
  if (cart) store.dispatch(AnalyticsActions.trackMoengageBasketViewed(cart));
}

/**
 * The count is known at once. The lines are read where they are shown, or where the configuration asks for it; only
 * then does the store hold the basket with what was added.
 */
function readAfterAdd(added: AddToCart): UnknownAction[] {
  const { fromBasket = false, getCartFields = 'BASIC' } = added;
  const isShown = fromBasket || !ConfigHelper.isAddToCartOptimized();
  if (!isShown && !ConfigHelper.isATCFullCartEnabled()) {
    reportBasket();
    return [];
  }
  const fields = isShown ? getCartFields : 'FULL';
  const onCallback: RequestCallback = ({ status }) => status && reportBasket();
  return [CartActions.getCart({ fields, fromBasket, onCallback })];
}

function eventsOfAdd(added: AddToCart): UnknownAction[] {
  const { product } = added;
  if (!product) return [];
  const { potentialPromotions = [] } = product as { potentialPromotions?: { title: string; code: string }[] };
  return [
    AnalyticsActions.trackAddToCart({
      product,
      quantity: added.quantity,
      size: added.selectedSize,
      page: added.fromPage,
      vueRecoInfo: added.vueRecoInfo,
      pageSource: added.pageSource,
      isFromRecommendation: added.fromRecommendation,
      searchTerm: added.searchTerm,
      category: added.category,
      promotionDetails: potentialPromotions.map(({ title, code }) => ({ title, code })),
    }),
  ];
}

export const afterAdd = (added: AddToCart): UnknownAction[] => [
  ...readAfterAdd(added),
  collapseRetailMediaAds(),
  ...eventsOfAdd(added),
];
