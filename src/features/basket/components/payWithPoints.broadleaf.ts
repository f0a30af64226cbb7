import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { findBasketId } from '@/features/cart/currentCart';
import { changeCart } from '@/features/cart/services/changeCart';

/** Pays a part of the basket with points. 0 takes them back. */
export const payWithPoints = (points: number): Promise<unknown> =>
  changeCart({
    readAfter: 'now',
    send: async () => CheckoutRepository.redeemPoints(await findBasketId(), points),
  });
