import { buildCartCall, findBasketIds } from '@/features/cart/currentCart';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import { changeCart } from '@/features/cart/services/changeCart';

/** Pays a part of the basket with points. 0 takes them back. */
export const payWithPoints = (points: number): Promise<unknown> =>
  changeCart({
    readAfter: 'now',
    send: async () =>
      BillingRepository.redeemPoints(await buildCartCall(await findBasketIds(), { fields: 'FULL' }), points),
  });
