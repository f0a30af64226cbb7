import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { currentCartId } from '@/features/cart/broadleaf/currentCart';
import { changeCart } from '@/features/cart/services/changeCart';

/** So many points pay a part of the basket; none takes them back. */
export const payWithPoints = (points: number): Promise<unknown> =>
  changeCart({
    name: 'redeemPoints',
    readAfter: 'now',
    send: async () => CheckoutRepository.redeemPoints(await currentCartId(), points),
  });
