import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { currentCartId } from '@/features/cart/broadleaf/currentCart';
import type { Cart } from '@/features/cart/models/Cart.broadleaf';
import { changeCart } from '@/features/cart/services/changeCart';

/** Pays a part of the basket with points. 0 takes them back. */
export const payWithPoints = (points: number): Promise<unknown> =>
  changeCart({
    name: 'redeemPoints',
    readAfter: 'now',
    send: async () => CheckoutRepository.redeemPoints(await currentCartId(), points),
  });

/** Points pay for goods, not for their delivery. */
export const payableByPoints = ({ totalPrice, cartPricing }: Cart): number =>
  Math.max(0, totalPrice.value - cartPricing.fulfillmentTotal.value);
