import type { UnknownAction } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RailActions } from '@/features/experiments/state/RailActions';
import { isHybris } from '@/root';
import type { Cart } from '../models/Cart';
import { flattenEntries } from '../models/entrySections';
import { createTierUpsellRequest } from './basketRails';
import { CartActions } from './CartActions';

export function createFollowUpRequests(cart: Cart): UnknownAction[] {
  // Broadleaf always answers with the whole cart.
  if (!isHybris) return [];
  const { code: cartId, guid } = cart;
  const articles = flattenEntries(cart.entries);
  const ids = { cartId, guid };
  const isInternational = articles.some(({ product }) => product?.isInternationalShippable);
  const products = articles.flatMap(({ product }) => product?.baseProduct || []);
  const upsellAction = createTierUpsellRequest(cart);
  return [
    ...(ConfigHelper.isGetCartOptimized() && cart.totalUnitCount > 0
      ? [CartActions.getCartOvantiPoints(ids)]
      : []),
    ...(ConfigHelper.isInternationalShippingFromMdcEnabled() && isInternational
      ? [CartActions.getArticlesFromAbroad(ids)]
      : []),
    ...(products.length > 0 ? [RailActions.fetchBasketSocialProofingMessage(products)] : []),
    ...(upsellAction ? [upsellAction] : []),
  ];
}
