import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { currentCartId } from '@/features/cart/broadleaf/currentCart';
import type { Cart } from '@/features/cart/models/Cart.broadleaf';
import { changeCart } from '@/features/cart/services/changeCart';

/** So many points pay a part of the basket; none takes them back. */
export const payWithPoints = (points: number): Promise<unknown> =>
  changeCart({
    name: 'redeemPoints',
    readAfter: 'now',
    send: async () => CheckoutRepository.redeemPoints(await currentCartId(), points),
  });

/** Points pay for goods, not for bringing them. */
export const payableByPoints = ({ totalPrice, cartPricing }: Cart): number =>
  Math.max(0, totalPrice.value - cartPricing.fulfillmentTotal.value);
